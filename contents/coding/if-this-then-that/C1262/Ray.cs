namespace Tovana.Contents.Coding.C1262;

/// <summary>A small sun that listens, and speaks like a robot. Its rays grow with the child's voice, and with its own.</summary>
public sealed class Ray : Component
{
    private const float Radius = 128, Largest = 0.5f, Following = 10, TurnSpeed = 10, MoveSeconds = 0.8f;
    private const int Rays = 12;

    private static readonly ShapeFriend s_sun = new("small sun robot", Color.Rgb(0xFFC93C), Shape.Circle(Radius));

    private static readonly Picture s_rays = Picture.Draw("rays of a small sun", 420, 420, static p =>
    {
        for (var i = 0; i < Rays; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Rays);
            Vector2 ahead = new(cos, sin), aside = new(-sin, cos);
            p.Fill(Shape.Rounded(9, ahead * 205, (ahead * 118) + (aside * 33), (ahead * 118) - (aside * 33)), i % 2 == 0 ? Color.Rgb(0xFF9F43) : Color.Rgb(0xFFD765));
        }
    });

    private Node _rays = null!;
    private float _time;

    public SkeletonRenderer Figure { get; private set; } = null!;

    /// <summary>Whoever hears the child for it, while it listens.</summary>
    public SpokenChoice? Ear { get; set; }

    /// <summary>Whether the line that is heard now is its own.</summary>
    public bool IsQuiet { get; set; }

    public static Ray Add(Node parent, Vector2 at, int order)
    {
        var node = new Node("Ray", parent) { LocalPosition = new(at, 0) };
        var rays = node.Picture(s_rays, default, order: order).Node;
        var figure = node.Figure(s_sun.Make(), -s_sun.Middle, order: order + 1);
        ShapeFriend.ShowLimbs(figure, false, 0);
        return node.Add<Ray>(ray => (ray._rays, ray.Figure) = (rays, figure));
    }

    /// <summary>Makes room, or comes back.</summary>
    public void Go(Vector2 to, float size)
    {
        Node.MoveLocalTo(to, MoveSeconds);
        Node.ScaleTo(size, MoveSeconds);
    }

    protected override void OnUpdate()
    {
        _time += Game.Clock.Step;
        var own = !IsQuiet && SoundManager.Instance.IsPlayingNar ? 0.5f + (0.5f * MathF.Sin(_time * 19) * MathF.Sin(_time * 7)) : 0;
        var size = 1 + (Largest * MathF.Max(own, Ear.Alive() ? Ear.Loudness : 0));
        _rays.LocalScale = Vector3.Lerp(_rays.LocalScale, new(size, size, 1), 1 - MathF.Exp(-Following * Game.Clock.Step));
        _rays.LocalAngles = new(0, 0, _time * TurnSpeed);
    }
}
