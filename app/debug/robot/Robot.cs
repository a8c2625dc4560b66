namespace Tovana.SchoolDebug.Robot;

/// <summary>
/// Plays any lecture as a child would: with real pointer input, only when the lecture waits for it. It knows the next move from the
/// lecture's kit, else from the hand that shows what to do, else by trying what there is and remembering what was wrong.
/// </summary>
public sealed class Robot(Game game, PlayStyle style)
{
    private const int FramesBetweenMoves = 6, MovesBetweenMistakes = 3;
    private const double Patience = 60, LongestPlay = 3600;

    private readonly Dictionary<string, int> _tries = [];
    private readonly HandMemory _hand = game.Services.Get<HandMemory>();
    private (int StageNow, int Tries) _progress;
    private double _lastChange;
    private int _moves;

    private IShowsStage? Lecture => game.Scenes.Find<IShowsStage>();

    /// <summary>Plays until the condition holds.</summary>
    public void PlayUntil(Func<bool> isOver)
    {
        _lastChange = game.Clock.RealTime;
        while (true)
        {
            for (var i = 0; i < FramesBetweenMoves; i++)
                game.Step();
            if (isOver())
                return;
            if (game.Clock.RealTime > LongestPlay)
                throw new StuckException($"It is not over after {LongestPlay / 60} minutes. Open is stage {Lecture?.StageNow + 1}.");
            Watch();
            if (Lecture is { IsOpen: true } && ChooseMove() is { } move)
                Perform(move);
        }
    }

    private void Watch()
    {
        var progress = Lecture is { } lecture ? (lecture.StageNow, lecture.Tries) : default;
        if (progress != _progress || Lecture is not { IsOpen: true })
            (_progress, _lastChange) = (progress, game.Clock.RealTime);
        else if (game.Clock.RealTime - _lastChange > Patience)
            throw new StuckException(
                $"Nothing has changed for {Patience} s in stage {progress.StageNow + 1}. Open are: {string.Join(", ", game.Input.FindTargets().Select(static target => $"{target.Kind} {target.Node.Name}"))}");
    }

    private Func<Task>? ChooseMove()
    {
        _moves++;
        var targets = game.Input.FindTargets().Where(static target => target.IsReachable && !IsOfTheApp(target)).ToArray();
        var isWrongOnPurpose = style == PlayStyle.WithMistakes && _moves % MovesBetweenMistakes == 0;
        if (style != PlayStyle.AtRandom && !isWrongOnPurpose && KnownMove() is { } known)
            return known;
        if (style == PlayStyle.Right && _hand.Way.Count > 0)
            return FollowHand();
        return Try(targets);
    }

    private Func<Task>? KnownMove()
    {
        var next = game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).FirstOrDefault();
        return next switch
        {
            Move.Tap(var thing) when PointOf(thing, PointerTargetKind.Tap) is { } point => () => game.Input.Tap(point),
            Move.Drag(var thing, var to) when PointOf(thing, PointerTargetKind.Drag) is { } from => () => game.Input.Drag(from, OnScreen(to())),
            Move.Hold(var thing, var seconds) when PointOf(thing, PointerTargetKind.Tap) is { } point => () => game.Input.Hold(point, seconds),
            Move.Scrub(var thing) when AreaOf(thing) is { } area => () => game.Input.Draw(Rows(area)),
            Move.Confirm => Confirm,
            _ => null,
        };
    }

    private static Task Confirm()
    {
        CommonUIManager.Instance.Click(CommonUIButtonType.ConfirmButton);
        return Task.CompletedTask;
    }

    private Func<Task> FollowHand()
    {
        Vector2[] way = [.. _hand.Way.Select(OnScreen)];
        _hand.Forget();
        return way.Length == 1 ? () => game.Input.Tap(way[0]) : () => game.Input.Draw(way);
    }

    /// <summary>Tries what was tried least; every other drag goes to something that may take it, the others anywhere.</summary>
    private Func<Task>? Try(PointerTarget[] targets)
    {
        var choices = targets.Where(static target => target.Kind != PointerTargetKind.Drop).ToArray();
        if (choices.Length == 0)
            return null;
        var least = choices.Min(TriesOf);
        var chosen = game.Random.Pick([.. choices.Where(choice => style == PlayStyle.AtRandom || TriesOf(choice) == least)]);
        _tries[KeyOf(chosen)] = TriesOf(chosen) + 1;
        if (chosen.Kind == PointerTargetKind.Tap)
            return () => game.Input.Tap(chosen.Point);
        var slots = targets.Where(target => target.Kind == PointerTargetKind.Drop && target.Node != chosen.Node).ToArray();
        var size = game.Screen.Size;
        var to = slots.Length > 0 && _moves % 2 == 0
            ? game.Random.Pick(slots).Area.Center
            : new Vector2(game.Random.Range(0.1f, 0.9f) * size.X, game.Random.Range(0.1f, 0.9f) * size.Y);
        return () => game.Input.Drag(chosen.Point, to);
    }

    private void Perform(Func<Task> move)
    {
        Task done;
        using (game.Enter())
            done = move();
        while (!done.IsCompleted)
            game.Step();
    }

    /// <summary>The way out and the like: who plays to the end leaves them alone.</summary>
    private static bool IsOfTheApp(PointerTarget target) => target.Node.FindAbove<BaseMonoSingleton>() is not null;

    private int TriesOf(PointerTarget target) => _tries.GetValueOrDefault(KeyOf(target));

    private string KeyOf(PointerTarget target) => $"{Lecture?.StageNow} {target.Kind} {target.Node.Name}";

    private Vector2? PointOf(Node thing, PointerTargetKind kind)
    {
        foreach (var target in game.Input.FindTargets())
            if (target.Kind == kind && target.IsReachable && (target.Node == thing || target.Node.IsBelow(thing) || thing.IsBelow(target.Node)))
                return target.Point;
        return null;
    }

    private Rect? AreaOf(Node thing) =>
        game.Input.FindTargets().Where(target => target.Node == thing).Select(static target => (Rect?)target.Area).FirstOrDefault();

    private Vector2 OnScreen(Vector3 place) => game.Screen.MainCamera?.WorldToScreen(place) ?? new Vector2(place.X, place.Y);

    private static Vector2[] Rows(Rect area)
    {
        const int Count = 12;
        return [.. Enumerable.Range(0, Count * 2).Select(i =>
            new Vector2((i + 1) / 2 % 2 == 0 ? area.Left : area.Right, area.Bottom + (area.Height * (i / 2) / (Count - 1))))];
    }
}
