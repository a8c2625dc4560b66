namespace Tovana.Contents.Math.MS413;

/// <summary>What the child paints on one half of a folded sheet is seen on the other half, too.</summary>
public sealed class MS413_PaintStage : StageBase, IKnowsNextMoves
{
    public PaintSurface paint = null!;

    /// <summary>Shows the painting once more, mirrored.</summary>
    public SpriteRenderer print = null!;

    private bool _mayEnd;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _mayEnd && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Confirm()] : [];

    protected override async Task Run()
    {
        paint.IsPainting.Subscribe(isPainting =>
        {
            if (!isPainting && paint.IsPainted && Interact is { CanInteract: true })
                EndStroke();
        }).AddTo(this);
        await Say(MS413_SoundKey.kr_ms413_na4_09);
        await Say(MS413_SoundKey.kr_ms413_na4_10);
        OpenTurn();
        ShowHow();
    }

    protected override void OnCreate() => (print.Sprite, print.FlipX) = (new Sprite(paint.Texture), true);

    /// <summary>Who has painted something and waits hears how to end it.</summary>
    protected override Task RepeatTask(CancellationToken token) => _mayEnd ? Remind(MS413_SoundKey.kr_ms413_na4_20, token) : base.RepeatTask(token);

    private void EndStroke()
    {
        Hit();
        if (_mayEnd)
            return;
        _mayEnd = true;
        Finish().Forget();
    }

    private async Task Finish()
    {
        await this.UntilDone(MS413_SoundKey.kr_ms413_na4_20, Visit);
        await Say(MS413_SoundKey.kr_ms413_na4_06);
        CompleteStage();
    }
}
