namespace Tovana.Common.Script.Global;

/// <summary>How a stage of a lecture went.</summary>
public sealed record StageProgress
{
    /// <summary>The stage's number from 1.</summary>
    public int step { get; set; }

    /// <summary>The wrong answers.</summary>
    public int retry { get; set; }

    public string start { get; set; } = "";
    public string end { get; set; } = "";

    /// <summary>Seconds of play.</summary>
    public float duration { get; set; }
}
