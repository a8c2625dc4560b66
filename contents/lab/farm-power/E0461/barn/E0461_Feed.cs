namespace Tovana.Contents.Exp.E0461;

/// <summary>A trough that fills with feed when it is touched. It is there only for fun.</summary>
public sealed class E0461_Feed : E0461_InteractionObject
{
    private const float FadeSeconds = 0.5f, PourSeconds = 1.2f;

    private bool _isPouring;

    public Node feedImage = null!;

    public override async Task React(CancellationToken token)
    {
        if (_isPouring)
            return;
        _isPouring = true;
        if (!feedImage.IsSwitchedOn)
            feedImage.ExFadeActive(true, FadeSeconds);
        SoundLoader.PlaySfxFromKey(E0461_SoundKey.Feed);
        Node.Pulse();
        await Wait.Seconds(PourSeconds, token);
        _isPouring = false;
    }
}
