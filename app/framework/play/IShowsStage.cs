namespace Tovana.Common.Script.BaseFramework.Lecture.Play;

/// <summary>Tells from outside where a lecture is and whether it waits for the child.</summary>
public interface IShowsStage
{
    /// <summary>The open stage, counted from 0; below 0 before the first one.</summary>
    int StageNow { get; }

    /// <summary>Whether the child can do something now.</summary>
    bool IsOpen { get; }

    /// <summary>Grows with everything that the child tries.</summary>
    int Tries { get; }
}
