namespace Tovana.Modules.UIViewSystem;

/// <summary>A page of an interface, one of several that take turns.</summary>
public abstract class UIView : Component, IUiPart, IDisposable
{
    protected readonly ObservableValue<EViewState> viewStateReactiveProperty = new(EViewState.Hidden);
    private Task _showing = Task.CompletedTask;
    private bool _isWanted;

    /// <summary>The name under which a navigation finds it.</summary>
    public abstract string Identifier { get; }

    /// <summary>Tells the state now, and then each other one.</summary>
    public ReadOnlyReactiveProperty<EViewState> ViewStateReactiveProperty => viewStateReactiveProperty;

    public UiRect Rect => Node.Rect!;

    /// <summary>One that is on show stays as it is, unless it says otherwise.</summary>
    public virtual bool CanShow() => viewStateReactiveProperty.Value == EViewState.Hidden;

    /// <summary>Shows the view. It ends when the view stands; when it can't be shown, it is hidden again and this fails.</summary>
    public Task ShowAsync()
    {
        if (!CanShow())
            return _showing;
        // Whoever comes back while the view is still being set up gets what is on its way.
        _isWanted = Node.IsSwitchedOn = true;
        if (_showing.IsCompleted)
            _showing = Run();
        return _showing;
    }

    public void Hide()
    {
        _isWanted = Node.IsSwitchedOn = false;
        viewStateReactiveProperty.Value = EViewState.Hidden;
    }

    public virtual void Dispose()
    {
        viewStateReactiveProperty.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Brings in what the view shows, while it is out of sight.</summary>
    protected virtual Task SetUp() => Task.CompletedTask;

    /// <summary>Lets the view be seen.</summary>
    protected virtual void Appear() { }

    private async Task Run()
    {
        try
        {
            await SetUp();
        }
        catch when (IsAlive)
        {
            Hide();
            throw;
        }
        // Whoever asked for another view meanwhile doesn't want this one any more.
        if (!_isWanted || !IsAlive)
            return;
        Appear();
        viewStateReactiveProperty.Value = EViewState.Shown;
    }
}
