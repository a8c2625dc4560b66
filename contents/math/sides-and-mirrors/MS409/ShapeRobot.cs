namespace Tovana.Contents.Math.MS409;

/// <summary>A robot whose head, hat, body and feet are missing. Whole again, it wakes up. It stands on its node.</summary>
public sealed class ShapeRobot : Component
{
    private const float ArmSpan = 150, ShoulderHeight = 228, WaveSeconds = 0.35f, WakeSeconds = 1;

    /// <summary>All of it but its arms and feet: what lies before it on the table isn't there yet.</summary>
    private static readonly Rect s_body = new(-170, 120, 340, 500);

    private static readonly Polygon s_foot = new(new(-40, 42), new(40, 42), new(66, -42), new(-66, -42));

    /// <summary>What is missing, and where its middle is.</summary>
    internal static readonly (Polygon Shape, Vector2 At)[] Parts =
    [
        (new(new(0, 74), new(72, -50), new(-72, -50)), new(0, 534)),
        (Polygon.Regular(5, 106), new(0, 382)),
        (Polygon.Regular(6, 118), new(0, 194)),
        (s_foot, new(-78, 50)),
        (s_foot, new(78, 50)),
    ];

    private static readonly Color s_metal = Color.Rgb(0x9FB0C6);

    private Node[] _arms = [];
    private int _order;

    public DropPlace[] Places { get; private set; } = [];

    public static ShapeRobot Add(Node stage, Vector2 at, int order)
    {
        var robot = new Node("robot", stage) { LocalPosition = new(at, 0) }.Add<ShapeRobot>();
        robot._arms = [.. new[] { -1, 1 }.Select(side =>
        {
            var arm = new Node("arm", robot.Node) { LocalPosition = new(side * 86, ShoulderHeight, 0), LocalScale = new(side, 1, 1) };
            arm.Picture(s_arm, new(0, 0), order: order);
            return arm;
        })];
        robot.Node.Picture(s_neck, new(0, 292), order: order);
        robot.Places = [.. Parts.Select(part => Gap(robot.Node, part.Shape, part.At, order + 1))];
        robot._order = order;
        return robot;
    }

    /// <summary>Its eyes open, and it waves with both arms.</summary>
    public void WakeUp()
    {
        // It is the piece that the child has brought, come to life.
        var color = Places[1].Pieces[0].Node.Get<PolygonPiece>()!.color;
        Places[1].Node.ExFadeActive(false, WakeSeconds);
        var head = LivingShape.Add(Node, ShapeFriend.WithCorners("robot", color, Parts[1].Shape.Corners), Parts[1].At, order: _order + 60);
        head.Node.IsSwitchedOn = false;
        head.Node.ExFadeActive(true, WakeSeconds);
        head.Figure.State.PlayOnce("surprise");
        foreach (var arm in _arms)
            arm.TurnLocalTo(arm.LocalScale.X * 70, WaveSeconds).BackAndForth(8);
        Node.JumpTo(Node.Position, 40, 1.6f, hops: 3);
    }

    /// <summary>Whatever is dropped on the robot finds its own place there.</summary>
    private static DropPlace Gap(Node robot, Polygon shape, Vector2 at, int order)
    {
        var outline = shape.Outline();
        var (node, area) = (new Node("gap", robot) { LocalPosition = new(at, 0) }, outline.Bounds);
        node.Picture(Picture.Draw("gap", 2 * area.Width, 2 * area.Height, p =>
        {
            p.Fill(outline, Color.Rgb(0xE8EDF4));
            p.Stroke(outline, s_metal.Darker(0.15f), 6);
        }), default, 2 * area.Height, order);
        node.Area(s_body.Size, s_body.Center - at);
        return node.Add<DropPlace>(place => (place.TakesAlong, place.Takes) = (true, piece => piece.Node.Get<PolygonPiece>()!.shape == shape));
    }

    private static readonly Picture s_arm = Picture.Draw("robot arm", 2 * ArmSpan, 100, static p =>
    {
        p.Solid(Craft.Box(64, 0, 128, 30, 15), s_metal, 8);
        p.Solid(Shape.Circle(new(124, 0), 25), s_metal.Darker(0.12f), 8);
        p.Solid(Shape.Circle(24), s_metal.Darker(0.2f), 6);
    });

    private static readonly Picture s_neck = Picture.Draw("robot neck", 60, 90, static p =>
    {
        for (var y = -30; y <= 30; y += 20)
            p.Solid(Craft.Box(0, y, 54, 16, 8), s_metal, 5);
    });
}
