namespace Tovana.Contents.Coding.C0564;

/// <summary>Carries a fairy once, and sinks behind her, so nobody goes back on it.</summary>
public sealed class LilyPad : Component
{
    private const float SinkSeconds = 0.6f, SizeBelow = 0.82f;

    private static readonly Color s_below = Color.Rgb(0x7FC4E8, 0.5f);

    private bool _isBelow;

    public void Sink()
    {
        _isBelow = true;
        Tween.Between(0, 1, SinkSeconds, Show).On(Node);
    }

    /// <summary>Is above the water again, if it has sunk.</summary>
    public void Rise()
    {
        if (!_isBelow)
            return;
        _isBelow = false;
        Game.Tweens.Kill(Node);
        Show(0);
        Node.PopUp();
    }

    private void Show(float depth)
    {
        Node.LocalScale = new(float.Lerp(1, SizeBelow, depth));
        Node.Get<SpriteRenderer>()!.Color = Color.Lerp(Color.White, s_below, depth);
    }
}
