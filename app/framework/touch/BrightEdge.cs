using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>An edge around something, as long as the child can take or touch it.</summary>
public sealed class BrightEdge : Component
{
    /// <summary>How wide it is.</summary>
    public const float Width = 9;

    private SpriteRenderer _edge = null!;
    private bool _isSeenInHand;

    /// <summary>Whether it is seen whenever it's the child's turn: where the child touches what lies on the thing, and not the thing itself.</summary>
    public bool IsForParts { get; set; }

    private bool IsTouchable =>
        (Node.Get<LoosePiece>() is { Enabled: true, Place: null } piece && (_isSeenInHand || !piece.IsDragging)) || Node.Get<ClickableObject>()?.IsOpenFor(PointerTargetKind.Tap) == true || IsForParts;

    /// <param name="thing">What is taken or touched.</param>
    /// <param name="isSeenInHand">Whether it keeps the edge while it is carried.</param>
    /// <param name="look">Gets the edge, if not its first picture.</param>
    /// <param name="shape">What the edge goes around, where light comes through the picture itself.</param>
    public static BrightEdge Add(Node thing, bool isSeenInHand = true, SpriteRenderer? look = null, Picture? shape = null)
    {
        look ??= thing.Find<SpriteRenderer>()!;
        var sprite = look.Sprite!;
        return Add(thing, new Node("edge", look.Node).Add<SpriteRenderer>(edge =>
        {
            edge.Sprite = new Sprite((shape ?? sprite.Picture!).Outline(Color.White, Width * sprite.PixelsPerUnit)) { PixelsPerUnit = sprite.PixelsPerUnit };
            (edge.SortingLayer, edge.SortingOrder) = (look.SortingLayer, look.SortingOrder - 1);
        }), isSeenInHand);
    }

    /// <summary>The same with an edge that is drawn already.</summary>
    public static BrightEdge Add(Node thing, SpriteRenderer edge, bool isSeenInHand = true)
    {
        edge.Enabled = false;
        return thing.Add<BrightEdge>(own => (own._edge, own._isSeenInHand) = (edge, isSeenInHand));
    }

    protected override void OnUpdate() => _edge.Enabled = Interact.Above(Node) is { CanInteract: true } && IsTouchable;
}
