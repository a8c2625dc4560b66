namespace TovanaExamples.Dummy.API;

/// <content>Where the lists of lectures come from.</content>
public sealed partial class DummyNativeAPI
{
    public const string DevelopItem = "DevelopItem", DevelopSchoolCourse = "DevelopSchoolCourse";

    public const string
        DummyCurriculumName = "DummyCurriculum", ServerCurriculumName = "ServerCurriculum",
        DummyOverallName = "DummyOverall", ServerOverallName = "ServerOverall",
        DummyOverallSubCategoryName = "DummyOverallSubCategory", ServerOverallSubCategoryName = "ServerOverallSubCategory",
        SchoolCourseParentDirName = "SchoolCourse";

    /// <summary>
    /// "DevelopItem" makes the lists in code, "DevelopSchoolCourse" takes those for schools, and anything else those that a server once sent.
    /// Where their files are missing, they are made in code, too.
    /// </summary>
    public static string DummyType
    {
        get => Game.Current.Services.Get<HostScript>().Mode;
        set => Game.Current.Services.Get<HostScript>().Mode = value;
    }

    public static string GetCurriculumName() => NameOf(DummyCurriculumName, ServerCurriculumName);
    public static string GetOverallName() => NameOf(DummyOverallName, ServerOverallName);
    public static string GetOverallSubCategoryName() => NameOf(DummyOverallSubCategoryName, ServerOverallSubCategoryName);

    private static string NameOf(string sample, string server) => DummyType switch
    {
        DevelopItem => sample,
        DevelopSchoolCourse => $"{SchoolCourseParentDirName}/{sample}",
        _ => server,
    };
}
