namespace Tovana.Modules.Common.Sequences;

/// <summary>One of several moments that belong together.</summary>
public interface ISectionStage
{
    /// <summary>Whether something else begins after it.</summary>
    bool IsLastOfSection { get; }
}
