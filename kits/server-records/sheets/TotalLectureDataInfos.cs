namespace Tovana.CommonManager.GameData.ScriptableObjects;

/// <summary>The lectures of each day.</summary>
[Obsolete("Use CurriculumList.")]
public sealed class TotalLectureDataInfos : ExcelData_Base<TotalLectureDataInfos.Row>
{
    public sealed record Row(int index, int day, string lecture);
}
