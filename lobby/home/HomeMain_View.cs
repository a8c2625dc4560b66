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

    /// <summary>What scrolls in the view, if anything does. It stands again where the child left it.</summary>
    protected ScrollView? Scroll { get; set; }

    /// <summary>Closes what lies over the view, if anything does; otherwise the child leaves the view.</summary>
    public virtual bool GoBack() => false;

    /// <summary>Shows what holds now while the child looks at it: newer lists have come. It stays where it is.</summary>
    public async Task Refresh()
    {
        var place = Scroll?.Position;
        await Fill();
        if (place is { } before)
            Scroll!.Position = before;
    }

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
        Data.homeDataInfo.SetScrollNormalizedPosByHomeDataInfo(Scroll, viewType);
    }

    protected sealed override void Appear()
    {
        Node.SiblingIndex = -1;
        _group.BlocksPointers = true;
        _group.FadeTo(1, AppearSeconds);
    }

    /// <summary>Leads somewhere else, and remembers where the child was.</summary>
    protected void Leave(Action go)
    {
        if (Scroll is not null)
            Data.homeDataInfo.SetHomeMainScrollNormalizedPos(viewType, Scroll.Position.Y);
        go();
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
        // Also where the content gets no wider, its edges move.
        var width = Manager.Node.Rect!.Size.X;
        if (_group is null || _arrangedFor == width)
            return;
        _arrangedFor = width;
        Arrange();
    }
}
