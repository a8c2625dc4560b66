namespace Tovana.Modules.Pouring;

/// <summary>A glass of this size, without or with marks.</summary>
public sealed record GlassLook(float Width, float Height)
{
    /// <summary>How high the liquid stands in a full glass, as a share of its inside.</summary>
    private const float Full = 0.88f;

    private const float Wall = 11, Floor = 22;

    /// <summary>How far the marks are from the right edge.</summary>
    internal const float MarksAside = 13;

    public GlassShape Shape { get; init; }

    /// <summary>What it holds when it is full.</summary>
    public float Holds { get; init; } = 1;

    /// <summary>How many marks there are up to the full glass; each has its number.</summary>
    public int Marks { get; init; }

    /// <summary>Into how many parts small marks divide each step.</summary>
    public int Parts { get; init; } = 1;

    public float NumberSize { get; init; } = 30;

    /// <summary>Where the numbers begin, seen from the middle: what lies at the left of that covers none of them.</summary>
    public float NumbersFrom => (Width / 2) - MarksAside - MarksWidth;

    internal float MarksWidth => NumberSize * 3.4f;

    /// <summary>Where the inside begins above the foot, and how high the liquid can stand.</summary>
    internal (float Bottom, float Room) Inside
    {
        get
        {
            return (Floor, (Height - Floor) * Full);
        }
    }

    /// <summary>The glass as seen from its middle, and what is hollow in it.</summary>
    internal (Shape Outside, Shape Inside) Outline()
    {
        var (half, top, bottom) = (Width / 2, Height / 2, -Height / 2);
        switch (Shape)
        {
            case GlassShape.Tapered:
                return (Engine.Shape.Rounded(14, new(-half, top), new(-half * 0.7f, bottom), new(half * 0.7f, bottom), new(half, top)),
                    Engine.Shape.Rounded(9, new(-half + Wall, top + 9), new((-half * 0.7f) + Wall, bottom + Floor), new((half * 0.7f) - Wall, bottom + Floor), new(half - Wall, top + 9)));
            case GlassShape.Round:
                return (Jar(half, top, bottom), Jar(half - Wall, top + 9, bottom + Floor));
            default:
                return (Craft.Box(0, 0, Width, Height, 16), Craft.Box(0, (Floor / 2) + 6, Width - (2 * Wall), Height - Floor + 12, 9));
        }

        static Shape Jar(float side, float top, float low) => Engine.Shape.Draw(o => o.Move(-side * 0.72f, top)
            .Curve(-side * 1.16f, top - ((top - low) * 0.25f), -side * 1.16f, low, -side * 0.5f, low).Line(side * 0.5f, low).Curve(side * 1.16f, low, side * 1.16f, top - ((top - low) * 0.25f), side * 0.72f, top).Close());
    }
}
