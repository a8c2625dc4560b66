namespace VaskGameObjectExt;

/// <summary>What a pointer does to a thing, as streams that end with it. For a thing that is gone they end at once.</summary>
public static class PointObservable
{
    public static Observable<PointerEvent> OnPointerClickAsObservable(this Node? go) => Hear<PointerClickTrigger>(go);

    public static Observable<PointerEvent> OnPointerDownAsObservable(this Node? go) => Hear<PointerDownTrigger>(go);

    public static Observable<PointerEvent> OnPointerUpAsObservable(this Node? go) => Hear<PointerUpTrigger>(go);

    public static Observable<PointerEvent> OnBeginDragAsObservable(this Node? go) => Hear<BeginDragTrigger>(go);

    public static Observable<PointerEvent> OnDragAsObservable(this Node? go) => Hear<DragTrigger>(go);

    public static Observable<PointerEvent> OnEndDragAsObservable(this Node? go) => Hear<EndDragTrigger>(go);

    public static Observable<PointerEvent> OnPointerEnterAsObservable(this Node? go) => Hear<PointerEnterTrigger>(go);

    public static Observable<PointerEvent> OnPointerExitAsObservable(this Node? go) => Hear<PointerExitTrigger>(go);

    /// <summary>Something was let go on it.</summary>
    public static Observable<PointerEvent> OnDropAsObservable(this Node? go) => Hear<DropTrigger>(go);

    private static Observable<PointerEvent> Hear<T>(Node? go) where T : PointerTrigger, new() =>
        go.Alive() ? go.GetOrAdd<T>().Events : Observable.Empty<PointerEvent>();
}
