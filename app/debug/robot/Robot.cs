using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// Plays any lecture as a child would: with real pointer input, only when the lecture waits for it. It knows the next move from the
/// lecture's kit, else from the hand that shows what to do, else by trying what there is and remembering what was wrong.
/// </summary>
public sealed class Robot(Game game, PlayStyle style)
{
    /// <summary>So long it waits for what a move brings.</summary>
    internal const float SecondsOfAnAnswer = 0.5f;

    /// <summary>So long it listens for the reason when it was wrong, before it thinks about its next move.</summary>
    private const double SecondsForReason = 1;

    private const float SecondsBetweenLooks = 0.1f;
    private const int MovesBetweenMistakes = 3, MovesOfFreePlay = 30;
    private const double Patience = 60, PatienceAtRandom = 20, PatienceWithMistakes = 30, LongestStageAtRandom = 600, LongestStageWithMistakes = 120, LongestPlay = 3600, Hesitation = 50;

    /// <summary>What is let go so near to its place may still count as brought there.</summary>
    private const float Near = 350;

    private static readonly Vector2[] s_corners = [new(0.1f, 0.1f), new(0.9f, 0.1f), new(0.1f, 0.9f), new(0.9f, 0.9f)];

    private readonly Dictionary<(Node Thing, PointerTargetKind Kind), int> _tries = [];
    private readonly RobotHands _hands = new(game) { Tremble = style == PlayStyle.Clumsy ? 30 : 0 };
    private readonly HandMemory _hand = game.Services.Get<HandMemory>();
    private readonly Interruption _interruption = new(game);
    private readonly Slipping _slipping = new(game);
    private readonly Insistence _insistence = new(game);
    private readonly Throwing _throwing = new(game);
    private readonly Erring _erring = new(game);
    private (int StageNow, int Tries) _progress;
    private double _lastChange, _openSince, _stageSince;
    private (int Stage, double Until) _hesitation = (-1, 0);
    private int _moves, _knownMistake = -1;

    /// <summary>
    /// The seconds from the moment when the child may act, and has heard what to do, to its touch. A child needs some; a test has none to lose.
    /// </summary>
    public double Reaction { get; set; }

    /// <summary>Told in the child's turn, before each move, what of the lecture is there to be touched.</summary>
    public event Action<IReadOnlyList<PointerTarget>>? Looked;

    /// <summary>Told of each move before it is made.</summary>
    public event Action<RobotTouch>? Touching;

    /// <summary>Told half a second after a move: what it has brought is seen and heard by now. A child at random is too quick for it.</summary>
    public event Action<RobotTouch>? Touched;

    private IShowsStage? Lecture => LectureFinder.Find(game);

    private double Waited => game.Clock.RealTime - _lastChange;

    /// <summary>Plays until the condition holds.</summary>
    public void PlayUntil(Func<bool> isOver)
    {
        _lastChange = game.Clock.RealTime;
        while (true)
        {
            Step(SecondsBetweenLooks);
            if (isOver())
                return;
            if (game.Clock.RealTime > LongestPlay)
                throw new StuckException($"It is not over after {LongestPlay / 60} minutes. Open is stage {Lecture?.StageNow + 1}.");
            Watch();
            if (Lecture is not { IsOpen: true } || (Reaction > 0 && SoundManager.Instance.IsPlayingNar && style != PlayStyle.Hesitating))
                _openSince = game.Clock.RealTime;
            else if (game.Clock.RealTime - _openSince >= Reaction && ChooseMove() is { } touch)
                Perform(touch);
        }
    }

    private void Watch()
    {
        var progress = Lecture is { } lecture ? (lecture.StageNow, lecture.Tries) : default;
        if (progress.StageNow != _progress.StageNow)
            _stageSince = game.Clock.RealTime;
        if (progress != _progress || Lecture is not { IsOpen: true })
            (_progress, _lastChange) = (progress, game.Clock.RealTime);
        else if (Waited > Patience)
            throw new StuckException(
                $"Nothing has changed for {Patience} s in stage {progress.StageNow + 1}. Open are: {string.Join(", ", game.Input.FindTargets().Select(static target => $"{target.Kind} {target.Node.Name}"))}");
    }

    private RobotTouch? ChooseMove()
    {
        _moves++;
        var targets = game.Input.FindTargets().Where(static target => !IsOfTheApp(target)).ToArray();
        Looked?.Invoke(targets);
        var act = style switch
        {
            PlayStyle.Hesitating when Hesitates() => Interruption.Act.Wait,
            PlayStyle.Interrupting => _interruption.Next(Lecture!.StageNow),
            _ => Interruption.Act.Play,
        };
        // Whoever waits on purpose isn't stuck.
        if (act != Interruption.Act.Play)
            _lastChange = game.Clock.RealTime;
        if (act == Interruption.Act.Wait)
            return null;
        if (style == PlayStyle.Insisting && (_insistence.Next(Lecture!, targets, NextMoves) is var vain && !_insistence.IsOver))
        {
            _lastChange = game.Clock.RealTime;
            return vain;
        }
        if (act == Interruption.Act.Touch)
            return Try([.. targets.Where(static target => target.IsReachable)], [.. NextMoves]);
        if (style == PlayStyle.Interrupting && _slipping.Next(targets) is { } slip)
            return slip;
        if (style == PlayStyle.Clumsy && _throwing.Next(Lecture!.StageNow, targets) is { } thrown)
            return thrown;
        if (style == PlayStyle.WithMistakes && KnownMistake() is { } mistake)
            return mistake;
        // Where each mistake leads back to the start, or a step away from the end, nobody comes there who never stops making them.
        var isWrongOnPurpose = style == PlayStyle.WithMistakes && Waited < PatienceWithMistakes && game.Clock.RealTime - _stageSince < LongestStageWithMistakes && (_moves % MovesBetweenMistakes == 0 || _erring.Owes(Lecture!));
        if (style == PlayStyle.AtRandom ? HasTriedEnough() : !isWrongOnPurpose)
            if (KnownMove() is { } known)
                return known;
        if (style is PlayStyle.Right or PlayStyle.Hesitating or PlayStyle.Insisting or PlayStyle.Clumsy or PlayStyle.Interrupting && _hand.Way.Count > 0)
            return FollowHand();
        var tried = Try([.. targets.Where(static target => target.IsReachable)], isWrongOnPurpose ? [.. NextMoves] : []);
        return isWrongOnPurpose && tried is not null ? _erring.Patiently(tried, Lecture!) : tried;
    }

    /// <summary>
    /// By chance alone nobody finds a number of three digits. And some lectures go on for as long as the child likes: now and then it looks
    /// for the way out.
    /// </summary>
    private bool HasTriedEnough() => Waited > PatienceAtRandom || game.Clock.RealTime - _stageSince > LongestStageAtRandom
        || (_moves % MovesOfFreePlay == 0 && NextMoves.FirstOrDefault() is Move.Confirm);

    /// <summary>Once in each stage, long enough for all help to come.</summary>
    private bool Hesitates()
    {
        var stage = Lecture!.StageNow;
        if (stage != _hesitation.Stage)
            _hesitation = (stage, game.Clock.RealTime + Hesitation);
        return game.Clock.RealTime < _hesitation.Until;
    }

    /// <summary>Once in each stage, as soon as it can be made.</summary>
    private RobotTouch? KnownMistake()
    {
        if (Lecture!.StageNow == _knownMistake || game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.Mistakes()).FirstOrDefault() is not { } mistake)
            return null;
        _knownMistake = Lecture.StageNow;
        return _hands.Prepare(mistake);
    }

    private IEnumerable<Move> NextMoves => game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves());

    /// <summary>Whoever interrupts has ideas of its own.</summary>
    private IEnumerable<Move> OwnMoves => style == PlayStyle.Interrupting ? game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.OwnMoves()) : [];

    private RobotTouch? KnownMove() => OwnMoves.Concat(NextMoves).FirstOrDefault() is { } next ? _hands.Prepare(next) : null;

    private RobotTouch FollowHand()
    {
        Vector2[] way = [.. _hand.Way.Select(_hands.OnScreen)];
        _hand.Forget();
        return new(way.Length == 1 ? () => _hands.Tap(way[0]) : () => game.Input.Draw(way));
    }

    /// <summary>
    /// Tries what was tried least; every other drag goes to something that may take it, the others anywhere. What would be right is
    /// avoided as far as there is anything else: a piece only errs in a place that doesn't want it.
    /// </summary>
    private RobotTouch? Try(PointerTarget[] targets, Move[] avoided)
    {
        var choices = targets.Where(static target => target.Kind != PointerTargetKind.Drop).ToArray();
        var wrong = choices.Where(choice => !avoided.OfType<Move.Tap>().Any(move => choice.Node == move.Thing || choice.Node.IsBelow(move.Thing) || move.Thing.IsBelow(choice.Node))).ToArray();
        if (wrong.Length > 0)
            choices = wrong;
        if (choices.Length == 0)
            return null;
        var least = choices.Min(TriesOf);
        var chosen = game.Random.Pick([.. choices.Where(choice => style == PlayStyle.AtRandom || TriesOf(choice) == least)]);
        _tries[(chosen.Node, chosen.Kind)] = TriesOf(chosen) + 1;
        if (chosen.Kind == PointerTargetKind.Tap)
            return new(() => game.Input.Tap(chosen.Point), chosen);
        var places = avoided.OfType<Move.Drag>().Select(move => _hands.OnScreen(move.To())).ToArray();
        var piece = avoided.Length > 0 ? chosen.Node.Get<LoosePiece>() : null;
        var slots = targets.Where(target => target.Kind == PointerTargetKind.Drop && target.Node != chosen.Node
            && (piece is not null && target.Node.Get<DropPlace>() is { } place ? !place.Wants(piece) : !places.Any(target.Area.Contains))).ToArray();
        if (slots.Length > 0 && _moves % 2 == 0 && game.Random.Pick(slots).Area.Center is var slot)
            return new(() => game.Input.Drag(chosen.Point, slot), chosen);
        var size = game.Screen.Size;
        var to = new Vector2(game.Random.Range(0.1f, 0.9f) * size.X, game.Random.Range(0.1f, 0.9f) * size.Y);
        if (Room(to) < Near)
            to = s_corners.Select(corner => corner * size).MaxBy(Room);
        return new(() => game.Input.Drag(chosen.Point, to), chosen);

        // Whoever waits for it takes it from anywhere on them.
        float Room(Vector2 point) => places.Select(place => Vector2.Distance(place, point))
            .Concat(piece is null ? [] : game.Scenes.FindAll<DropPlace>().Where(place => place.Wants(piece)).Select(place => place.DistanceTo(game.Screen.MainCamera!.ScreenToWorld(point))))
            .DefaultIfEmpty(float.PositiveInfinity).Min();
    }

    private void Perform(RobotTouch touch)
    {
        Touching?.Invoke(touch);
        var mistakes = Lecture?.Mistakes;
        Task done;
        using (game.Enter())
            done = touch.Make();
        while (!done.IsCompleted)
            game.Step();
        if (style == PlayStyle.AtRandom)
            return;
        // What was wrong once is wrong again.
        if (touch.Thing is { } thing && Lecture?.Mistakes > mistakes)
            _tries[(thing.Node, thing.Kind)] = 0;
        Step(SecondsOfAnAnswer);
        Touched?.Invoke(touch);
        if (Reaction > 0 && Lecture?.Mistakes > mistakes)
            _openSince = game.Clock.RealTime + SecondsForReason;
    }

    private void Step(float seconds)
    {
        for (var frames = MathF.Round(seconds * game.Options.FramesPerSecond); frames > 0; frames--)
            game.Step();
    }

    /// <summary>The way out and the like: who plays to the end leaves them alone.</summary>
    private static bool IsOfTheApp(PointerTarget target) => target.Node.FindAbove<BaseMonoSingleton>() is not null;

    private int TriesOf(PointerTarget target) => _tries.GetValueOrDefault((target.Node, target.Kind));
}
