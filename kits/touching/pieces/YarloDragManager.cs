namespace Tovana.Modules.Common.Yarlo;

/// <summary>Makes things loose pieces, until it is disposed. One is carried at a time.</summary>
public sealed class YarloDragManager : IDisposable
{
    private readonly List<YarloDragListener> _list = [];

    public YarloDragListener AddListener(
        Node go,
        Action<YarloDragListener, PointerEvent>? onDragEnter = null,
        Action<YarloDragListener, PointerEvent>? onDragMove = null,
        Action<YarloDragListener, PointerEvent>? onDragEnd = null)
    {
        var listener = go.Add<YarloDragListener>();
        listener.BeginDragPredicate += (_, _) => !_list.Exists(static other => other.IsDragging);
        listener.OnBeginDragEvent += (pointer, _) => onDragEnter?.Invoke(listener, pointer);
        listener.OnDragEvent += (pointer, _) => onDragMove?.Invoke(listener, pointer);
        listener.OnEndDragEvent += (pointer, _) => onDragEnd?.Invoke(listener, pointer);
        _list.Add(listener);
        return listener;
    }

    public void Dispose()
    {
        foreach (var listener in _list.Where(static listener => listener.IsAlive))
            listener.Destroy();
        _list.Clear();
    }
}
