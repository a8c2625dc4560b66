namespace Tovana.Modules.Common.Selk;

/// <summary>The drags of a thing as streams, as long as it lives.</summary>
public abstract class DragStreams : DragEventObject, IDragEventObservable
{
    private readonly Subject<PointerEvent> _onBeginDragSubject = new(), _onDragSubject = new(), _onEndDragSubject = new();
    private bool _enableDrag = true, _dragLock;

    public Observable<PointerEvent> OnBeginDragSubject => _onBeginDragSubject;
    public Observable<PointerEvent> OnDragSubject => _onDragSubject;
    public Observable<PointerEvent> OnEndDragSubject => _onEndDragSubject;

    /// <summary>Where the child takes hold of it.</summary>
    protected BoxCollider? Grip
    {
        get;
        set
        {
            field = value;
            UpdateGrip();
        }
    }

    public void AddBeginDragPredicate(Func<PointerEvent, DragEventObject, bool> predicate) => BeginDragPredicate += predicate;

    public void RemoveBeginDragPredicate(Func<PointerEvent, DragEventObject, bool> predicate) => BeginDragPredicate -= predicate;

    public void AddDragPredicate(Func<PointerEvent, DragEventObject, bool> predicate) => DragPredicate += predicate;

    public void RemoveDragPredicate(Func<PointerEvent, DragEventObject, bool> predicate) => DragPredicate -= predicate;

    /// <summary>A lock also stops a drag that goes on.</summary>
    public override bool CanDrag(PointerEvent pointer) => (_enableDrag || !_dragLock) && base.CanDrag(pointer);

    public void SetDragLock(bool isLocked)
    {
        _dragLock = isLocked;
        SetEnableDrag(!isLocked);
    }

    public void SetEnableDrag(bool enable)
    {
        _enableDrag = enable;
        UpdateGrip();
    }

    protected override void OnCreate()
    {
        _onBeginDragSubject.AddTo(this);
        _onDragSubject.AddTo(this);
        _onEndDragSubject.AddTo(this);
        OnBeginDragEvent += (pointer, _) => _onBeginDragSubject.OnNext(pointer);
        OnDragEvent += (pointer, _) => _onDragSubject.OnNext(pointer);
        OnEndDragEvent += (pointer, _) => _onEndDragSubject.OnNext(pointer);
    }

    private void UpdateGrip()
    {
        if (Grip.Alive())
            Grip.Enabled = _enableDrag;
    }
}
