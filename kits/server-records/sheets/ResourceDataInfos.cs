namespace Tovana.CommonManager.GameData.ScriptableObjects;

/// <summary>Scenes whose content was fetched.</summary>
[Obsolete("Use LectureResourceDataTable.")]
public sealed class ResourceDataInfos : ExcelData_Base<ResourceDataInfos.Row>
{
    public sealed record Row(int index, string resourceKey, string dataPathType, string loadingTitle, string[] videoNames);
}
