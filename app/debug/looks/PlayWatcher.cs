using Tovana.SchoolDebug.Robot;

namespace Tovana.SchoolDebug.Looks;

/// <summary>Tells what happens in a lecture while the robot plays it, stage after stage.</summary>
public sealed class PlayWatcher : IDisposable
{
    /// <summary>What a child takes to act: time for the hand to show itself on the pictures.</summary>
    private const double Reaction = 1.3;

    private readonly LectureRun _run;
    private readonly HashSet<string> _asked = [];
    private readonly List<Vector2> _way = [];
    private IDisposable? _frames;
    private double _start;
    private int _tries, _wrong, _gestures;
    private bool _isAnswered;

    public PlayWatcher(LectureRun run)
    {
        _run = run;
        run.Begins += Begin;
    }

    /// <summary>Told after each frame in which the lecture is seen.</summary>
    public event Action? Frame;

    /// <summary>Told of each touch before it is made.</summary>
    public event Action<RobotTouch>? Touching;

    /// <summary>Told of each sound of the lecture that begins.</summary>
    public event Action<Playback>? Heard;

    /// <summary>Told when a stage begins.</summary>
    public event Action? Entered;

    /// <summary>Told of what the child does, and of what is shown to it.</summary>
    public event Action<Moment>? Happened;

    public Game Game => _run.Game;

    /// <summary>The seconds since the child saw the lecture.</summary>
    public double Now => Game.Clock.RealTime - _start;

    /// <summary>When the child's turn came, if it is still its turn.</summary>
    public double? OpenSince { get; private set; }

    /// <summary>The open stage or the one that was open last, counted from 1; 0 before the first.</summary>
    public int Stage { get; private set; }

    /// <summary>Counts what a stage asks for one after the other: to drag first, then to tap.</summary>
    public int Phase { get; private set; }

    /// <summary>Where the finger went last, as shares of the screen: a point, or more of them.</summary>
    public IReadOnlyList<Vector2> Way => [.. _way];

    /// <summary>The same of the hand that shows what to do.</summary>
    public IReadOnlyList<Vector2> HandWay => [.. Game.Services.Get<HandMemory>().Way.Select(place => (Game.Screen.MainCamera?.WorldToScreen(place) ?? default) / Game.Screen.Size)];

    public void Dispose() => _frames?.Dispose();

    private void Begin(Robot.Robot robot)
    {
        robot.Reaction = Reaction;
        robot.Looked += Look;
        Game.Sound.Started += sound =>
        {
            if (Follow() is not null)
                Heard?.Invoke(sound);
        };
        robot.Touching += touch =>
        {
            _isAnswered = false;
            Touching?.Invoke(touch);
        };
        robot.Touched += _ =>
        {
            if (!_isAnswered)
                Happened?.Invoke(Moment.Touch);
        };
        _frames = Observable.EveryUpdate(GameFrameProvider.EndOfFrame).Subscribe(_ => Watch());
    }

    /// <summary>The lecture while the child sees it, in the right stage.</summary>
    private IShowsStage? Follow()
    {
        if (LectureFinder.Find(Game) is not { } lecture || PopupManager.Instance.Popup is NextSceneSelectionPopupOption)
            return null;
        if (lecture.StageNow >= 0 && lecture.StageNow + 1 != Stage)
            Enter(lecture);
        return Stage > 0 ? lecture : null;
    }

    private void Watch()
    {
        if (Follow() is not { } lecture)
            return;
        if (!lecture.IsOpen)
            OpenSince = null;
        else
            OpenSince ??= Now;
        FollowFinger();
        FollowHand();
        Count(lecture);
        Frame?.Invoke();
    }

    private void Enter(IShowsStage lecture)
    {
        if (Stage == 0)
            _start = Game.Clock.RealTime;
        (Stage, Phase, _tries, _wrong) = (lecture.StageNow + 1, 0, lecture.Tries, lecture.Mistakes);
        _asked.Clear();
        _way.Clear();
        Entered?.Invoke();
    }

    /// <summary>Other kinds of things to touch: the stage asks for something else now.</summary>
    private void Look(IReadOnlyList<PointerTarget> targets)
    {
        var news = targets.Where(static target => target.Kind != PointerTargetKind.Drop && target.IsReachable)
            .Count(target => _asked.Add($"{target.Kind} {string.Join(' ', target.Node.Components.Select(static part => part.GetType().Name))}"));
        if (news == 0 && Phase > 0)
            return;
        Phase++;
        Happened?.Invoke(Moment.Turn);
    }

    private void FollowFinger()
    {
        if (Game.Input.WentDown())
            _way.Clear();
        if (Game.Input.WentDown() || Game.Input.IsDown())
            _way.Add(Game.Input.Position / Game.Screen.Size);
    }

    private void FollowHand()
    {
        var gestures = Game.Services.Get<HandMemory>().Gestures;
        if (gestures > _gestures)
            Happened?.Invoke(Moment.Help);
        _gestures = gestures;
    }

    private void Count(IShowsStage lecture)
    {
        var wrong = lecture.Mistakes;
        if (lecture.StageNow >= 0 && lecture.Tries > _tries)
        {
            _isAnswered = true;
            Happened?.Invoke(wrong > _wrong ? Moment.Wrong : Moment.Right);
        }
        if (lecture.StageNow >= 0)
            (_tries, _wrong) = (lecture.Tries, wrong);
    }
}
