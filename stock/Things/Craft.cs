namespace Tovana.Stock;

/// <summary>The few strokes that make all drawn things look alike: rounded, light from above, a darker edge below.</summary>
public static class Craft
{
    private const float Shade = 0.16f;

    /// <summary>A thing with some thickness: its lower edge lies in the shade.</summary>
    public static void Solid(this Painter p, Shape shape, Color color, float thickness = 10)
    {
        p.Fill(shape, color);
        p.Fill(shape.Cut(shape.Move(0, thickness)), color.Darker(Shade));
    }

    /// <summary>A board or sheet with corners, a little rounded.</summary>
    public static void Board(this Painter p, Color color, float radius, params Vector2[] corners)
    {
        var shape = Shape.Polygon(corners);
        p.Fill(shape, color);
        p.Stroke(shape, color, radius * 2);
    }

    /// <summary>A soft shadow of something that lies flat or floats.</summary>
    public static void Lift(this Painter p, Shape shape, float height = 8) => p.Shadow(shape, Colors.Shadow, height * 2, 0, -height * 0.7f);

    /// <summary>A glint on something smooth.</summary>
    public static void Glint(this Painter p, Rect area, float strength = 0.35f) => p.Fill(Shape.Box(area, area.Height), Color.White.WithAlpha(strength));

    /// <summary>The colour in warm light; white light makes wood look pink.</summary>
    public static Color Sunny(this Color color, float share) => Color.Lerp(color, Color.Rgb(0xFFEBB8, color.A), share);

    /// <summary>A box around a point.</summary>
    public static Shape Box(float x, float y, float width, float height, float radius = 0) => Shape.Box(Rect.Around(new(x, y), new(width, height)), radius);

    public static Matrix3x2 Turned(float x, float y, float degrees, float scale = 1) =>
        Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(degrees * MathF.PI / 180) * Matrix3x2.CreateTranslation(x, y);
}
