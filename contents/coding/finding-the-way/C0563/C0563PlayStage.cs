namespace Tovana.Contents.Coding.C0563;

/// <summary>The child tells tiny Vezo what to show at the fairies' party. The guests can be carried about meanwhile.</summary>
public sealed class C0563PlayStage : ProgrammingPlayStage
{
    private const float MagicSeconds = 2.2f, FlightSeconds = 3, TurnSeconds = 1.2f, AppearSeconds = 0.5f;

    /// <summary>Before he flies he gets as small as a spark, and then larger than he was.</summary>
    private const float ReadySeconds = 0.5f, SparkSeconds = 0.5f, GrowSeconds = 0.3f, Spark = 0.1f, Larger = 1.5f;

    /// <summary>How far the middle of his flight may be from that of the picture.</summary>
    private static readonly Vector2 s_room = new(300, 90);

    private static readonly Vector2[] s_infinity = [new(150, 85), new(300, 0), new(150, -85), new(0, 0), new(-150, 85), new(-300, 0), new(-150, -85)];

    /// <summary>What he makes by magic. It stays until the next block.</summary>
    public Node heart = null!, rainbow = null!;

    /// <summary>Follows him, but for his great flight.</summary>
    public ParticleSystem trail = null!;

    public enum Command
    {
        MakeHeart,
        FlyInfinity,
        FlapRainbow,
        Small,
        Big,
        Turn,
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Clear();
    }

    /// <summary>As long as he shows something, nobody hides him.</summary>
    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        pawn.IsInFront = true;
        await base.PlayCommandsRoutine(run);
        pawn.IsInFront = false;
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        Clear();
        switch ((Command)block.Command)
        {
            case Command.MakeHeart:
                await Conjure(block, heart, "magic", C0563_SoundKey.C0563BlockMakeHeart1St, run);
                break;
            case Command.FlyInfinity:
                await FlyInfinity(block, run);
                break;
            case Command.FlapRainbow:
                await Conjure(block, rainbow, "clear", C0563_SoundKey.C0563BlockFlapRainbow1St, run);
                break;
            case Command.Small:
                await Scale(block, -1, C0563_SoundKey.C0563BlockSmall1St, run);
                break;
            case Command.Big:
                await Scale(block, 1, C0563_SoundKey.C0563BlockBig1St, run);
                break;
            case Command.Turn:
                pawn.figure.State.PlayOnce("turn", pawn.animRefStart);
                SoundLoader.PlaySfxFromKey(C0563_SoundKey.C0563BlockTurn1St);
                await EnterCommandBlock(block, TurnSeconds, run);
                break;
        }
        pawn.PlayAnimation(pawn.animRefStart, loop: true);
        return true;
    }

    protected override void OnRetryButtonClick()
    {
        base.OnRetryButtonClick();
        pawn.LockInput(false);
        pawn.IsInFront = false;
        trail.Play();
        Clear();
    }

    private void Clear() => heart.IsSwitchedOn = rainbow.IsSwitchedOn = false;

    private Task Conjure(PlavoCommandBlock block, Node thing, string animation, string sound, CancellationToken run)
    {
        pawn.figure.State.PlayOnce(animation, pawn.animRefStart);
        SoundLoader.PlaySfxFromKey(sound);
        thing.IsSwitchedOn = true;
        thing.ScaleTo(1, AppearSeconds).From(default).Ease(Ease.OutBack);
        return EnterCommandBlock(block, MagicSeconds, run);
    }

    /// <summary>A lying eight, and back to where he was. Nobody can catch him meanwhile.</summary>
    private async Task FlyInfinity(PlavoCommandBlock block, CancellationToken run)
    {
        var (start, size) = (pawn.Node.Position, pawn.Node.LocalScale);
        var middle = Vector2.Clamp(start.AsVector2(), -s_room, s_room);
        pawn.LockInput(true);
        SoundLoader.PlaySfxFromKey(C0563_SoundKey.C0563BlockFlyInfinity1St);
        new Sequence(pawn.Node).Wait(ReadySeconds)
            .Then(() => trail.Stop())
            .Then(pawn.Node.ScaleTo(size * Spark, SparkSeconds))
            .Then(pawn.Node.ScaleTo(MathF.Min(size.X * Larger, pawn.scaleStepList[^1]), GrowSeconds))
            .Wait(FlightSeconds - GrowSeconds)
            .Then(pawn.Node.ScaleTo(size, SparkSeconds));
        pawn.Node.MoveAlong(Route.Smooth([.. s_infinity.Select(point => new Vector3(middle + point, 0)), start]), FlightSeconds).After(ReadySeconds + SparkSeconds).Ease(Ease.InOutSine);
        await EnterCommandBlock(block, ReadySeconds + SparkSeconds + FlightSeconds + SparkSeconds, run);
        trail.Play();
        pawn.LockInput(false);
    }
}
