namespace Tovana.Contents.Math.MS605;

/// <summary>A solid wants to get into a box. The child turns it until it fits through a hole, and touches the hole.</summary>
public sealed class MS605_Stage : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const float ComeSeconds = 0.6f, FlySeconds = 0.6f, FallSeconds = 1, BackSeconds = 0.4f, ShakeSeconds = 0.6f, FallenSize = 0.7f;

    private static readonly Vector3 s_outOfSight = new(0, 480, 0);

    private static readonly Quaternion
        s_fromAbove = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2),
        s_onItsSide = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 2);

    public TurningSolid solid = null!;
    public HoleBox box = null!;
    public SkeletonRenderer friend = null!;
    public ParticleSystem success = null!;
    public Puzzle[] puzzles = [];

    /// <summary>The key of what is said at the end.</summary>
    public string closing = "";

    private Puzzle _puzzle = null!;
    private Node _fitting = null!;
    private Node? _chosen;
    private Tween? _coming;

    private SolidRenderer Look => solid.Look;

    Node IShowsOnCard.OnCard => box.Node;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is { CanInteractAndNotInteracting: true } ? [solid.StrokeTowards(IsWanted) is { } stroke ? stroke : new Move.Tap(_fitting)] : [];

    protected override async Task Run()
    {
        // Whoever turns the solid looks at that.
        solid.OnBeginDragEvent += (_, _) => box.Shine(false);
        solid.OnEndDragEvent += (pointer, _) =>
        {
            box.Shine(true);
            // Whoever pulls it to a hole has only turned it, and hears what to do.
            if (!pointer.IsTap && box.Holes.Any(hole => hole.ExGetSeenArea() is { } area && area.Contains(pointer.WorldPosition.AsVector2())))
                AskAgain();
        };
        solid.Rested += () =>
        {
            // Whoever has turned it already would turn it on.
            if (!IsWanted(Look.Turn))
                return;
            SoundLoader.StopSaying(_puzzle.Reason);
            SoundLoader.StopSaying(MS605_SoundKey.Crosswise);
        };
        foreach (var (i, puzzle) in puzzles.Index())
        {
            if (i > 0)
                Show(puzzle);
            _coming = Look.Node.MoveLocalTo(Vector3.Zero, ComeSeconds).Ease(Ease.OutBack);
            GiveTask(puzzle.Task, i == 0 ? box.Holes : []);
            ShowHow();
            await Wait.Until(() => _chosen is not null, Visit);
            while (!await Try(_chosen!))
                await Wait.Until(() => _chosen is not null, Visit);
        }
        friend.State.Set(0, "dance", loop: true);
        if (IsLastStage)
        {
            AllDone();
            await Say(closing);
        }
        else
        {
            Burst(solid.Node);
            await Task.WhenAll(Pause(SoundLoader.PlaySfxFromKey(MS605_SoundKey.stageClear)), Say(closing));
        }
        CompleteStage();
    }

    protected override void OnCreate() => Show(puzzles[0]);

    private bool IsWanted(Quaternion turn) => _puzzle.Wanted.Takes(turn);

    private void Show(Puzzle puzzle)
    {
        (_puzzle, _chosen) = (puzzle, null);
        var holes = Game.Random.Shuffle([puzzle.Wanted, puzzle.Other]);
        box.Open(holes[0], holes[1]);
        _fitting = box.Holes[Array.IndexOf(holes, puzzle.Wanted)];
        foreach (var hole in box.Holes)
            WhenTapped(hole, () => Choose(hole));
        // Where it lies one sees an end of it in front: pushed down, that comes to the bottom.
        Look.Turn = puzzle.Wanted.Fit == Fit.End == puzzle.LiesRight ? Quaternion.Identity : Look.Solid.Rest(s_fromAbove);
        (Look.Node.LocalPosition, Look.Node.LocalScale, Look.Color) = (s_outOfSight, Vector3.One, Color.White);
    }

    private void Choose(Node hole)
    {
        CloseTurn();
        // Why the last hole was wrong, nobody needs to hear any more.
        SoundLoader.StopNarration();
        _chosen = hole;
    }

    /// <summary>The solid flies to the hole, so that one sees from above how it lies. Where it doesn't fit, it goes back.</summary>
    private async Task<bool> Try(Node hole)
    {
        SoundLoader.PlaySfxFromKey(MS605_SoundKey.touch);
        _coming?.Kill();
        box.Shine(false);
        await Wait.While(() => solid.IsTurning, Visit);
        var (isLying, before) = (IsWanted(Look.Turn), Look.Turn);
        var isRight = isLying && hole == _fitting;
        var lying = Quaternion.Concatenate(before, s_fromAbove);
        Look.Node.MoveTo(hole.Position, FlySeconds);
        await Turn(Look.Solid.FromAhead(isRight ? _puzzle.Wanted.Nearest(lying) : lying), FlySeconds);
        if (isRight)
        {
            await Fall(hole);
            return true;
        }
        var needsHelp = Miss();
        SoundLoader.PlaySfxFromKey(MS605_SoundKey.fail);
        friend.State.PlayOnce("wrong");
        Look.Node.SayNo();
        _chosen = null;
        // The solid can be turned as soon as it's back, whatever is still said.
        GoOn(() => Say(hole != _fitting ? _puzzle.Other.Refusal : needsHelp ? MS605_SoundKey.TurnsItself : _puzzle.ReasonFor(before)), ShakeSeconds + BackSeconds + (needsHelp ? FlySeconds : 0)).Forget();
        await Pause(ShakeSeconds);
        Look.Node.MoveLocalTo(Vector3.Zero, BackSeconds);
        box.Shine(true);
        await Turn(before, BackSeconds);
        if (!needsHelp)
        {
            // Which way it has to be turned, one sees better than one hears.
            if (hole == _fitting && StageResult is { consecutiveWrongCount.Value: > 1 })
                ShowStepWhenFree().Forget();
            return false;
        }
        await Help();
        ShowNextMove(Visit).Forget();
        return false;
    }

    /// <summary>It lies down as it fits, and the right hole swells.</summary>
    private async Task Help()
    {
        // The hand waits for the child's turn, also where the solid lies right already.
        await Turn(IsWanted(Look.Turn) ? Look.Turn : _puzzle.Wanted.Fit == Fit.End ? Quaternion.Identity : Look.Solid.Rest(s_onItsSide), FlySeconds);
        _fitting.Pulse(1.1f, 1, 2);
    }

    private async Task Fall(Node hole)
    {
        Hit();
        friend.State.PlayOnce("correct");
        Look.Node.ScaleTo(FallenSize, FallSeconds).Ease(Ease.InQuad);
        await Tween.Between(1, 0, FallSeconds, share => Look.Color = Color.White.WithAlpha(share)).Ease(Ease.InQuad).On(Look).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MS605_SoundKey.closeDoor);
        success.PlayOnce(hole.Position);
        await box.Shut(hole, Visit);
        await Pause(2);
    }

    private Task Turn(Quaternion to, float seconds)
    {
        var from = Look.Turn;
        return Tween.Between(0, 1, seconds, share => Look.Turn = Quaternion.Slerp(from, to, share)).On(Look).Finished(Visit);
    }
}
