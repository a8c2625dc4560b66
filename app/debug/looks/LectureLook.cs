using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.SchoolDebug.Looks;

/// <summary>A lecture played by the robot in one way, with pictures of it and all that was heard.</summary>
public sealed class LectureLook : IDisposable
{
    private readonly Photographer _photographer;
    private readonly PlayWatcher _play;
    private readonly PlayStyle _style;

    /// <param name="stage">The only stage to take pictures of, counted from 1; all without it.</param>
    /// <param name="isAgain">Whether it is another play, in which things lie elsewhere.</param>
    public LectureLook(Lecture lecture, PlayStyle style, int pictureHeight, int? stage = null, bool isAgain = false)
    {
        (Run, _style) = (new LectureRun(lecture, isAgain ? new GameOptions { Seed = 2 } : null) { IsAgain = isAgain }, style);
        _play = new PlayWatcher(Run);
        _photographer = new Photographer(_play, pictureHeight, stage);
        Script = new PlayScript(_play);
    }

    public LectureRun Run { get; }

    public PlayScript Script { get; }

    /// <summary>The pictures, in their order.</summary>
    public IReadOnlyList<Shot> Shots => _photographer.Shots;

    /// <summary>Why the robot could not play to the end.</summary>
    public string? Trouble { get; private set; }

    /// <summary>All that was wrong, or may have been.</summary>
    public IEnumerable<string> Complaints => [.. Run.Remarks.Faults, .. Run.Remarks.Doubts, .. Run.Failures, .. Run.Warnings, .. Trouble is null ? [] : new[] { Trouble }];

    public void Play() => Trouble = Run.TryPlay(_style);

    public void Dispose()
    {
        _photographer.Dispose();
        _play.Dispose();
        Run.Dispose();
    }
}
