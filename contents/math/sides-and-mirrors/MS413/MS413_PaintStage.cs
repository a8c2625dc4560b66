namespace Tovana.Contents.Math.MS413;

/// <summary>What the child paints on one half of a folded sheet is seen on the other half, too.</summary>
public sealed class MS413_PaintStage : TryOutStage
{
    public PaintSurface paint = null!;

    /// <summary>Shows the painting once more, mirrored.</summary>
    public SpriteRenderer print = null!;

    protected override bool MayEnd => base.MayEnd && paint.IsPainted;

    protected override string Reminder => MS413_SoundKey.kr_ms413_na4_20;

    protected override Task Run()
    {
        paint.IsPainting.Subscribe(isPainting =>
        {
            if (!isPainting && paint.IsPainted && Interact is { CanInteract: true })
                EndTry();
        }).AddTo(this);
        TellAndAsk(MS413_SoundKey.kr_ms413_na4_09, MS413_SoundKey.kr_ms413_na4_10);
        ShowHow();
        return Task.CompletedTask;
    }

    protected override void OnCreate() => (print.Sprite, print.FlipX) = (new Sprite(paint.Texture), true);

    protected override Task Leave() => paint.IsPainted ? Say(MS413_SoundKey.kr_ms413_na4_06) : Task.CompletedTask;
}
