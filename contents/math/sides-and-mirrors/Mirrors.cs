namespace Tovana.Contents.Math.SidesAndMirrors;

/// <summary>
/// One flat mirror, or two that meet in a corner, at the origin of the node. They show what lies before them, as often as the angle between them
/// allows. What shall be seen in them has to <see cref="Face"/> them.
/// </summary>
public sealed class Mirrors : Renderer
{
    /// <summary>What faces mirrors lies there, so that they don't see each other, or themselves.</summary>
    private const string Layer = "TransparentFX";

    private const float Flat = 180;

    /// <summary>So far pictures reach over the line where they meet: else it would shine through.</summary>
    private const float Overlap = 0.3f;

    /// <summary>Kept until the angle changes: new shapes count as a change, and the screen would be drawn anew for ever.</summary>
    private (Shape Part, Matrix3x2 Place)[]? _pictures;
    private BitmapSurface? _surface;
    private Sprite? _seen;

    /// <summary>What lies before the mirrors, seen from here.</summary>
    public Rect Real { get; set; }

    /// <summary>Beyond this outline nothing is shown.</summary>
    public Shape Glass { get; set; } = Shape.Circle(1);

    /// <summary>The direction from here to what lies before the mirrors, in degrees.</summary>
    public float Heading { get; set; }

    /// <summary>The angle between both mirrors. Those that stand in one line are one flat mirror.</summary>
    public float Angle
    {
        get;
        set
        {
            if (field != value)
                (field, _pictures) = (value, null);
        }
    } = Flat;

    public override Rect LocalBounds => Glass.Bounds;

    /// <summary>Lets the mirrors show a thing and all below it.</summary>
    public static void Face(Node thing) => thing.ExSetLayerInChildren(Layer);

    protected override void OnCreate()
    {
        _surface = new((int)Real.Width, (int)Real.Height);
        _seen = new(_surface.Texture);
        new Node("eye", Node) { LocalPosition = new(Real.Center, 0) }.Add<Camera>(camera =>
            (camera.Size, camera.Background, camera.Layers, camera.Target) = (Real.Height / 2, Color.Clear, Layers.Mask(Layers.Find(Layer)), _surface));
    }

    protected override void OnDestroy() => _surface?.Dispose();

    protected override void Draw(Painter painter)
    {
        if (_seen is not { } seen || Color.A <= 0)
            return;
        painter.Tint = Color;
        _pictures ??= [.. Reflect()];
        painter.Within(Glass, p =>
        {
            foreach (var (part, place) in _pictures)
                p.Within(part, p => p.At(place, p => p.Draw(seen, Real)));
        });
    }

    /// <summary>To both sides one picture follows the other, until they meet behind the mirrors. Every second one is turned over.</summary>
    private IEnumerable<(Shape Part, Matrix3x2 Place)> Reflect()
    {
        var radius = Glass.Bounds.Size.Length();
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(2 * Heading));
        var over = new Matrix3x2(cos, sin, sin, -cos, 0, 0);
        for (var i = 1; (i - 0.5f) * Angle < Flat; i++)
            foreach (var side in new[] { 1, -1 })
            {
                var (from, to) = ((i - 0.5f) * Angle, MathF.Min((i + 0.5f) * Angle, Flat) + Overlap);
                var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(side * i * Angle));
                yield return (Shape.Pie(Vector2.Zero, radius, Heading + (side > 0 ? from : -to), to - from), i % 2 == 0 ? turn : over * turn);
            }
    }
}
