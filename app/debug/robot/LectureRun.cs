using System.Runtime.CompilerServices;
using Tovana.Common.Script.Manager.Home;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.SchoolDebug.Robot;

/// <summary>One lecture played in the whole app by the robot, from its loading to its record.</summary>
public sealed class LectureRun : IDisposable
{
    private const float LongestLoad = 30;

    private readonly Game.Scope _here;
    private readonly Lecture _lecture;

    public LectureRun(Lecture lecture, GameOptions? options = null)
    {
        Game = new Game(options);
        _here = Game.Enter();
        Game.Log.Received += line =>
        {
            if (line.IsFailure)
                Failures.Add($"{line.Text}\n{line.Trace}");
            else if (line.Kind == LogKind.Warning)
                Warnings.Add(line.Text);
        };
        _lecture = lecture;
    }

    public Game Game { get; }

    /// <summary>What the server was told.</summary>
    public HostScript Host => Game.Services.Get<HostScript>();

    public List<string> Failures { get; } = [];
    public List<string> Warnings { get; } = [];

    /// <summary>Told before each move of the robot, with the stage that is open.</summary>
    public event Action<IShowsStage>? Watched;

    /// <summary>Opens the lecture and plays it to its end; gives the record that was sent.</summary>
    public ContentProgress Play(PlayStyle style = PlayStyle.Right)
    {
        Open();
        new Robot(Game, style).PlayUntil(() =>
        {
            Follow();
            return Host.Requests.Count > 0;
        });
        return Json.Read<ContentProgress>(Host.Requests[0].Body)!;
    }

    /// <summary>Opens the lecture until the child sees it.</summary>
    public void Open()
    {
        Host.Lectures.Add(new() { id = _lecture.Id, courseCode = _lecture.Code, resourceCode = _lecture.Code, title = _lecture.Title });
        var begun = AppStart.Begin(Game, host: null, [_lecture]);
        Until(() => begun.IsCompleted);
        begun.GetAwaiter().GetResult();
        AppStart.Open(_lecture.Code);
        Until(() => Game.Scenes.Find<IShowsStage>() is { StageNow: >= 0 });
    }

    /// <summary>Goes home after the end, and tells whether anything of the lecture is left in memory.</summary>
    public bool LeavesNothingBehind()
    {
        var entry = Remember();
        Until(static () => PopupManager.Instance.Popup is not null);
        PopupManager.Instance.Popup!.confirmCallBack!(PopupClickButtonType.NextSceneSelection_Home);
        Until(() => Game.Scenes.Find<LectureShelf>() is not null && !SceneTransitionManager.Instance.IsCovered);
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        return !entry.TryGetTarget(out _);
    }

    public void Dispose()
    {
        _here.Dispose();
        Game.Dispose();
        if (Directory.Exists(Game.Files.DataFolder))
            Directory.Delete(Game.Files.DataFolder, recursive: true);
    }

    // Apart, so that no variable of the caller keeps it alive.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference<object> Remember() => new(Game.Scenes.Find<IShowsStage>()!);

    private void Follow()
    {
        if (Game.Scenes.Find<IShowsStage>() is { StageNow: >= 0 } lecture)
            Watched?.Invoke(lecture);
    }

    private void Until(Func<bool> condition)
    {
        if (!Game.StepUntil(condition, LongestLoad))
            throw new StuckException($"The lecture does not open. {string.Join("\n", Failures)}");
    }
}
