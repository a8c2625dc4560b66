namespace Tovana.Modules.UIViewSystem;

/// <summary>Shows one view at a time. The one before stays until the next one stands.</summary>
public class SingleUINavigation : UINavigation
{
    private UIView? _current;

    public override UIView? CurrentUIView => _current;

    /// <summary>Shows a view in the place of the one before; an unknown name leaves none. When it can't be shown, the one before stays.</summary>
    public override async Task ShowAsync(string key)
    {
        var previous = CurrentUIView;
        var next = _current = GetUIView(key);
        try
        {
            if (next is not null)
                await next.ShowAsync();
        }
        catch when (CurrentUIView == next)
        {
            _current = previous;
            throw;
        }
        // Meanwhile another one may have been asked for, even the same as before.
        if (previous.Alive() && previous != CurrentUIView)
            previous.Hide();
    }
}
