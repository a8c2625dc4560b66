namespace Tovana.VaskLab;

/// <summary>Things to drag, each of which has one place of its own. One is carried at a time, and one that is right stays.</summary>
public sealed class VaskDragDropPairSystem : IDisposable
{
    /// <summary>What is carried is in front of all others.</summary>
    private const int HeldOrder = 20;

    private readonly List<DragObject> _armed = [];
    private VaskDragDropPairAnswerCheckerBase _pairAnswerChecker = null!;
    private int _left;

    /// <summary>Told of each release, right or wrong. A wrong thing stays where it is, unless this brings it back.</summary>
    public Action<VaskDragDropPairEndEvent>? onDragEndEvent;

    /// <summary>Told once, after the last thing.</summary>
    public Action? onAllDragComplete;

    /// <summary>Lets these be dragged, in place of those before. Each thing belongs to the place with the same number.</summary>
    public void Init(IReadOnlyList<Node> dragObjects, IReadOnlyList<Node> dropTargets, VaskDragDropPairAnswerCheckerBase pairAnswerChecker)
    {
        Dispose();
        (_pairAnswerChecker, _left) = (pairAnswerChecker, dragObjects.Count);
        foreach (var (i, thing) in dragObjects.Index())
            AddEvent(new(thing, dropTargets[i]));
    }

    /// <summary>Nothing can be dragged any more.</summary>
    public void Dispose()
    {
        foreach (var drag in _armed)
            drag.Destroy();
        _armed.Clear();
    }

    private void AddEvent(VaskDragDropPairItem item)
    {
        var (start, look) = (item.DragObject.Position, item.DragObject.Get<Renderer>());
        var order = look?.SortingOrder ?? 0;
        var drag = item.DragObject.Add<DragObject>();
        _armed.Add(drag);
        drag.BeginDragPredicate += (_, _) => !_armed.Any(static other => other.IsDragging);
        drag.OnBeginDragEvent += (_, _) => Raise(HeldOrder);
        drag.OnEndDragEvent += (_, _) =>
        {
            Raise(order);
            // It fell out of the hand when all was over.
            if (!_armed.Contains(drag))
                return;
            var isRight = _pairAnswerChecker.IsCollide(item);
            if (isRight)
            {
                _armed.Remove(drag);
                drag.Destroy();
                _left--;
            }
            onDragEndEvent?.Invoke(new(start, item, isRight));
            if (isRight && _left == 0)
                onAllDragComplete?.Invoke();
        };

        void Raise(int to)
        {
            if (look.Alive())
                look.SortingOrder = to;
        }
    }
}
