namespace Tovana.Contents.Math.MS412;

/// <summary>The wind flips a shape over, and a lever flips it back.</summary>
public sealed class MS412_FlipStage : MS412_Stage
{
    private const float Over = 180;

    public Lever lever = null!;

    protected override Task Run()
    {
        lever.Moved += progress => Flip(1 - progress);
        lever.Pulled += () =>
        {
            Hit();
            SoundLoader.PlaySfxFromKey(MS412_SoundKey.mo408_object_off_1);
            Finish().Forget();
        };
        lever.Slipped += () => MissAndHelp(MS412_SoundKey.mm501_wrongtouch_3, cloud.Figure);
        return base.Run();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        lever.Node.IsSwitchedOn = false;
        // Whoever pulls the shape itself hears what flips it.
        Lost.Touchable();
        Lost.Node.Add<DragEventObject>(pull =>
        {
            pull.BeginDragPredicate += (_, _) => Interact is { CanInteractAndNotInteracting: true };
            pull.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKeyIfNonePlaying(MS412_SoundKey.FlipFirst);
        });
    }

    protected override void Blow()
    {
        Lost.Node.MoveTo(landing, BlowSeconds);
        Tween.Between(0, 1, BlowSeconds, Flip).On(this);
    }

    protected override void Land() => lever.Node.IsSwitchedOn = true;

    private void Flip(float share) => Lost.Node.LocalAngles = new(0, Over * share, 0);
}
