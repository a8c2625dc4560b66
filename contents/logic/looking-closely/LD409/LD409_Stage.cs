namespace Tovana.Contents.Logic.LD409;

/// <summary>A vehicle drives off, sails away or rises into the sky when all its parts are back.</summary>
public sealed class LD409_Stage : VehiclePartStage
{
    private const float Up = 1900, Dive = 500, DiveSeconds = 1.2f, JumpSeconds = 1, SetsOff = 240, SetsOffSeconds = 5;

    /// <summary>The seconds before each door.</summary>
    private static readonly float[] s_doors = [1.6f, 0.9f];

    /// <summary>Whether it rises into the sky.</summary>
    public bool isRising;

    /// <summary>Whether its doors shut while it says goodbye.</summary>
    public bool shutsDoors;

    /// <summary>Looks on, leaps for joy at the end, and dives.</summary>
    public SkeletonRenderer? whale;

    protected override PartSounds Sounds { get; } =
        new(LD409_SoundKey.answerbuttonclick, LD409_SoundKey.fail, LD409_SoundKey.answermovecomplete, LD409_SoundKey.complete);

    protected override string Taken => LD409_SoundKey.dragtouch;

    protected override bool AsksMeanwhile => true;

    protected override bool PartsShine => true;

    /// <summary>After the last one everybody celebrates.</summary>
    protected override bool IsShowered => !IsLastStage;

    protected override Vector2 Way => isRising ? new(0, Up) : base.Way;

    protected override Task Enjoy()
    {
        if (shutsDoors)
            ShutDoors().Forget();
        return base.Enjoy();
    }

    protected override Task Leave()
    {
        // The last one only sets off: one still sees it when everything is over.
        if (IsLastStage)
        {
            hero.State.Set(0, "move", loop: true);
            hero.Node.MoveBy(new(SetsOff, 0), SetsOffSeconds).Ease(Ease.InOutSine);
        }
        whale?.State.PlayOnce("jump");
        whale?.Node.MoveBy(new(0, -Dive), DiveSeconds).After(JumpSeconds).Ease(Ease.InQuad);
        return base.Leave();
    }

    private async Task ShutDoors()
    {
        foreach (var wait in s_doors)
        {
            await Pause(wait);
            SoundLoader.PlaySfxFromKey(LD409_SoundKey.s2_door);
        }
    }
}
