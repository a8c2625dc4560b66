namespace Tovana.Modules.Common.Sequences;

/// <summary>Somebody who looks for an answer, or the picture of whoever is looked for. Whoever leads it to an answer has chosen that, and it goes back to where it stood.</summary>
public sealed class SeekingFriend : DragObject
{
    private const float HomeSeconds = 0.4f;
    private const int OverAnswers = ShareData.DefaultHandGuideSortingOrder - 9;

    private Renderer _look = null!;
    private Vector3 _home;
    private (string Layer, int Order) _place;
    private Tween? _way;

    public IReadOnlyList<Node> answers = [];

    private Interact? Gate => Interact.Above(Node);

    public override bool CanBeginDrag(PointerEvent pointer) => Gate is { CanInteractAndNotInteracting: true } && _way is not { IsActive: true } && base.CanBeginDrag(pointer);

    protected override void OnCreate() => _look = Node.Get<Renderer>()!;

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        (_home, _place) = (Node.LocalPosition, (_look.SortingLayer, _look.SortingOrder));
        (_look.SortingLayer, _look.SortingOrder) = (SortingLayers.Foreground, OverAnswers);
        Gate?.AddInteractionCount();
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Gate?.RemoveInteractionCount();
        var answer = AnswerAt(pointer.WorldPosition.AsVector2()) ?? AnswerAt(_look.Bounds.Center);
        _way = Node.MoveLocalTo(_home, HomeSeconds).OnComplete(() => (_look.SortingLayer, _look.SortingOrder) = _place);
        if (answer is null)
        {
            Gate?.Stray();
            return;
        }
        // It counts as touched, also where it could be carried.
        var touch = new PointerEvent { Position = pointer.Position, PressPosition = pointer.Position, PressCamera = pointer.PressCamera };
        foreach (var hearer in answer.Components.OfType<IPointerClick>().ToArray())
            hearer.OnPointerClick(touch);
    }

    private Node? AnswerAt(Vector2 point) => answers.FirstOrDefault(answer => answer.ExGetSeenArea()?.Contains(point) == true);
}
