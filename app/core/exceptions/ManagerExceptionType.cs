namespace Tovana.Common.Script.Manager;

/// <summary>What failed in a manager.</summary>
public enum ManagerExceptionType
{
    CurriculumListSuccessData,
    CurriculumListData,
    CurriculumListLocalData,
    CurriculumListDataNullJson,
    CurriculumListDataParsing,
    CurriculumListDataNotFindKidID,
    OverallListSuccessData,
    OverallListData,
    OverallListLocalData,
    OverallListDataNullJson,
    OverallListDataParsing,
    OverallListDataNotFindKidID,
    CurationListDataSuccess,
    CurationListDataFail,
    CurationListDataParsing,
    LocalVideoCheck,
    VideoDownLoad,
    SceneLoadFail,
    CommonLoadFail,
    DiskSpaceFail,
    NetworkDisabled,
}
