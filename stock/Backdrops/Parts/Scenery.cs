namespace Tovana.Stock;

/// <summary>Paints a place in the light of its season and its time of day. What is far away fades into the sky.</summary>
internal sealed class Scenery(Painter painter, Light light, float distance = 0)
{
    /// <summary>The share of a picture below what it shows.</summary>
    private const float PictureMargin = 0.03f;

    /// <summary>From here on hills are only a view.</summary>
    private const float FarthestGround = 0.3f;

    public Light Light => light;

    /// <summary>Things that may be lifted leave no shadow on the ground.</summary>
    public bool HasShadows { get; init; } = true;

    /// <summary>Remembers what others ask the place for.</summary>
    public Landmarks? Landmarks { get; init; }

    /// <summary>The same for things at a distance: 0 is near, 1 is lost in the haze.</summary>
    public Scenery Away(float distance) => new(painter, light, distance) { Landmarks = Landmarks };

    /// <summary>The same for what is seen through a window.</summary>
    public Scenery Outside => new(painter, light with { IsInside = false });

    public Color Lit(Color color) => Color.Lerp(light.On(color), light.Sky[^1].WithAlpha(color.A), distance);

    public void Fill(Shape shape, Color color) => painter.Fill(shape, Lit(color));

    /// <summary>Fills a shape with colours that change evenly from its top down.</summary>
    public void Fill(Shape shape, Color top, Color bottom) =>
        painter.Fill(shape, Paint.Linear(new(0, shape.Bounds.Top), new(0, shape.Bounds.Bottom), Lit(top), Lit(bottom)));

    /// <summary>Says that one can stand on this, unless it lies far away.</summary>
    public Shape Ground(Shape land)
    {
        if (distance <= FarthestGround)
            Landmarks?.Grounds.Add(land);
        return land;
    }

    public void Box(float x, float y, float width, float height, float radius, Color color) => Fill(Shape.Box(new(x, y, width, height), radius), color);

    public void Oval(float x, float y, float width, float height, Color color) => Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, height))), color);

    public void Circle(float x, float y, float radius, Color color) => Fill(Shape.Circle(new(x, y), radius), color);

    public void Line(Color color, float width, params Vector2[] points) => Line(color, width, Shape.Draw(outline =>
    {
        outline.Move(points[0].X, points[0].Y);
        foreach (var point in points.AsSpan(1))
            outline.Line(point.X, point.Y);
    }));

    public void Line(Color color, float width, Shape shape) => painter.Stroke(shape, Lit(color), width);

    /// <summary>Fills a shape with light of its own.</summary>
    public void Glow(Shape shape, Paint color) => painter.Fill(shape, color);

    /// <summary>Glass behind which there is light at night.</summary>
    public void Pane(Shape shape, Color byDay)
    {
        if (light.IsDark)
            Glow(shape, Palette.Lamplight);
        else
            Fill(shape, byDay);
    }

    /// <summary>Light that fades away around something bright.</summary>
    public void Halo(float x, float y, float radius, Color color) =>
        painter.Fill(Shape.Circle(new(x, y), radius), Paint.Radial(new(x, y), radius, color, color.WithAlpha(color.A * 0.35f), color.WithAlpha(0)));

    /// <summary>The soft dark below something that stands here.</summary>
    public void Shadow(float x, float y, float width, float strength = 0.12f)
    {
        if (HasShadows)
            Oval(x, y, width, MathF.Min(width * 0.13f, 40), Color.Rgb(0x23304A, strength));
    }

    /// <summary>Draws a picture that stands on a point.</summary>
    public void Stand(Picture picture, float x, float y, float size)
    {
        painter.Tint = Lit(Color.White);
        painter.Draw(picture, new Rect(x - (size / 2), y - (size * PictureMargin), size, size));
        painter.Tint = Color.White;
    }

    public void At(float x, float y, float size, Action<Scenery> draw) => At(x, y, size, size, draw);

    public void At(float x, float y, float width, float height, Action<Scenery> draw) =>
        At(Matrix3x2.CreateScale(width, height) * Matrix3x2.CreateTranslation(x, y), draw);

    public void At(Matrix3x2 place, Action<Scenery> draw) => painter.At(place, _ => draw(this));

    public void Within(Shape shape, Action<Scenery> draw) => painter.Within(shape, _ => draw(this));
}
