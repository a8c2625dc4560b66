using Tovana.Common.Script.Global.Hoxen;
using Tovana.Lobby.HomeMain.Views.OverAllView;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The first page: who plays, today's lectures, and series that somebody has picked for each age.</summary>
public sealed class HomeMainView : HomeMain_View
{
    /// <summary>Between its parts just so much is free that the second series looks in from below.</summary>
    private const float Edge = 38, Gap = 28;

    private readonly List<HomeMain_LectureListPanel> _panels = [];
    private LineLayout _page = null!;
    private HomeMainViewTopUI _top = null!;
    private MiniCurriculumPanel _today = null!;
    private HomeMainViewCurationLevelToggle _levels = null!;

    private HomeMainCoachMark? _coachMark;

    public override HomeViewType viewType => HomeViewType.HomeMain;

    /// <summary>Whether a friend explains the page now.</summary>
    public bool IsExplaining => _coachMark.Alive();

    /// <summary>Whether the child has played the day's games, and the friends sleep.</summary>
    public bool IsDayDone => _today.IsDayDone;

    /// <summary>Showing it once more shows what holds now.</summary>
    public override bool CanShow() => true;

    public override bool GoBack()
    {
        if (!IsExplaining)
            return false;
        _coachMark!.Next();
        return true;
    }

    /// <summary>Explains the page to the first child who sees it on this device.</summary>
    public void Explain()
    {
        if (Data.IsCoachMarkSkipUserWithLocalData() || IsExplaining || ViewStateReactiveProperty.CurrentValue != EViewState.Shown)
            return;
        var items = new Dictionary<EDescriptionItemType, UiRect>
        {
            [EDescriptionItemType.ParentButton] = _top.ParentButtonRT,
            [EDescriptionItemType.OverAllButton] = _top.OverAllButtonRT,
            [EDescriptionItemType.MyPageButton] = _top.UserInfoContainerButtonRT,
            [EDescriptionItemType.CurationLevelToggle] = _levels.Rect,
        };
        // Whoever has played knows how to, and would never come to the end: each card in the light begins a game, and the tour begins anew behind it.
        if (Data.CurriculumListDataInfo?.GetLectures().Any(static lecture => lecture.IsCompleted) != true)
        {
            items[EDescriptionItemType.MiniCurriculumPanel] = _today.Rect;
            if (_panels.Find(static panel => panel.Node.IsActive) is { } first)
                items[EDescriptionItemType.FirstCurationPanel] = first.Rect;
        }
        _coachMark = HomeMainCoachMark.Show(this, items, Scroll!, Data.UpdateCoachMarkSkipUser);
    }

    protected override void Build()
    {
        Scroll = this.Scroll().Fill();
        _page = Scroll.Content.Node.Add<LineLayout>(static page =>
            (page.IsVertical, page.FitsHeight, page.Spacing, page.Padding, page.Align) = (true, true, Gap, new(0, Edge * 2, 0, Edge), Corner.Top));
        _top = HomeMainViewTopUI.Create(_page, Manager);
        _today = MiniCurriculumPanel.Create(_page, Manager);
        AddPanel();
        _levels = HomeMainViewCurationLevelToggle.Create(_page);
        // It stands beside the title of the first series.
        _panels[0].Head.Free = _levels.Rect.Size.X;
        _levels.Node.GetOrAdd<LayoutElement>().IsLeftOut = true;
        _levels.SelectedKidLevel.Subscribe(level => OnSelectedKidLevelChange(level).Forget()).AddTo(this);
        HomeMain_GoToTopButton.Create(this, Scroll);
    }

    protected override void Arrange()
    {
        _top.Bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);
        _today.OnCameraAspectChanged(Manager);
        _levels.Place(Corner.Top, new((Manager.ContentWidth / 2) - _panels[0].Head.RoomForMore - (_levels.Rect.Size.X / 2), -Edge - TopBar.Height - MiniCurriculumPanel.Height - (2 * Gap) - (_levels.Rect.Size.Y / 2)), _levels.Rect.Size);
        foreach (var panel in _panels)
            panel.OnCameraAspectChanged(Manager);
    }

    protected override Task Fill()
    {
        _top.Refresh();
        _today.SetUpData();
        _levels.Show(Data.homeDataInfo.curationKidLevel);
        ShowCurations();
        TellShown();
        // What the server refused at the start it may have now.
        if (!Data.HasCurationList(Data.homeDataInfo.curationKidLevel))
            AskAgain().Forget();
        return Task.CompletedTask;
    }

    private async Task AskAgain()
    {
        await Manager.Entry.AskAgainForCurations();
        if (IsAlive)
            ShowCurations();
    }

    private async Task OnSelectedKidLevelChange(EKidLevel kidLevel)
    {
        Data.homeDataInfo.curationKidLevel = kidLevel;
        await Manager.Entry.GetCurationKidLevelCurationListData(useRetry: true);
        // Whoever touched another age meanwhile gets that one.
        if (!IsAlive || kidLevel != Data.homeDataInfo.curationKidLevel)
            return;
        ShowCurations();
        TellShown();
    }

    private static void TellShown()
    {
        Hoxen.Instance.SendHomeViewEnter(new HomeViewEnterLogInfo(HomeViewType.HomeMain, Data.homeDataInfo.curationKidLevel));
        APIManager.Instance.DidLoadedForSceneName(DidLoadedForSceneNameType.Curriculum);
    }

    /// <summary>Series of which nothing is built yet would be nothing but surprises.</summary>
    private void ShowCurations()
    {
        var all = Data.GetCurrentHomeDataInfoKidLevelCurationList()?.curationList ?? [];
        var series = all.FindAll(static series => !series.course.TrueForAll(StillToCome.IsStillToCome));
        if (series.Count == 0)
            series = [.. all.Take(1)];
        for (var i = 0; i < Math.Max(series.Count, _panels.Count); i++)
        {
            if (i == _panels.Count)
                AddPanel();
            _panels[i].Node.IsSwitchedOn = i < series.Count;
            if (i < series.Count)
                _panels[i].SetUp(series[i]);
        }
    }

    private void AddPanel()
    {
        HomeMain_LectureListPanel panel = null!;
        panel = HomeMain_LectureListPanel.Create(_page, lecture => LeaveFrom(panel, () => Manager.lectureDataInfo.OnNext(lecture)), () => LeaveFrom(panel, () => Manager.homeDataInfo.OnNext(HomeViewType.CurationList)));
        panel.OnCameraAspectChanged(Manager);
        _panels.Add(panel);
    }

    /// <summary>Also remembers which series the child had in hand.</summary>
    private void LeaveFrom(HomeMain_LectureListPanel panel, Action go)
    {
        Data.homeDataInfo.CurrentCurationOrder = panel.Order;
        Leave(go);
    }
}
