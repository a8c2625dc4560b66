namespace Tovana.Contents.Exp.E0663;

/// <summary>A home of clay for a fish, in one of four shapes. It stands beside all stages, and takes along what the child sticks on it.</summary>
public sealed class ClayHome : Component
{
    public const float Width = 420, Height = 380;

    /// <summary>So far beside the wall a piece still sticks: a coral stands on the roof.</summary>
    private const float Reach = 36;

    private const float DoorRadius = 62, DoorY = -70;

    private static readonly Color s_clay = Color.Rgb(0xD98A5F);

    /// <summary>Their corners, seen from the middle: pentagon, rectangle, hexagon, half circle.</summary>
    private static readonly Vector2[][] s_shapes =
    [
        [new(-130, -180), new(130, -180), new(205, 50), new(0, 185), new(-205, 50)],
        [new(-200, -180), new(200, -180), new(200, 130), new(-200, 130)],
        [new(-110, -180), new(110, -180), new(205, 0), new(110, 180), new(-110, 180), new(-205, 0)],
        [new(-205, -180), new(205, -180), .. Enumerable.Range(0, 13).Select(static i => new Vector2(205 * MathF.Cos(i * MathF.PI / 12), -160 + (290 * MathF.Sin(i * MathF.PI / 12))))],
    ];

    private SpriteRenderer _look = null!;
    private MadeHome _made = null!;
    private int _shape;

    public static int Count => s_shapes.Length;

    /// <summary>What one of them looks like.</summary>
    public static Picture Look(int shape) => Draw(shape, s_clay);

    /// <summary>The same as a plan for the printer.</summary>
    public static Picture Plan(int shape) => Picture.Draw($"plan of home {shape}", Width, Height, p =>
    {
        var wall = Shape.Rounded(14, s_shapes[shape]);
        p.Fill(wall, Color.White.WithAlpha(0.45f));
        p.Stroke(wall, s_clay, 8);
        p.Stroke(Shape.Circle(new(0, DoorY), DoorRadius), s_clay, 8);
    });

    public static ClayHome Add(Node share, int order)
    {
        var node = new Node("home of clay", share, active: false);
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        return node.Add<ClayHome>(home => (home._look, home._made) = (node.Picture(Look(0), default), share.Add<MadeHome>()));
    }

    /// <summary>The child has chosen this shape.</summary>
    public void Take(int shape)
    {
        (_shape, _look.Sprite) = (shape, new Sprite(Look(shape)));
        Node.GetOrAdd<PolygonCollider>().Points = [.. s_shapes[shape].Select(static corner => corner + (Reach * new Vector2(MathF.Sign(corner.X), MathF.Sign(corner.Y))))];
        Node.Get<PolygonCollider>()!.IsTrigger = true;
    }

    /// <summary>The child has stuck these on, and says that the home is done.</summary>
    public void Finish(IReadOnlyList<Decoration> decorations, float size)
    {
        var pieces = decorations.Select(piece => (piece.Kind, Area: Rect.Around(piece.Node.LocalPosition.AsVector2(), piece.Kind.Size * (size / piece.Kind.Size.Y)))).ToArray();
        var margin = size + (2 * Reach);
        _made.Keep(Picture.Draw("home that the child has made", Width + margin, Height + margin, p =>
        {
            p.Draw(Look(_shape), Rect.Around(default, new(Width, Height)));
            foreach (var (kind, area) in pieces)
                p.Draw(kind, area);
        }));
    }

    private static Picture Draw(int shape, Color clay) => Picture.Draw($"home of clay {shape}", Width, Height, p =>
    {
        var wall = Shape.Rounded(14, s_shapes[shape]);
        p.Solid(wall, clay, 15);
        p.Within(wall, p =>
        {
            // It is printed layer by layer.
            for (var y = -150; y < 190; y += 34)
                p.Fill(Craft.Box(0, y, Width, 5), clay.Darker(0.1f));
        });
        p.Fill(Shape.Circle(new(0, DoorY), DoorRadius + 14), clay.Lighter(0.3f));
        p.Fill(Shape.Circle(new(0, DoorY), DoorRadius), Color.Rgb(0x5A3524));
    });
}
