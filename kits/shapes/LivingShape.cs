namespace Tovana.Modules.Shapes;

/// <summary>
/// A shape friend in a scene. Its node is the origin of its outline, so that all places on it are those of the outline. It begins without arms
/// and legs, lying or standing on its lowest side.
/// </summary>
public sealed class LivingShape : Component
{
    public ShapeFriend Friend { get; private set; } = null!;

    public SkeletonRenderer Figure { get; private set; } = null!;

    public float Size { get; private set; }

    /// <summary>What is seen of it, from its node.</summary>
    public Rect Area => Friend.Outline.Transform(Matrix3x2.CreateScale(Size)).Bounds;

    /// <summary>So much it rises when its legs come out.</summary>
    public float Rise => ShapeFriend.LegHeight * Size;

    public static LivingShape Add(Node parent, ShapeFriend friend, Vector2 at, float size = 1, int order = 0)
    {
        var node = new Node(friend.Name, parent) { LocalPosition = new(at, 0) };
        var figure = node.Figure(friend.Make(), friend.Middle * -size, size, order);
        ShapeFriend.ShowLimbs(figure, false, 0);
        return node.Add<LivingShape>(shape => (shape.Friend, shape.Figure, shape.Size) = (friend, figure, size));
    }

    /// <summary>Arms and legs come out, and it stands up.</summary>
    public void StandUp(float seconds = 0.4f)
    {
        ShapeFriend.ShowLimbs(Figure, true, seconds);
        Node.MoveBy(new(0, Rise), seconds);
    }

    /// <summary>Arms and legs go, and it sinks to the ground.</summary>
    public void SitDown(float seconds = 0.4f)
    {
        ShapeFriend.ShowLimbs(Figure, false, seconds);
        Node.MoveBy(new(0, -Rise), seconds);
    }

    /// <summary>A bright edge around it, as long as it can be taken or touched.</summary>
    public BrightEdge AddBrightEdge() => BrightEdge.Add(Node, AddEdge("edge", -1, (Color.White, 2 * BrightEdge.Width)));

    /// <summary>Draws lines along its outline, as wide as they are seen in the scene.</summary>
    internal SpriteRenderer AddEdge(string name, int order, params (Color Color, float Width)[] lines)
    {
        var outline = Friend.Outline;
        var (area, widest) = (outline.Bounds, lines.Max(static line => line.Width) / Size);
        var reach = widest + (2 * MathF.Max(MathF.Max(area.Right, -area.Left), MathF.Max(area.Top, -area.Bottom)));
        var picture = Picture.Draw($"{name} of {Friend.Name} {area} {widest}", reach, reach, p =>
        {
            foreach (var (color, width) in lines)
                p.Stroke(outline, color, width / Size);
        });
        return Figure.Bone(ShapeFriend.Bone).Picture(picture, default, order: Figure.SortingOrder + order);
    }

    /// <summary>Lets the whole shape be touched, carried, or take something.</summary>
    public void Touchable(float margin = 0) => Node.Area(Area.Size + new Vector2(2 * margin), Area.Center);

    /// <summary>Lets only the shape itself be touched, and not what is beside a slanted side.</summary>
    public void TouchableFace() => Node.Add<PolygonCollider>(face => (face.Points, face.IsTrigger) = ([.. Friend.Corners.Select(corner => corner * Size)], true));
}
