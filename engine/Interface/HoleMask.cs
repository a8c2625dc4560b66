using SkiaSharp;

namespace Tovana.Engine;

/// <summary>Covers its rectangle but for a round hole, through which one sees and touches what lies behind.</summary>
public sealed class HoleMask : Graphic, IDisposable
{
    private readonly SKRoundRect _edge = new(), _hole = new();

    public float Radius { get; set; } = 200;

    /// <summary>Where the hole is, in the node's own space.</summary>
    public Vector2 Center { get; set; }

    public void Dispose()
    {
        _edge.Dispose();
        _hole.Dispose();
    }

    protected internal override bool Covers(Vector2 point) => base.Covers(point) && Vector2.Distance(point, Center) > Radius;

    protected internal override void Draw(Painter painter, Rect area)
    {
        if (Radius <= 0)
        {
            painter.FillBox(area, 0);
            return;
        }
        var hole = Engine.Rect.Around(Center, new Vector2(2 * Radius));
        _hole.SetRect(hole.ToSkia(), Radius, Radius);
        // The hole may reach beyond the rectangle.
        _edge.SetRect(area.Union(hole).ToSkia());
        painter.FillBetween(_edge, _hole, area);
    }
}
