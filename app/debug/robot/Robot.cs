namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// Plays any lecture as a child would: with real pointer input, only when the lecture waits for it. It knows the next move from the
/// lecture's kit, else from the hand that shows what to do, else by trying what there is and remembering what was wrong.
/// </summary>
public sealed class Robot(Game game, PlayStyle style)
{
    private const int FramesBetweenLooks = 6, FramesOfAnAnswer = 30, MovesBetweenMistakes = 3;
    private const double Patience = 60, PatienceAtRandom = 20, LongestPlay = 3600;

    private readonly Dictionary<(Node Thing, PointerTargetKind Kind), int> _tries = [];
    private readonly RobotHands _hands = new(game);
    private readonly HandMemory _hand = game.Services.Get<HandMemory>();
    private (int StageNow, int Tries) _progress;
    private double _lastChange;
    private int _moves;

    /// <summary>Told in the child's turn, before each move, what of the lecture is there to be touched.</summary>
    public event Action<IReadOnlyList<PointerTarget>>? Looked;

    /// <summary>Told of each move before it is made.</summary>
    public event Action<RobotTouch>? Touching;

    /// <summary>Told half a second after a move: what it has brought is seen and heard by now. A child at random is too quick for it.</summary>
    public event Action<RobotTouch>? Touched;

    private IShowsStage? Lecture => game.Scenes.Find<IShowsStage>();

    private double Waited => game.Clock.RealTime - _lastChange;

    /// <summary>Plays until the condition holds.</summary>
    public void PlayUntil(Func<bool> isOver)
    {
        _lastChange = game.Clock.RealTime;
        while (true)
        {
            Step(FramesBetweenLooks);
            if (isOver())
                return;
            if (game.Clock.RealTime > LongestPlay)
                throw new StuckException($"It is not over after {LongestPlay / 60} minutes. Open is stage {Lecture?.StageNow + 1}.");
            Watch();
            if (style == PlayStyle.Idle && Waited > Patience)
                return;
            if (Lecture is { IsOpen: true } && ChooseMove() is { } touch)
                Perform(touch);
        }
    }

    private void Watch()
    {
        var progress = Lecture is { } lecture ? (lecture.StageNow, lecture.Tries) : default;
        if (progress != _progress || Lecture is not { IsOpen: true })
            (_progress, _lastChange) = (progress, game.Clock.RealTime);
        else if (Waited > Patience && style != PlayStyle.Idle)
            throw new StuckException(
                $"Nothing has changed for {Patience} s in stage {progress.StageNow + 1}. Open are: {string.Join(", ", game.Input.FindTargets().Select(static target => $"{target.Kind} {target.Node.Name}"))}");
    }

    private RobotTouch? ChooseMove()
    {
        _moves++;
        var targets = game.Input.FindTargets().Where(static target => !IsOfTheApp(target)).ToArray();
        Looked?.Invoke(targets);
        if (style == PlayStyle.Idle)
            return null;
        var isWrongOnPurpose = style == PlayStyle.WithMistakes && _moves % MovesBetweenMistakes == 0;
        if (style == PlayStyle.AtRandom ? Waited > PatienceAtRandom : !isWrongOnPurpose)
            if (KnownMove() is { } known)
                return known;
        if (style == PlayStyle.Right && _hand.Way.Count > 0)
            return FollowHand();
        return Try([.. targets.Where(static target => target.IsReachable)]);
    }

    private RobotTouch? KnownMove() =>
        game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).FirstOrDefault() is { } next ? _hands.Prepare(next) : null;

    private RobotTouch FollowHand()
    {
        Vector2[] way = [.. _hand.Way.Select(_hands.OnScreen)];
        _hand.Forget();
        return new(way.Length == 1 ? () => game.Input.Tap(way[0]) : () => game.Input.Draw(way));
    }

    /// <summary>Tries what was tried least; every other drag goes to something that may take it, the others anywhere.</summary>
    private RobotTouch? Try(PointerTarget[] targets)
    {
        var choices = targets.Where(static target => target.Kind != PointerTargetKind.Drop).ToArray();
        if (choices.Length == 0)
            return null;
        var least = choices.Min(TriesOf);
        var chosen = game.Random.Pick([.. choices.Where(choice => style == PlayStyle.AtRandom || TriesOf(choice) == least)]);
        _tries[(chosen.Node, chosen.Kind)] = TriesOf(chosen) + 1;
        if (chosen.Kind == PointerTargetKind.Tap)
            return new(() => game.Input.Tap(chosen.Point), chosen);
        var slots = targets.Where(target => target.Kind == PointerTargetKind.Drop && target.Node != chosen.Node).ToArray();
        var size = game.Screen.Size;
        var to = slots.Length > 0 && _moves % 2 == 0
            ? game.Random.Pick(slots).Area.Center
            : new Vector2(game.Random.Range(0.1f, 0.9f) * size.X, game.Random.Range(0.1f, 0.9f) * size.Y);
        return new(() => game.Input.Drag(chosen.Point, to), chosen);
    }

    private void Perform(RobotTouch touch)
    {
        Touching?.Invoke(touch);
        Task done;
        using (game.Enter())
            done = touch.Make();
        while (!done.IsCompleted)
            game.Step();
        if (style == PlayStyle.AtRandom)
            return;
        Step(FramesOfAnAnswer);
        Touched?.Invoke(touch);
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
            game.Step();
    }

    /// <summary>The way out and the like: who plays to the end leaves them alone.</summary>
    private static bool IsOfTheApp(PointerTarget target) => target.Node.FindAbove<BaseMonoSingleton>() is not null;

    private int TriesOf(PointerTarget target) => _tries.GetValueOrDefault((target.Node, target.Kind));
}
