namespace Tovana.Common.Script.Manager.GameData;

/// <content>The lectures that the child has given a heart.</content>
public sealed partial class GameDataManager
{
    /// <summary>Each leads to the next; null without any.</summary>
    public SceneDataInfoList? BookmarkSceneDataInfoList { get; private set; }

    /// <summary>Asks the server which they are; whatever fails, the child then has none.</summary>
    public async Task GetBookmarkSceneDataInfoList()
    {
        try
        {
            var json = await AskForThisChild(API.RequestGetBookmarkTask);
            BookmarkSceneDataInfoList = Json.Read<string[]>(json ?? "") is { } codes
                ? SceneDataInfoList.Chain([.. InCatalogue(codes).Select(static lecture => new FavoriteSceneDataInfo(lecture))])
                : null;
        }
        catch (Exception error)
        {
            FWDebug.LogWarning($"[GameDataManager] GetBookmarkSceneDataInfoList -> {error.Message}");
            BookmarkSceneDataInfoList = null;
        }
    }

    /// <summary>The catalogue's records of these lectures, without those that it doesn't have.</summary>
    private static IEnumerable<SceneDataInfo> InCatalogue(IEnumerable<string> codes) => codes.Select(GameDataInfoUtils.FindLectureInfoInOverAllList).OfType<SceneDataInfo>();
}
