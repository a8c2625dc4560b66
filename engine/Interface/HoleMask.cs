namespace Tovana.Engine;

/// <summary>Covers its rectangle but for a round hole, through which one sees and touches what lies behind.</summary>
public sealed class HoleMask : Graphic
{
    public float Radius { get; set; } = 200;

    /// <summary>Where the hole is, in the node's own space.</summary>
    public Vector2 Center { get; set; }

    protected internal override bool Covers(Vector2 point) => base.Covers(point) && Vector2.Distance(point, Center) > Radius;

    protected internal override void Draw(Painter painter, Rect area)
    {
        if (Radius <= 0)
            painter.FillBox(area, 0);
        else
            painter.Fill(Shape.Box(area).Cut(Shape.Circle(Center, Radius)), Color.White);
    }
}
