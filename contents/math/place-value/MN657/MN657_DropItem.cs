namespace Tovana.Contents.Math.MN657;

/// <summary>A gap in the way. It takes its piece when all before it are there.</summary>
public sealed class MN657_DropItem : Component
{
    private const float BlinkSeconds = 0.7f;

    public int number;
    public LoosePiece piece = null!;
    public DropPlace place = null!;
    public SpriteRenderer gap = null!;

    private Tween? _blinking;

    /// <summary>Asks for its piece, or stops asking.</summary>
    public void HighlightOn(bool isOn)
    {
        _blinking?.Kill();
        gap.Color = Color.White.WithAlpha(isOn ? 0.95f : 0.4f);
        _blinking = isOn ? gap.FadeTo(0.35f, BlinkSeconds).BackAndForth() : null;
        gap.Node.IsSwitchedOn = place.IsFree;
    }

    protected override void OnCreate() => HighlightOn(false);
}
