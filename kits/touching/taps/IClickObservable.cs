namespace Tovana.Modules.Common.Selk;

/// <summary>Tells of accepted taps, and asks others whether a tap counts.</summary>
public interface IClickObservable
{
    Observable<PointerEvent> ClickObservable { get; }

    void AddClickPredicate(Func<PointerEvent, ClickableObject, bool> predicate);

    void RemoveClickPredicate(Func<PointerEvent, ClickableObject, bool> predicate);
}
