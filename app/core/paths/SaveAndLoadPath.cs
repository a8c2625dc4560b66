namespace Tovana.Common.Script.Global;

/// <summary>The names of all files and folders that the managers keep, and the short versions that reports carry.</summary>
public static class SaveAndLoadPath
{
    public static string VideoSaveFolderName => "videos";
    public static string VideoSaveExtension => ".mp4";
    public static string VideoDefaultExtension => ".mp4";
    public static string VideoDownloadListName => "videoInfo.json";
    public static string DataSaveFolderName => "data";
    public static string DataDefaultSaveExtension => ".json";
    public static string CurriculumListName => "CurriculumList.json";
    public static string OverallListName => "OverallList.json";
    public static string OverAllSubCategoryListName => "OverallSubCategoryList.json";
    public static string DownLoadResourceListName => "DownLoadResourceList.json";
    public static string PlayedLectureListName => "PlayedLectureListName.json";
    public static string LocalUsersDataInfoName => "UsersData.json";
    public static string MasterVolumeBGMName => "MasterVolumeBgm.txt";
    public static string NotLoginUserInfoFileName => "NotLoginUserInfo.json";

    /// <summary>A content version as reports name it: "R" before it means released.</summary>
    public static string GetCDN(EAddressableProfile profile, string cdnVersion) => GetPrefix(profile) + cdnVersion;

    public static string GetVideoVersion(EAddressableProfile profile) => GetPrefix(profile) + AppVersion.VideoVersion;

    private static string GetPrefix(EAddressableProfile profile) => profile == EAddressableProfile.CDN ? "R" : "D";
}
