namespace Tovana.Common.Script.Manager.API;

/// <summary>The version of the records that the server expects.</summary>
public static class APIVersion
{
    public const string GetCurriculumAPI = Current, PostCurriculumProgressAPI = Current, GetOverallAPI = Current, PostOverallProgressAPI = Current, GetOverallSubCategoryAPI = Current;

    private const string Current = "c15";
}
