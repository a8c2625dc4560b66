namespace Tovana.Modules.UIViewSystem;

/// <summary>Shows one view at a time. The one before stays until the next one stands.</summary>
public class SingleUINavigation : Component
{
    private readonly Dictionary<string, UIView> _views = [];

    /// <summary>The view that was asked for last.</summary>
    public UIView? CurrentUIView { get; private set; }

    public IReadOnlyCollection<UIView> Views => _views.Values;

    /// <summary>Takes a view in; the first one of a name counts.</summary>
    public bool RegisterUIView(UIView view) => _views.TryAdd(view.Identifier, view);

    public UIView? GetUIView(string key) => _views.GetValueOrDefault(key);

    /// <summary>Shows a view in the place of the one before; an unknown name leaves none. When it can't be shown, the one before stays.</summary>
    public async Task ShowAsync(string key)
    {
        var previous = CurrentUIView;
        var next = CurrentUIView = GetUIView(key);
        try
        {
            if (next is not null)
                await next.ShowAsync();
        }
        catch when (CurrentUIView == next)
        {
            CurrentUIView = previous;
            throw;
        }
        // Meanwhile another one may have been asked for, even the same as before.
        if (previous.Alive() && previous != CurrentUIView)
            previous.Hide();
    }
}
