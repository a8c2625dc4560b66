namespace Tovana.Common.Script.Global;

/// <summary>The record of one play that the server keeps.</summary>
public class ContentProgress : IProgress
{
    /// <summary>Seconds of play, whole and at least 1.</summary>
    public virtual float duration { get; set; }

    /// <summary>Local time, see <see cref="TimeStamp"/>.</summary>
    public virtual string? end { get; set; }

    /// <summary>The reward for the last open lecture of a day.</summary>
    public virtual string? itemCode { get; set; }

    /// <summary>The wrong answers of all stages.</summary>
    public virtual float retry { get; set; }

    public virtual string? start { get; set; }
    public virtual string? version { get; set; }
    public virtual bool isCompleted { get; set; }
    public virtual StageProgress[]? stages { get; set; }

    public virtual string ToJsonString() => Json.Write(this);
}
