using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Puts figures and pictures into a scene, each in one line. They stand before the backdrop.</summary>
public static class ScenePieces
{
    /// <summary>What is smaller may be carried by somebody.</summary>
    private const float SmallestOnPosts = 480;

    /// <summary>A figure that idles where it stands. Its size is its own: the node's scale is 1.</summary>
    /// <param name="height">How tall it shall be, whoever it is.</param>
    /// <param name="looksLeft">All look to the right by themselves.</param>
    public static SkeletonRenderer Figure(this Node parent, SkeletonData figure, Vector2 at, float size = 1, int order = 0, float? height = null, bool looksLeft = false)
    {
        if (height is { } tall)
            size = tall / figure.Bounds.Height;
        var renderer = new Node(figure.Name, parent) { LocalPosition = new(at, 0) }.Add<SkeletonRenderer>();
        (renderer.Data, renderer.Size, renderer.SortingLayer, renderer.SortingOrder) = (figure, size, SortingLayers.Object, order);
        renderer.Skeleton.ScaleX = looksLeft ? -1 : 1;
        renderer.State.Set(0, "idle", loop: true);
        return renderer;
    }

    /// <summary>A picture of this height, or as it was drawn, held by its middle.</summary>
    public static SpriteRenderer Picture(this Node parent, Picture picture, Vector2 at, float? height = null, int order = 0) =>
        new Node(picture.Name, parent) { LocalPosition = new(at, 0) }.Add<SpriteRenderer>(renderer =>
        {
            renderer.Sprite = new Sprite(picture) { PixelsPerUnit = height is { } tall ? picture.Size.Y / tall : 1 };
            (renderer.SortingLayer, renderer.SortingOrder) = (SortingLayers.Object, order);
        });

    /// <summary>Lets a node be touched, or take what is dropped there, within a rectangle of this size. Its middle is seen from the node.</summary>
    public static BoxCollider Area(this Node node, Vector2 size, Vector2 middle = default) =>
        node.Add<BoxCollider>(area => (area.Size, area.Offset, area.IsTrigger) = (size, middle, true));

    /// <summary>A sum on a board, a plate or a sheet; the size is that of its digits. A large one stands on posts.</summary>
    public static Formula SumOn(this Node parent, Picture board, string sum, Vector2 at, float size, int order)
    {
        var carrier = parent.Picture(board, at, order: order);
        if (board.Size.X >= SmallestOnPosts)
            carrier.OnPosts();
        return carrier.Node.Add<Formula>().Write(sum, size, Colors.Ink, order + 1);
    }

    /// <summary>Words or a number, held by their middle.</summary>
    public static TextRenderer Words(this Node parent, string text, Vector2 at, float size, Color color, int order = 0) =>
        new Node(text, parent) { LocalPosition = new(at, 0) }.Add<TextRenderer>(renderer =>
        {
            (renderer.Text, renderer.SortingLayer, renderer.SortingOrder) = (text, SortingLayers.Object, order);
            renderer.Style = new TextStyle { Size = size, Color = color, Align = new(0.5f) };
        });
}
