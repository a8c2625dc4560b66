namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>Loads the small pictures of lectures by their codes.</summary>
public sealed class ThumbnailLoader(params string[] courseCodes) : SmartLoader<Sprite>([.. courseCodes.Where(CheckValidCourseCode)])
{
    /// <summary>The picture of a lecture; null as long as no loader has it.</summary>
    public static Sprite? GetThumbnail(string courseCode) => Find(courseCode);

    public static string GetAddressableKey(string courseCode) => $"Thumbnail/{courseCode}";

    /// <summary>Whether a lecture can have a picture: test lectures have none.</summary>
    public static bool CheckValidCourseCode(string? courseCode) =>
        courseCode == "Intro" || (LectureCodeUtils.VerifyLectureCodeFormat(courseCode) && !courseCode!.StartsWith("TT", StringComparison.Ordinal));

    protected override Task<Sprite?> LoadItem(string key) => AssetReferenceLoadManager.Instance.LoadAssetAsync<Sprite>(GetAddressableKey(key));

    protected override void Release(Sprite item, bool isLast) => AssetReferenceLoadManager.Instance.Release(item);
}
