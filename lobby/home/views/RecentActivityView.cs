namespace Tovana.Lobby.HomeMain.Views;

/// <summary>What the child played last.</summary>
public sealed class RecentActivityView : HomeMain_LectureListView
{
    public override HomeViewType viewType => HomeViewType.RecentActivity;

    protected override string Sign => "world-map";

    protected override SkeletonData Friend => Cast.Dozo;

    protected override (string Title, string Text, IEnumerable<SceneDataInfo> Lectures) List =>
        (Game.Locales.Text("HomeRecent"), "", Data.RecentActivitySceneDataInfoList?.SceneDataInfos ?? []);
}
