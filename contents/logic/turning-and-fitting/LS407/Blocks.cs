using Tovana.Contents.Logic.Joining;

namespace Tovana.Contents.Logic.LS407;

/// <summary>What two blocks can make.</summary>
internal static class Blocks
{
    private const float Size = 400;

    private static readonly Shape s_dome = Shape.Pie(new(0, 20), 110, 0, 180), s_square = Corners((-112, 20), (112, 20), (112, -160), (-112, -160));

    public static JoinedForm House { get; } = JoinedForm.Of("house", Corners((-160, 20), (0, 160), (160, 20)), s_square);

    public static JoinedForm IceCream { get; } = JoinedForm.Of("ice cream", s_dome, Corners((-96, 20), (96, 20), (0, -165)));

    public static JoinedForm Boat { get; } = JoinedForm.Of("boat", Corners((-24, 162), (-24, -36), (120, -36)), Corners((-165, -36), (165, -36), (104, -146), (-104, -146)));

    public static JoinedForm Fish { get; } = JoinedForm.Of("fish", Corners((-62, 0), (-165, 92), (-165, -92)), Shape.Ellipse(new(-86, -92, 246, 184)));

    public static JoinedForm Tree { get; } = JoinedForm.Of("tree", Corners((-132, -76), (0, 165), (132, -76)), Corners((-34, -76), (34, -76), (34, -160), (-34, -160)));

    public static JoinedForm Mushroom { get; } = JoinedForm.Of("mushroom", s_dome, Corners((-42, 20), (42, 20), (42, -130), (-42, -130)));

    public static JoinedForm Arrow { get; } = JoinedForm.Of("arrow", Corners((20, 140), (160, 0), (20, -140)), Corners((-160, 62), (20, 62), (20, -62), (-160, -62)));

    public static JoinedForm Diamond { get; } = JoinedForm.Of("diamond", Corners((-120, 0), (0, 165), (120, 0)), Corners((-120, 0), (120, 0), (0, -165)));

    /// <summary>A wooden block; its origin is that of the whole.</summary>
    public static Node Add(Node parent, Shape block, Color color) => parent.Picture(Picture.Draw($"block {block.Bounds} {color}", Size, Size, p =>
    {
        p.Lift(block);
        p.Solid(block, color, 12);
        p.Within(block, p => p.Stroke(block, color.Lighter(0.25f), 10));
    }), default, Size, order: 60).Node;

    private static Shape Corners(params (float X, float Y)[] corners) => Shape.Polygon([.. corners.Select(static corner => new Vector2(corner.X, corner.Y))]);
}
