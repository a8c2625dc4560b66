using Tovana.Lobby.HomeMain.Views.CurriculumView;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The road of days: each with its lectures, below it the friend of the round and what the child has earned there.</summary>
public sealed class HomeMain_CurriculumView : HomeMain_View
{
    private const float PillGap = 22, RoadTop = 146, RoadHeight = 620, ExplainSeconds = 0.8f, CardPulse = 1.05f;

    private HomeMain_ViewBackground _background = null!;
    private TopBar _bar = null!;
    private Image _progress = null!;
    private HomeMain_DayText _day = null!;
    private HomeMain_CoursesCompleted _done = null!;
    private HomeMain_GoToTodayButton[] _toToday = [];
    private HomeMain_Toast _toast = null!;
    private Node _nothing = null!;
    private bool _isExplained;

    public override HomeViewType viewType => HomeViewType.Curriculum;

    public HomeMain_Scroller Scroller { get; private set; } = null!;

    public HomeMain_RewardGround RewardGround { get; private set; } = null!;

    public override void UnloadCachingData() => Scroller?.Forget();

    /// <summary>A locked card was touched: when its day only waits for the morning, the child is told.</summary>
    public void OnDeactivatedCardClick(SceneDataInfo lecture)
    {
        if (!Data.IsNotLoginUser() && !Scroller.Today.CanPlay && lecture is LectureDataInfo { day: var day } && day == Scroller.Today.curriculumInfo.day)
            _toast.Show();
    }

    protected override void Build()
    {
        _background = HomeMain_ViewBackground.Create(this);
        Scroller = HomeMain_Scroller.Create(this);
        Scroller.Rect.Span(Corner.TopLeft, Corner.TopRight, new(0, -RoadTop - RoadHeight), new(0, -RoadTop));
        _toToday = [.. new[] { true, false }.Select(isLeft => HomeMain_GoToTodayButton.Create(this, isLeft, () => Scroller.JumpToToday(playSfx: true, HomeMain_Scroller.JumpToDataIndexTweenTime)))];
        _bar = TopBar.Create(this);
        _bar.Back(() => Manager.Entry.OnBackButtonClick());
        _bar.Right.RoundButton(Pictures.Get("books"), Palette.Violet, 106, () => Manager.homeDataInfo.OnNext(HomeViewType.HomeAllView), HomeMainSoundKey.Drop).Node.Name = "All";
        var width = HomeMain_DayText.Width + HomeMain_CoursesCompleted.Width + (3 * PillGap);
        _progress = _bar.Panel(Color.White, TopBar.Height / 2, "Progress").Place(Corner.Middle, size: new(width, TopBar.Height));
        (_progress.HasShadow, _progress.IsTarget) = (true, false);
        var row = _progress.Row(PillGap).Fill();
        _done = HomeMain_CoursesCompleted.Create(row);
        _day = HomeMain_DayText.Create(row);
        RewardGround = HomeMain_RewardGround.Create(this, Scroller);
        _toast = HomeMain_Toast.Create(this);
        _nothing = this.Friend(Cast.Bimo, "curious", Corner.Middle, new(0, -220)).Node;
        Scroller.onJumpToDataIndex += Follow;
        Scroller.onRoundChanged += round => _background.OnCurriculumViewBackGroundChange(round.background);
        Scroller.onRoundChanged += RewardGround.Show;
    }

    protected override void Arrange()
    {
        _bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);
        Scroller.OnCameraAspectChanged();
        RewardGround.OnCameraAspectChanged();
    }

    protected override Task Fill()
    {
        var list = Data.CurriculumListDataInfo;
        var hasDays = list?.GetLectures().Any() == true;
        (Scroller.Node.IsSwitchedOn, RewardGround.Node.IsSwitchedOn, _progress.Node.IsSwitchedOn, _nothing.IsSwitchedOn) = (hasDays, hasDays, hasDays, !hasDays);
        _toast.Hide();
        if (!hasDays)
        {
            _background.OnCurriculumViewBackGroundChange(null);
            return Task.CompletedTask;
        }
        var today = CurriculumUtils.GetToday(list!);
        today.CanPlay = CurriculumUtils.CanPlayToday(today, Data.GetCurrentDateTime());
        Scroller.Show(today);
        RewardGround.OnCurriculumViewShown();
        if (!_isExplained && today.CanPlay)
            this.StartRoutine(Explain());
        return Task.CompletedTask;
    }

    /// <summary>Whoever may play is told once what to do here.</summary>
    private System.Collections.IEnumerator Explain()
    {
        _isExplained = true;
        yield return Yield.While(static () => SceneTransitionManager.Instance.IsCovered);
        yield return Yield.Seconds(ExplainSeconds);
        yield return Yield.While(() => RewardGround.IsRevealing);
        this.Say("HomeMain_CurriculumView_11").Forget();
        foreach (var card in Scroller.Node.FindAll<HomeMain_LectureCard>(Among.Active).Where(static card => card.Status == StatusType.Active))
        {
            yield return card.Node.Pulse(CardPulse);
        }
    }

    /// <summary>What lies around the road changes while it still moves. At its end for now all stays as it was.</summary>
    private void Follow(LectureGroupCellInfo stop)
    {
        _toast.Hide();
        if (stop.Kind == LectureGroupKind.SeeMore)
            return;
        var theme = HomeMain_ThemeData.GetThemeInfo(stop.Curriculum);
        _progress.Node.Pop(stop.Day is not null);
        foreach (var button in _toToday)
            button.Show(stop.Day?.day, Scroller.Today.LastPlayableCurriculumInfo?.day ?? 0, theme);
        if (stop.Day is not { } day)
            return;
        _day.Show(day.day, Scroller.Today.curriculumList.curriculum[^1].curriculumInfo[^1].day);
        _done.Show(theme, day.courses);
    }
}
