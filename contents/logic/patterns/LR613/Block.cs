namespace Tovana.Contents.Logic.LR613;

/// <summary>A wooden block. Its middle is the middle of its picture.</summary>
internal sealed record Block(string Form, Shape Outline, Color Color)
{
    private const float Edge = 6;

    private static readonly Color s_hat = Color.Rgb(0x4A4260);

    public Picture Picture => Picture.Draw($"block {Form} {Color}", Size.X, Size.Y, p =>
    {
        p.Solid(Outline, Color, 12);
        p.Within(Outline, p => p.Fill(Outline.Transform(Matrix3x2.CreateScale(0.62f)).Move(0, 4), Color.Lighter(0.16f)));
    });

    private Vector2 Size
    {
        get
        {
            var area = Outline.Bounds;
            return new((2 * MathF.Max(-area.Left, area.Right)) + Edge, (2 * MathF.Max(MathF.Abs(area.Top), MathF.Abs(area.Bottom))) + Edge);
        }
    }

    public static Block Square(Color color, float size = 100) => new($"square {size}", Craft.Box(0, 0, size, size, 10), color);

    public static Block Ball(Color color, float radius = 50) => new($"ball {radius}", Shape.Circle(radius), color);

    /// <summary>A pointed roof over one square, or over two.</summary>
    public static Block Roof(Color color, float width = 100, float height = 100) =>
        new($"roof {width}", Shape.Rounded(8, new(0, height / 2), new(width / 2, -height / 2), new(-width / 2, -height / 2)), color);

    /// <summary>A round roof over two squares.</summary>
    public static Block Dome(Color color) => new("dome", Shape.Ellipse(Rect.Around(new(0, -74), new(298, 290))).Common(Craft.Box(0, 0, 300, 148)), color);

    public static Block Hat { get; } = new("hat", Craft.Box(0, 6, 62, 74, 8).Add(Craft.Box(0, -36, 108, 18, 8)), s_hat);

    /// <summary>A quarter of a circle, round towards this side.</summary>
    public static Block Quarter(Color color, int right, int up)
    {
        const float Side = 148;
        var corner = new Vector2(-right, -up) * (Side / 2);
        return new($"quarter {right} {up}", Shape.Circle(corner, Side).Common(Craft.Box(0, 0, Side, Side)), color);
    }

    /// <summary>A fin that spreads to this side.</summary>
    public static Block Fin(Color color, int right) =>
        new($"fin {right}", Shape.Polygon(new(-50 * right, 50), new(-6 * right, 50), new(50 * right, -50), new(-50 * right, -50)), color);
}
