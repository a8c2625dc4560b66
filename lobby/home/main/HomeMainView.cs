namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The first page: today's lectures, and picked ones.</summary>
public sealed class HomeMainView : HomeMain_View
{
    private HomeMainViewTopUI _top = null!;
    private HomeMain_LectureListPanel _today = null!;

    public override HomeViewType viewType => HomeViewType.HomeMain;

    protected override void Build()
    {
        _top = HomeMainViewTopUI.Create(this, Manager);
        _today = HomeMain_LectureListPanel.Create(this, Manager.lectureDataInfo.OnNext, () => Manager.homeDataInfo.OnNext(HomeViewType.Curriculum));
    }

    protected override void Arrange()
    {
        _top.Bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);
        _today.OnCameraAspectChanged(Manager);
    }

    protected override Task Fill()
    {
        _top.Refresh();
        _today.SetUp("", Data.CurriculumListDataInfo?.GetLectures() ?? []);
        return Task.CompletedTask;
    }
}
