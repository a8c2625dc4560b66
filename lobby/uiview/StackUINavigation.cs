namespace Tovana.Modules.UIViewSystem;

/// <summary>Lays views on each other. Those below stay, and are there again when the one on top goes.</summary>
public sealed class StackUINavigation : UINavigation
{
    private readonly Stack<UIView> _shown = [];

    public override UIView? CurrentUIView => _shown.TryPeek(out var top) ? top : null;

    /// <summary>Lays a view on top of the others; an unknown name changes nothing.</summary>
    public override Task ShowAsync(string key)
    {
        if (GetUIView(key) is not { } view)
            return Task.CompletedTask;
        _shown.Push(view);
        view.Node.SiblingIndex = view.Node.Parent!.Children.Count - 1;
        return view.ShowAsync();
    }

    /// <summary>Takes away what lies on top.</summary>
    public void Hide()
    {
        if (_shown.TryPop(out var top) && top.Alive())
            top.Hide();
    }
}
