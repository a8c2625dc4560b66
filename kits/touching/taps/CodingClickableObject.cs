namespace Tovana.Modules.Common.Selk;

/// <summary>A thing whose taps can be followed as a stream.</summary>
public class CodingClickableObject : ClickableObject, IClickObservable
{
    private readonly Subject<PointerEvent> _clickSubject = new();

    public virtual Observable<PointerEvent> ClickObservable => _clickSubject;

    public virtual void AddClickPredicate(Func<PointerEvent, ClickableObject, bool> predicate) => ClickPredicate += predicate;

    public virtual void RemoveClickPredicate(Func<PointerEvent, ClickableObject, bool> predicate) => ClickPredicate -= predicate;

    protected override void OnCreate()
    {
        _clickSubject.AddTo(this);
        OnClick += (pointer, _) => _clickSubject.OnNext(pointer);
    }
}
