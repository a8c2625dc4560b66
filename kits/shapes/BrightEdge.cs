namespace Tovana.Modules.Shapes;

/// <summary>An edge around something, as long as the child can take or touch it.</summary>
public sealed class BrightEdge : Component
{
    private const float Width = 9;

    private SpriteRenderer _edge = null!;
    private bool _isSeenInHand;

    private bool IsTouchable => (Node.Get<LoosePiece>() is { Enabled: true, Place: null } piece && (_isSeenInHand || !piece.IsDragging)) || Node.Get<ClickableObject>() is not null || Node.Get<ShapeLights>() is not null;

    /// <param name="thing">What is taken or touched.</param>
    /// <param name="isSeenInHand">Whether it keeps the edge while it is carried.</param>
    /// <param name="look">Gets the edge, if not its first picture.</param>
    /// <param name="shape">What the edge goes around, where light comes through the picture itself.</param>
    public static void Add(Node thing, bool isSeenInHand = true, SpriteRenderer? look = null, Picture? shape = null)
    {
        look ??= thing.Find<SpriteRenderer>()!;
        var sprite = look.Sprite!;
        var edge = new Node("edge", look.Node).Add<SpriteRenderer>(edge =>
        {
            edge.Sprite = new Sprite((shape ?? sprite.Picture!).Outline(Color.White, Width * sprite.PixelsPerUnit)) { PixelsPerUnit = sprite.PixelsPerUnit };
            (edge.SortingLayer, edge.SortingOrder, edge.Enabled) = (look.SortingLayer, look.SortingOrder - 1, false);
        });
        thing.Add<BrightEdge>(own => (own._edge, own._isSeenInHand) = (edge, isSeenInHand));
    }

    /// <summary>The same around a shape that lives.</summary>
    public static BrightEdge Add(LivingShape shape)
    {
        var edge = shape.AddEdge("edge", -1, (Color.White, 2 * Width));
        edge.Enabled = false;
        return shape.Node.Add<BrightEdge>(own => (own._edge, own._isSeenInHand) = (edge, true));
    }

    protected override void OnUpdate() => _edge.Enabled = Interact.Above(Node) is { CanInteract: true } && IsTouchable;
}
