namespace Tovana.Lobby.HomeMain.Views;

/// <summary>All lectures of a series that somebody has picked.</summary>
public sealed class CurationListView : HomeMain_LectureListView
{
    public override HomeViewType viewType => HomeViewType.CurationList;

    protected override string Sign => "books";

    protected override SkeletonData Friend => Cast.Vezez;

    protected override (string Title, string Text, IEnumerable<SceneDataInfo> Lectures) List =>
        Data.GetCurrentHomeDataInfoKidLevelCurationList()?.GetCurationData(Data.homeDataInfo.CurrentCurationOrder) is { } series
            ? (series.title ?? "", series.description ?? "", series.SceneDataInfos)
            : ("", "", []);
}
