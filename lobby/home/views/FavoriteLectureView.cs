namespace Tovana.Lobby.HomeMain.Views;

/// <summary>What the child has given a heart.</summary>
public sealed class FavoriteLectureView : HomeMain_LectureListView
{
    public override HomeViewType viewType => HomeViewType.FavoriteLecture;

    protected override SkeletonData Friend => Cast.Vovev;

    protected override (string Title, string Text, IEnumerable<SceneDataInfo> Lectures) List =>
        (Game.Locales.Text("HomeFavourites"), "", Data.BookmarkSceneDataInfoList?.SceneDataInfos ?? []);
}
