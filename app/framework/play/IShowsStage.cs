namespace Tovana.Common.Script.BaseFramework.Lecture.Play;

/// <summary>
/// Tells from outside where a lecture is and whether it waits for the child. The share data does it for all lectures with stages;
/// an entry of another kind does it itself.
/// </summary>
public interface IShowsStage
{
    /// <summary>The open stage, counted from 0; below 0 before the first one, between two and after the last.</summary>
    int StageNow { get; }

    /// <summary>Whether the child can do something now.</summary>
    bool IsOpen { get; }

    /// <summary>Grows with every answer that counts, right or wrong.</summary>
    int Tries { get; }

    /// <summary>How many of these were wrong.</summary>
    int Mistakes => 0;
}
