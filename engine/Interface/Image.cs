namespace Tovana.Engine;

/// <summary>Shows a sprite on a canvas; without one, a plain area of its colour.</summary>
public sealed class Image : Graphic
{
    public Sprite? Sprite { get; set; }
    public SpriteMode Mode { get; set; }

    /// <summary>Keeps the sprite's own shape within the rectangle.</summary>
    public bool KeepsShape { get; set; }

    /// <summary>How much of it shows, from 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>From where it fills.</summary>
    public FillFrom FillFrom { get; set; }

    /// <summary>The radius of the corners of a plain area.</summary>
    public float CornerRadius { get; set; }

    /// <summary>Whether a plain area throws a soft shadow.</summary>
    public bool HasShadow { get; set; }

    public override Vector2 NaturalSize => Sprite?.Size ?? base.NaturalSize;

    protected internal override void Draw(Painter painter, Rect area)
    {
        if (FillAmount <= 0)
            return;
        if (FillAmount < 1)
            painter.Within(Part(area), _ => DrawWhole(painter, area));
        else
            DrawWhole(painter, area);
    }

    private void DrawWhole(Painter painter, Rect area)
    {
        if (Sprite is not { } sprite)
        {
            if (HasShadow)
                painter.ShadeBox(area, CornerRadius);
            painter.FillBox(area, CornerRadius);
            return;
        }
        if (KeepsShape)
        {
            var scale = MathF.Min(area.Width / sprite.Size.X, area.Height / sprite.Size.Y);
            area = Engine.Rect.Around(area.Center, sprite.Size * scale);
        }
        painter.Draw(sprite, area, Mode);
    }

    private Shape Part(Rect area) => FillFrom switch
    {
        FillFrom.Left => Shape.Box(area with { Width = area.Width * FillAmount }),
        FillFrom.Right => Shape.Box(Engine.Rect.FromEdges(area.Right - (area.Width * FillAmount), area.Bottom, area.Right, area.Top)),
        FillFrom.Bottom => Shape.Box(area with { Height = area.Height * FillAmount }),
        FillFrom.Top => Shape.Box(Engine.Rect.FromEdges(area.Left, area.Top - (area.Height * FillAmount), area.Right, area.Top)),
        _ => Shape.Pie(area.Center, area.Size.Length(), 90, -360 * FillAmount),
    };
}
