/*
 * Paints a sprite or a plain box, whole or in part. For a part, Draw clips the painter to a
 * straight strip or a wedge set by FillAmount, and DrawWhole then paints at full size, so the
 * picture is cut off rather than squeezed. The wedge is kept between draws and built again only
 * when the area or the amount differs.
 */
namespace Tovana.Engine;

/// <summary>Shows a sprite on a canvas; without one, a plain area of its colour.</summary>
public sealed class Image : Graphic
{
    private (Rect Area, float Amount) _wedgeKey;
    private Shape? _wedge;

    public Sprite? Sprite
    {
        get;
        set
        {
            field = value;
            FollowContent();
        }
    }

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
        if (FillAmount >= 1)
        {
            DrawWhole(painter, area);
            return;
        }
        if (FillAmount <= 0)
            return;
        using var before = painter.Save();
        if (FillFrom == FillFrom.Clock)
            painter.Clip(Wedge(area).Path);
        else
        {
            painter.Tracer?.Surround(null, Part(area));
            painter.Canvas.ClipRect(Part(area).ToSkia(), antialias: true);
        }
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
            // The smaller ratio lets both sides fit: a 200 by 100 sprite in a 100 by 100 area gets
            // 0.5 and becomes 100 by 50, centred.
            var scale = MathF.Min(area.Width / sprite.Size.X, area.Height / sprite.Size.Y);
            area = Engine.Rect.Around(area.Center, sprite.Size * scale);
        }
        painter.Draw(sprite, area, Mode);
    }

    /// <summary>
    /// Draw handles FillFrom.Clock itself, so the last case here is the one that keeps the top
    /// edge. At 0.25, an area from 0 to 200 filled from the right shows 150 to 200.
    /// </summary>
    private Rect Part(Rect area) => FillFrom switch
    {
        FillFrom.Left => area with { Width = area.Width * FillAmount },
        FillFrom.Right => Engine.Rect.FromEdges(area.Right - (area.Width * FillAmount), area.Bottom, area.Right, area.Top),
        FillFrom.Bottom => area with { Height = area.Height * FillAmount },
        _ => Engine.Rect.FromEdges(area.Left, area.Top - (area.Height * FillAmount), area.Right, area.Top),
    };

    private Shape Wedge(Rect area)
    {
        // The area's diagonal is long enough for the wedge to reach the corners; an amount of 0.25
        // sweeps -90 degrees.
        if (_wedge is null || _wedgeKey != (area, FillAmount))
            (_wedge, _wedgeKey) = (Shape.Pie(area.Center, area.Size.Length(), 90, -360 * FillAmount), (area, FillAmount));
        return _wedge;
    }
}
