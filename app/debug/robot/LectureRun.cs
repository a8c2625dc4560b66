using System.Runtime.CompilerServices;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.Home;

namespace Tovana.SchoolDebug.Robot;

/// <summary>One lecture played in the whole app by the robot, from its loading until the child is asked what comes next.</summary>
public sealed class LectureRun : IDisposable
{
    private const float LongestLoad = 30;

    private WeakReference? _played;
    private Game.Scope? _stay;

    public LectureRun(Lecture lecture, GameOptions? options = null)
    {
        (Lecture, Game) = (lecture, new Game(options));
        Game.Log.Received += line =>
        {
            if (line.IsFailure)
                Failures.Add($"{line.Text}\n{line.Trace}");
            else if (line.Kind == LogKind.Warning)
                Warnings.Add(line.Text);
        };
    }

    public Lecture Lecture { get; }
    public Game Game { get; }

    /// <summary>Whether the child has finished it before: then it may find other tasks.</summary>
    public bool IsAgain { get; init; }

    /// <summary>What the server was told.</summary>
    public HostScript Host => Game.Services.Get<HostScript>();

    public List<string> Failures { get; } = [];
    public List<string> Warnings { get; } = [];

    /// <summary>What a child would stumble over.</summary>
    public Remarks Remarks { get; } = new();

    /// <summary>Told of the robot before it plays, so that others can look on.</summary>
    public event Action<Robot>? Begins;

    /// <summary>Whether the child has come to the end, or has gone home.</summary>
    public bool IsOver => PopupManager.Instance.Popup is NextSceneSelectionPopupOption || IsHome;

    // Asked all the time, so it doesn't search the whole lecture.
    private bool IsHome => Game.Scenes.All.Any(static scene => scene.Roots.Any(static root => root.Get<BareHome>() is not null)) && !SceneTransitionManager.Instance.IsCovered;

    /// <summary>Opens a lecture, and stays in its game until the run is disposed of.</summary>
    public static LectureRun Begin(Lecture lecture, GameOptions? options = null)
    {
        var run = new LectureRun(lecture, options);
        run.Open();
        run._stay = run.Game.Enter();
        return run;
    }

    public static LectureRun Begin(string code) => Begin(Lectures.Find(code)!);

    /// <summary>Names the lectures that something still keeps in memory though their child is home: memory is searched once for all.</summary>
    public static IReadOnlyList<string> FindKept(IReadOnlyCollection<LectureRun> runs)
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        return [.. runs.Where(static run => run._played is { IsAlive: true }).Select(static run => run.Lecture.Code)];
    }

    /// <summary>Opens the lecture and plays it to its end; gives the record that was sent, if any.</summary>
    public ContentProgress? Play(PlayStyle style = PlayStyle.Right)
    {
        using var here = Game.Enter();
        var robot = new Robot(Game, style);
        Begins?.Invoke(robot);
        Onlooker[] onlookers = style switch
        {
            PlayStyle.Interrupting => [new HelpForTheIdle(Game, Remarks, robot), new HeardLines(Game, Remarks, robot), new Slips(Game, Remarks, robot)],
            PlayStyle.Hesitating or PlayStyle.Insisting => [new HelpInTheEnd(Game, Remarks, robot)],
            PlayStyle.Clumsy => [new ThingsThrownAway(Game, Remarks, robot)],
            _ => [new ThingsToTouch(Game, Remarks, robot), new RefusingPlaces(Game, Remarks, robot), new HeardLines(Game, Remarks, robot), new Answers(Game, Remarks, robot), new ThingsInTheAir(Game, Remarks, robot), new ThingsOutOfSight(Game, Remarks, robot), new ThingsThatJump(Game, Remarks), new LastImpression(Game, Remarks, Lecture.Sounds)],
        };
        if (style == PlayStyle.WithMistakes)
            onlookers = [.. onlookers, new HelpForTheErring(Game, Remarks, robot), new EarlyMistakes(Game, Remarks), new LongRefusals(Game, Remarks, robot), new LastingWords(Game, Remarks, robot)];
        if (style is not (PlayStyle.Hesitating or PlayStyle.Insisting))
            foreach (var remark in Wording.RemarksOn(Lecture.Sounds))
                Remarks.Add(remark, isSure: false);
        try
        {
            Open();
            robot.PlayUntil(() => IsOver);
        }
        finally
        {
            foreach (var onlooker in onlookers)
                onlooker.Conclude();
        }
        // Pictures that the child has made are sent, too.
        return Host.Requests.Where(static request => request.Body.StartsWith('{')).Select(static request => Json.Read<ContentProgress>(request.Body)).FirstOrDefault();
    }

    /// <summary>The same as far as it goes; gives the reason when the robot couldn't play to the end.</summary>
    public string? TryPlay(PlayStyle style = PlayStyle.Right)
    {
        try
        {
            Play(style);
            return null;
        }
        catch (StuckException stuck)
        {
            return stuck.Message;
        }
    }

    /// <summary>Opens the lecture until the child sees it.</summary>
    public void Open()
    {
        using var here = Game.Enter();
        var known = new LectureDataInfo { id = Lecture.Id, courseCode = Lecture.Code, resourceCode = Lecture.Code, title = Lecture.Title };
        known.SetIsCompletedByClient(IsAgain);
        Host.Lectures.Add(known);
        var begun = AppStart.Begin(Game, host: null, [Lecture]);
        Until(() => begun.IsCompleted);
        begun.GetAwaiter().GetResult();
        OpenAgain();
    }

    /// <summary>Opens it once more from home.</summary>
    public void OpenAgain()
    {
        using var here = Game.Enter();
        AppStart.Open(Lecture.Code);
        Until(() => Game.Scenes.Find<IShowsStage>() is { StageNow: >= 0 });
    }

    /// <summary>Opens it in another run of the app, for the same child: this one was closed in the middle of it, or the computer was switched off.</summary>
    public LectureRun BeginAnew() => Begin(Lecture, new() { DataFolder = Game.Files.DataFolder });

    /// <summary>Leaves by the X, whatever happens in the lecture.</summary>
    public void Leave()
    {
        using var here = Game.Enter();
        CommonUIManager.Instance.Click(CommonUIButtonType.CloseButton);
        PopupManager.Instance.Alert!.confirmCallBack!();
        Until(() => IsHome);
    }

    /// <summary>Goes home after the end. Nothing should keep the lecture from then on.</summary>
    public void GoHome()
    {
        using var here = Game.Enter();
        _played = Remember();
        if (!IsHome)
            PopupManager.Instance.Popup!.confirmCallBack!(PopupClickButtonType.NextSceneSelection_Home);
        Until(() => IsHome);
    }

    public void Dispose()
    {
        _stay?.Dispose();
        Game.Dispose();
        if (Directory.Exists(Game.Files.DataFolder))
            Directory.Delete(Game.Files.DataFolder, recursive: true);
    }

    // Apart, so that no variable of the caller keeps it alive.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference? Remember() => Game.Scenes.Find<IShowsStage>() is { } lecture ? new(lecture) : null;

    private void Until(Func<bool> condition)
    {
        if (!Game.StepUntil(condition, LongestLoad))
            throw new StuckException($"The lecture does not open, or home does not come. {string.Join("\n", [.. Failures, .. Warnings])}");
    }
}
