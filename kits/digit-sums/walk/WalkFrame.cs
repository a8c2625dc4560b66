namespace Tovana.Modules.DigitSums;

/// <summary>The frame around a walk. What leaves the picture goes below it.</summary>
public sealed class WalkFrame : Renderer
{
    private const float Width = 22;

    public WalkGround Ground { get; set; } = null!;

    public override Rect LocalBounds => Ground.LocalBounds.Grow(Width);

    protected override void Draw(Painter painter)
    {
        painter.Tint = Color.White;
        painter.Stroke(Ground.Window, Colors.Ink.WithAlpha(0.12f), Width + 8);
        painter.Stroke(Ground.Window, Color.White, Width);
    }
}
