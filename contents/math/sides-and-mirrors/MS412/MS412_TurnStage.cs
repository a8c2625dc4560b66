namespace Tovana.Contents.Math.MS412;

/// <summary>The wind turns a shape upside down, and the child gives it half a turn.</summary>
public sealed class MS412_TurnStage : MS412_Stage
{
    private const float HalfTurn = 180;

    /// <summary>What the shape hangs in while it is turned.</summary>
    public TurnInput ring = null!;

    protected override Task Run()
    {
        ring.OnFinish += () =>
        {
            Hit();
            SoundLoader.PlaySfxFromKey(MS412_SoundKey.mo408_object_off_1);
            Lost.Node.SetParent(page);
            Lost.Node.LocalAngles = Vector3.Zero;
            ring.Node.IsSwitchedOn = false;
            Finish().Forget();
        };
        // Whoever carries it to its place as it is hasn't turned it yet.
        ring.OnLetGo += () =>
        {
            if (!ring.IsFinished)
                SoundLoader.PlayFromKeyIfNonePlaying(MS412_SoundKey.KeepTurning);
        };
        return base.Run();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        ring.Node.IsSwitchedOn = false;
    }

    protected override void Blow()
    {
        Lost.Node.MoveTo(landing, BlowSeconds);
        Tween.Between(0, HalfTurn, BlowSeconds, degrees => Lost.Node.LocalAngles = new(0, 0, degrees)).On(this);
    }

    protected override void Land()
    {
        ring.Node.IsSwitchedOn = true;
        Lost.Node.SetParent(ring.Node);
    }
}
