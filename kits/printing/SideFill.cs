namespace Tovana.Modules.Printing;

/// <summary>A picture that appears from its left side on, as something is painted, printed or paved.</summary>
public sealed class SideFill : Component
{
    private static readonly Sprite s_unit = new(Tovana.Engine.Picture.Draw("mask", 1, 1, static p => p.Fill(Shape.Box(Rect.Around(default, Vector2.One)), Color.White)));

    private SpriteRenderer _look = null!;
    private Node _mask = null!;

    /// <summary>How much of it is there, from 0 to 1.</summary>
    public float Share
    {
        get;
        set
        {
            field = value;
            Node.IsSwitchedOn = value > 0;
            var size = _look.Size;
            (_mask.LocalScale, _mask.LocalPosition) = (new(size.X * value, size.Y, 1), new(size.X * (value - 1) / 2, 0, 0));
        }
    }

    /// <summary>Where it appears, in the world.</summary>
    public Rect Bounds => _look.Bounds;

    /// <summary>Nothing of it is there at first.</summary>
    public static SideFill Add(Node parent, Picture picture, Vector2 at, float? height = null, int order = 0)
    {
        var fill = new Node($"fill {picture.Name}", parent) { LocalPosition = new(at, 0) }.Add<SideFill>();
        (fill._look, fill._mask) = Cover(fill.Node, picture, height, order);
        fill.Share = 0;
        return fill;
    }

    /// <summary>A picture that shows only where its mask is, a square of one unit.</summary>
    internal static (SpriteRenderer Look, Node Mask) Cover(Node node, Picture picture, float? height, int order)
    {
        // The mask has a say only in here.
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        var mask = new Node("mask", node);
        mask.Add<SpriteMask>(static mask => mask.Sprite = s_unit);
        var look = node.Picture(picture, default, height);
        look.Masking = Masking.Inside;
        return (look, mask);
    }
}
