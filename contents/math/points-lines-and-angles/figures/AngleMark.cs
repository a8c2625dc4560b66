namespace Tovana.Contents.Math.PointsLinesAndAngles;

/// <summary>An angle at its node: one ray, then another one from the same point, and then what lies between them.</summary>
public sealed class AngleMark : Renderer
{
    private const float Width = 15, Head = 26, ArcWidth = 8, ArcAt = 0.5f;

    private static readonly Color s_ray = Color.Rgb(0x6A3FC9), s_between = Color.Rgb(0xFFD23F, 0.8f);
    private static readonly Shape s_bar = Shape.Box(new(0, -0.5f, 1, 1), 0), s_dot = Shape.Circle(1), s_head = Shape.Rounded(4, new(1.2f * Head, 0), new(-0.4f * Head, Head), new(-0.4f * Head, -Head));

    /// <summary>Kept until something changes.</summary>
    private (Shape Shape, (float, float, float, float) Of)? _between, _arc;

    public AngleMark() => SortingLayer = SortingLayers.Object;

    /// <summary>Where the two rays go, in degrees against the clock from the node's right.</summary>
    public float From { get; set; }

    public float To { get; set; }

    /// <summary>How far the rays are seen.</summary>
    public float Length { get; set; } = 240;

    /// <summary>How much is seen of the first ray, of the second one, and of what lies between them.</summary>
    public float First { get; set; }

    public float Second { get; set; }

    public float Between { get; set; }

    /// <summary>How much is seen of the arc that leads from the first ray to the second one.</summary>
    public float Arc { get; set; }

    /// <summary>Whether the rays go on: one sees it by their heads.</summary>
    public bool HasHeads { get; set; } = true;

    public override Rect LocalBounds => Rect.Around(Vector2.Zero, new(2 * (Length + (2 * Head))));

    /// <summary>The direction halfway between the rays.</summary>
    public Vector2 Middle => Angles.Towards((From + To) / 2);

    public ValueTween<float> DrawFirst(float seconds) => Tween.Value(() => First, share => First = share, 1, seconds).On(this);

    public ValueTween<float> DrawSecond(float seconds) => Tween.Value(() => Second, share => Second = share, 1, seconds).On(this);

    public ValueTween<float> Fill(float seconds) => Tween.Value(() => Between, share => Between = share, 1, seconds).On(this);

    public ValueTween<float> DrawArc(float seconds) => Tween.Value(() => Arc, share => Arc = share, 1, seconds).On(this);

    protected override void Draw(Painter painter)
    {
        painter.Tint = Color;
        if (Between > 0)
            painter.Fill(Find(ref _between, Between, static (radius, from, sweep) => Shape.Pie(Vector2.Zero, radius, from, sweep)), s_between);
        if (Arc > 0)
            painter.Stroke(Find(ref _arc, Arc, static (radius, from, sweep) => Shape.Draw(o => o.Arc(Rect.Around(Vector2.Zero, new(2 * radius)), from, sweep))), s_ray, ArcWidth);
        Ray(painter, From, First);
        Ray(painter, To, Second);
        if (First > 0)
            painter.At(Matrix3x2.CreateScale(Width * 1.2f), static p => p.Fill(s_dot, s_ray));
    }

    private static Matrix3x2 Turned(float degrees) => Matrix3x2.CreateRotation(float.DegreesToRadians(degrees));

    private void Ray(Painter painter, float degrees, float share)
    {
        if (share <= 0)
            return;
        painter.At(Matrix3x2.CreateScale(Length * share, Width) * Turned(degrees), static p => p.Fill(s_bar, s_ray));
        if (HasHeads)
            painter.At(Matrix3x2.CreateTranslation(Length * share, 0) * Turned(degrees), static p => p.Fill(s_head, s_ray));
    }

    private Shape Find(ref (Shape Shape, (float, float, float, float) Of)? kept, float share, Func<float, float, float, Shape> make)
    {
        var now = (From, To, Length, share);
        if (kept is not { } known || known.Of != now)
            kept = known = (make(Length * ArcAt, From, (To - From) * share), now);
        return known.Shape;
    }
}
