using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>An edge around something, as long as the child can take or touch it.</summary>
public sealed class BrightEdge : Component
{
    /// <summary>How wide it is.</summary>
    public const float Width = 9;

    private static readonly PictureFilter s_aroundFigures = PictureFilter.Outline(Color.White, Width);

    private Action<bool> _show = null!;
    private Node _thing = null!;
    private bool _isSeenInHand;

    /// <summary>Whether it is seen whenever it's the child's turn: where the child touches what lies on the thing, and not the thing itself.</summary>
    public bool IsForParts { get; set; }

    private bool IsTouchable =>
        (_thing.Get<LoosePiece>() is { Enabled: true, Place: null } piece && (_isSeenInHand || !piece.IsDragging)) || _thing.Get<ClickableObject>()?.IsOpenFor(PointerTargetKind.Tap) == true || IsForParts;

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
        return Add(thing, thing, isOpen => edge.Enabled = isOpen, isSeenInHand);
    }

    /// <summary>The same around somebody who moves.</summary>
    /// <param name="thing">What is taken or touched, if not the figure itself: a group, say.</param>
    public static BrightEdge Add(SkeletonRenderer figure, Node? thing = null, bool isSeenInHand = true) =>
        Add(figure.Node, thing ?? figure.Node, isOpen => figure.Filter = isOpen ? s_aroundFigures : null, isSeenInHand);

    protected override void OnUpdate() => _show(Interact.Above(Node) is { CanInteract: true } && IsTouchable);

    private static BrightEdge Add(Node holder, Node thing, Action<bool> show, bool isSeenInHand) =>
        holder.Add<BrightEdge>(own => (own._thing, own._show, own._isSeenInHand) = (thing, show, isSeenInHand));
}
