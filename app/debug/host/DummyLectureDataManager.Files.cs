namespace TovanaExamples.Dummy.API;

/// <content>Lists that came with the app in files. Null when there is no such file.</content>
public sealed partial class DummyLectureDataManager
{
    public static string? GetDummyCurriculumList() => Read(DummyNativeAPI.GetCurriculumName());
    public static string? GetDummyOverallList() => Read(DummyNativeAPI.GetOverallName());
    public static string? GetDummyOverallSubCategoryList() => Read(DummyNativeAPI.GetOverallSubCategoryName());

    private static string? Read(string name)
    {
        var path = Game.Current.Files.ContentPathOf($"data/{name}.json");
        return File.Exists(path) ? File.ReadAllText(path) : null;
    }
}
