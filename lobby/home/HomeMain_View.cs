namespace Tovana.Lobby.HomeMain.Views;

/// <summary>
/// A view of the home screen. It is built when it is first shown: its parts in <see cref="Build"/>, their places for the shape of the
/// screen in <see cref="Arrange"/>, and what they show in <see cref="Fill"/>, each time anew.
/// </summary>
public abstract class HomeMain_View : UIView
{
    private const float AppearSeconds = 0.2f;

    private CanvasGroup _group = null!;
    private float _arrangedFor;

    public abstract HomeViewType viewType { get; }

    public override string Identifier => $"{viewType}";

    protected HomeMainViewManager Manager => field ??= Node.FindAbove<HomeMainViewManager>()!;

    protected static GameDataManager Data => GameDataManager.Instance;

    /// <summary>Closes what lies over the view, if anything does; otherwise the child leaves the view.</summary>
    public virtual bool GoBack() => false;

    /// <summary>Gives back what is only kept to be quick.</summary>
    public virtual void UnloadCachingData() { }

    /// <summary>Builds the parts, once.</summary>
    protected virtual void Build() { }

    /// <summary>Puts the parts where the shape of the screen wants them: after they were built, and whenever the window gets another shape.</summary>
    protected virtual void Arrange() { }

    /// <summary>Shows on the parts what holds now. The view before stays until this has ended.</summary>
    protected virtual Task Fill() => Task.CompletedTask;

    protected sealed override async Task SetUp()
    {
        (_group.Alpha, _group.BlocksPointers) = (0, false);
        await Fill();
        Follow();
    }

    protected sealed override void Appear()
    {
        Node.SiblingIndex = -1;
        _group.BlocksPointers = true;
        _group.FadeTo(1, AppearSeconds);
    }

    protected sealed override void OnCreate()
    {
        _group = Node.GetOrAdd<CanvasGroup>();
        Build();
        Follow();
        Rect.Resized += Follow;
    }

    protected override void OnEnable() => Follow();

    private void Follow()
    {
        if (_group is null || _arrangedFor == Manager.CanvasWidth)
            return;
        _arrangedFor = Manager.CanvasWidth;
        Arrange();
    }
}
