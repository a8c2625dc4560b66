using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Contents.Coding.C0964;

/// <summary>The car paints the road on which it drives. At its end there are fireworks, and the road comes onto the map.</summary>
public sealed class C0964_Stage : TileDriveStage
{
    private const float FadeSeconds = 0.5f, FalseStep = 1 / 3f, FireworkSeconds = 1, LookSeconds = 1, StraightSeconds = 1, BendSeconds = 1.5f;
    private const int PaintOrder = 2, Fireworks = 3;

    /// <summary>Who speaks into the microphone.</summary>
    public ProgrammingGuide man = null!;

    /// <summary>The key of what he says about the map.</summary>
    public string clear = "";

    internal Leg leg = null!;
    internal RallyMap mapPopup = null!;

    /// <summary>One for each bang, so that none wipes away the sparks of another.</summary>
    private ParticleSystem[] _fireworks = [];
    private RoadFill? _stray;
    private int _tile;

    /// <summary>Where it drives; none on a false way.</summary>
    private Direction _heading;

    public C0964_Stage() => (moving, stumble, appears, hintSound, goalComesLast) = (C0964_SoundKey.PawnMove, C0964_SoundKey.PawnFail, Coding_SoundKey.PawnAppear, Coding_SoundKey.PlayButtonClick, true);

    private PaintedRoad Traces => field ??= new([.. tiles.Select(static tile => tile.Node)], leg.Way, Cell, leg.Painted, PaintOrder);

    protected override bool AsksEachTime => true;

    /// <summary>A bend takes longer.</summary>
    protected override float StepSeconds => _heading != Direction.None && Next != Direction.None && Next != _heading ? BendSeconds : StraightSeconds;

    protected override void OnCreate()
    {
        base.OnCreate();
        _fireworks = [.. Enumerable.Range(0, Fireworks).Select(_ => Node.Effect(Particles.Firework, order: 90))];
    }

    protected override Task GoTo(int tile, CancellationToken run)
    {
        _tile = tile;
        return Task.WhenAll(base.GoTo(tile, run), Traces.PaintTo(tile, StepSeconds, run));
    }

    protected override Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var direction = (Direction)block.Command;
        _heading = direction == Next ? direction : Direction.None;
        if (_heading == Direction.None)
            Stray(Leg.SideOf(direction));
        return base.PlayCommand(block, isLast, run);
    }

    protected override Task Fail() => Task.WhenAll(base.Fail(), FadePaint());

    /// <summary>The paint is gone before the car comes anew.</summary>
    protected override void ResetStage()
    {
        base.ResetStage();
        _tile = 0;
        Traces.Reach = -1;
        _stray?.Node.Destroy();
        _stray = null;
    }

    protected override async Task Arrive()
    {
        goal.Get<SkeletonRenderer>()!.State.Set(0, "clear", loop: true);
        pawn.Node.Pulse(1.1f, FireworkSeconds);
        SoundLoader.PlaySfxFromKey(C0964_SoundKey.GoalParticle);
        foreach (var (i, sparks) in _fireworks.Index())
        {
            SoundLoader.PlaySfxFromKey(C0964_SoundKey.Firework);
            sparks.PlayOnce(new((i - 1) * 420, -240, 0));
            await Pause(FireworkSeconds);
        }
        foreach (var sparks in _fireworks)
            sparks.Stop();
        await Task.WhenAll(mapPopup.Appear(Visit), man.EnterAsync(Visit));
        SoundLoader.PlaySfxFromKey(C0964_SoundKey.MapSpread);
        await mapPopup.Unroll(Visit);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(C0964_SoundKey.MapLine);
        man.figure.State.Set(0, "talk", loop: true);
        await Task.WhenAll(Praise(clear), mapPopup.Draw(tiles.Count - 1, Visit));
        man.OnLectureClear();
        await Pause(LookSeconds);
    }

    /// <summary>One sees for a moment how far the paint led.</summary>
    private async Task FadePaint()
    {
        await Pause(SecondsToSee);
        Traces.Fade(FadeSeconds);
        _stray?.Node.ExFadeActive(false, FadeSeconds);
    }

    /// <summary>A bit of paint where there is no road.</summary>
    private void Stray(Sides side)
    {
        var stray = _stray = RoadFill.Add(tiles[_tile].Node, Things.Road(side, leg.Painted), side.Opposite(), side, Cell, PaintOrder + 1);
        Tween.Between(0.5f, 0.5f + FalseStep, FalseStep * StepSeconds, share => stray.Share = share).On(stray.Node).Ease(Ease.Linear);
    }
}
