namespace Tovana.Modules.Pabbo;

/// <summary>One of several places side by side. The wider it is, the more is seen of the place; its middle stays in the middle.</summary>
public sealed class PabboBackgroundSection : Renderer
{
    private const float Seam = 1;

    public Picture place = null!;

    /// <summary>Its share of the screen, beside those of the others.</summary>
    public float divide_width = 1;

    /// <summary>A little wider than the section, so that no seam is seen.</summary>
    private Shape _window = Shape.Box(default);

    public override Rect LocalBounds => _window.Bounds;

    internal float Width
    {
        get;
        set
        {
            // The same shape as long as it can be: a new one would be drawn anew.
            if (value == field)
                return;
            field = value;
            _window = Shape.Box(Rect.Around(default, new(value + (2 * Seam), place.Size.Y)));
        }
    }

    protected override void Draw(Painter painter)
    {
        painter.Tint = Color;
        painter.Within(_window, painter => painter.Draw(place, Rect.Around(default, place.Size)));
    }
}
