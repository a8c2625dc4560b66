namespace Tovana.Contents.Logic.Patterns;

/// <summary>Somebody who looks for what belongs to it. Whoever leads it to a card has chosen that card, and it goes back to where it stood.</summary>
public sealed class SeekingFriend : DragObject
{
    private const float HomeSeconds = 0.4f;

    private SkeletonRenderer _look = null!;
    private Vector3 _home;
    private (string Layer, int Order) _place;
    private Tween? _way;

    public IReadOnlyList<Node> cards = [];

    private Interact? Gate => Interact.Above(Node);

    public override bool CanBeginDrag(PointerEvent pointer) => Gate is { CanInteractAndNotInteracting: true } && _way is not { IsActive: true } && base.CanBeginDrag(pointer);

    protected override void OnCreate() => _look = Node.Get<SkeletonRenderer>()!;

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        (_home, _place) = (Node.LocalPosition, (_look.SortingLayer, _look.SortingOrder));
        (_look.SortingLayer, _look.SortingOrder) = (SortingLayers.Foreground, PartnerTray.Order + 1);
        Gate?.AddInteractionCount();
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Gate?.RemoveInteractionCount();
        var card = CardAt(pointer.WorldPosition.AsVector2()) ?? CardAt(_look.Bounds.Center);
        _way = Node.MoveLocalTo(_home, HomeSeconds).OnComplete(() => (_look.SortingLayer, _look.SortingOrder) = _place);
        if (card?.Get<ClickableObject>() is { } touch)
            touch.OnPointerClick(pointer);
        else
            Gate?.Stray();
    }

    private Node? CardAt(Vector2 point) => cards.FirstOrDefault(card => card.ExGetSeenArea()?.Contains(point) == true);
}
