using Tovana.Common.Script.Global.Hoxen;

namespace Tovana.Common.Script.Manager.Popup;

/// <summary>The child's favourites as the server keeps them.</summary>
internal static class Favourites
{
    public static bool IsLiked(string courseCode) => GameDataManager.Instance.BookmarkSceneDataInfoList?.SceneDataInfos.Any(lecture => lecture.courseCode == courseCode) ?? false;

    public static async Task SetLiked(string courseCode, bool isLiked)
    {
        var action = isLiked ? EBookmarkAction.Add : EBookmarkAction.Remove;
        Hoxen.Instance.SendFavoriteLecture(action, courseCode);
        await APIManager.Instance.RequestModifyBookmark(action, courseCode);
        await GameDataManager.Instance.GetBookmarkSceneDataInfoList();
    }
}
