namespace Tovana.Modules.Solids;

/// <summary>Teaches ways of turning a solid, one after the other: a hand shows each, and the child does it. As soon as one sees it turn, it is right.</summary>
public class TurnLesson : StageBase, IKnowsNextMoves
{
    private const float HandRests = 0.25f, HandMoves = 1.1f, SuccessSeconds = 1, SecondsOfEnd = 0.5f;

    public TurningSolid solid = null!;

    /// <summary>What is taught, in this order.</summary>
    public IReadOnlyList<TurnStep> steps = [];

    /// <summary>Who looks on, and is glad.</summary>
    public SkeletonRenderer? friend;

    /// <summary>Shown when a way is learnt.</summary>
    public ParticleSystem? success;

    /// <summary>The key of the sound when a way is learnt.</summary>
    public string succeeds = "";

    /// <summary>The key of what is heard when all ways are learnt, if anything is.</summary>
    public string endKey = "";

    private TurnStep? _step;
    private bool _hasMoved, _hasTurned;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        _step is { } step && Interact is { CanInteractAndNotInteracting: true } ? [solid.StrokeOf(step.Way)] : [];

    /// <summary>How long one sees that it is right before one hears it.</summary>
    protected virtual float SucceedsAfter => 0;

    protected override async Task Run()
    {
        await Begin();
        foreach (var step in steps)
            await Teach(step);
        (_step, solid.Ways) = (null, TurnWays.None);
        await End();
        CompleteStage();
    }

    protected override void OnCreate()
    {
        solid.Ways = TurnWays.None;
        // A nudge is enough, and then one sees all the same what was promised.
        solid.Moved += () => solid.turnsOn = _hasMoved = true;
        // Whoever goes on and on never lets it rest.
        solid.OnEndDragEvent += (_, _) =>
        {
            _hasTurned = _hasMoved;
            if (!_hasMoved && Interact is { CanInteract: true })
                SoundLoader.PlayFromKeyIfNonePlaying(TurningSolid_SoundKey.OtherWay);
        };
    }

    /// <summary>What happens before the first way is taught.</summary>
    protected virtual Task Begin() => Task.CompletedTask;

    /// <summary>What happens when all ways are learnt.</summary>
    protected virtual async Task End()
    {
        if (endKey.Length == 0)
            return;
        SoundLoader.PlaySfxFromKey(endKey);
        await Pause(SecondsOfEnd);
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await Demonstrate(token);
    }

    private async Task Teach(TurnStep step)
    {
        (_step, solid.Ways) = (step, step.Way);
        (_hasMoved, _hasTurned, solid.turnsOn) = (false, false, false);
        GiveTask(step.Task);
        ShowStep(Demonstrate);
        await Wait.Until(() => _hasTurned, Visit);
        CloseTurn();
        Hit();
        success?.PlayOnce(solid.Node.Position);
        friend?.State.PlayOnce("correct");
        await Task.WhenAll(Praise(step), Succeed());
    }

    private async Task Praise(TurnStep step)
    {
        // Pushed down it shows its top first, and only then what is told.
        if (step.Way == TurnWays.Up && solid.Angle < 0)
            await Wait.While(() => solid.IsTurning, Visit);
        if (step.Praise.Length > 0)
            await Say(step.Praise);
    }

    private async Task Succeed()
    {
        if (SucceedsAfter > 0)
            await Pause(SucceedsAfter);
        solid.Ways = TurnWays.None;
        SoundLoader.PlaySfxFromKey(succeeds);
        await Pause(SuccessSeconds - SucceedsAfter);
    }

    /// <summary>The solid turns below the hand.</summary>
    private async Task Demonstrate(CancellationToken token)
    {
        if (_step is not { } step || shareData?.HandGuide is not { } hand || token.IsCancellationRequested)
            return;
        var way = solid.StrokeOf(step.Way).Way;
        hand.Stop();
        await hand.ShowAt(way[0]).Delay(HandRests).PressDown().AppendCallback(() => solid.Show(step.Way, HandMoves)).MoveAlong(way, HandMoves).PressUp().Hide().SequenceToUniTask(token);
    }
}
