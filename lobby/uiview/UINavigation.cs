namespace Tovana.Modules.UIViewSystem;

/// <summary>Keeps views by their names, and tells what becomes of each.</summary>
public abstract class UINavigation : Component
{
    private readonly Dictionary<string, UIView> _views = [];
    private readonly Dictionary<string, IDisposable> _following = [];
    private readonly Subject<KeyViewStatePair> _viewStateChangeSubject = new();

    /// <summary>The view that was asked for last.</summary>
    public abstract UIView? CurrentUIView { get; }

    public IReadOnlyCollection<UIView> Views => _views.Values;

    /// <summary>The state of each view when it is taken in, and whenever it changes.</summary>
    public Observable<KeyViewStatePair> ViewStateChangeObservable => _viewStateChangeSubject;

    /// <summary>Takes a view in; the first one of a name counts.</summary>
    public bool RegisterUIView(UIView view)
    {
        if (!_views.TryAdd(view.Identifier, view))
            return false;
        _following[view.Identifier] = view.ViewStateReactiveProperty.Subscribe(state => _viewStateChangeSubject.OnNext(new(view.Identifier, state))).AddTo(this);
        return true;
    }

    /// <summary>Takes a view out: nobody finds it here any more, nor hears of it.</summary>
    public bool UnRegisterUIView(UIView view)
    {
        if (GetUIView(view.Identifier) != view)
            return false;
        _views.Remove(view.Identifier);
        _following.Remove(view.Identifier, out var following);
        following?.Dispose();
        return true;
    }

    public UIView? GetUIView(string key) => _views.GetValueOrDefault(key);

    public abstract Task ShowAsync(string key);

    protected override void OnDestroy() => _viewStateChangeSubject.Dispose();
}
