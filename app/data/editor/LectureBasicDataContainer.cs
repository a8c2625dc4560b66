namespace EditorTool.ProjectManage;

/// <summary>Carries the table of all lectures through all scenes.</summary>
public sealed class LectureBasicDataContainer : Component
{
    public LectureBasicDataTable table { get; set; } = new();

    /// <summary>The lecture with this code, in capitals or not.</summary>
    public LectureBasicData? GetData(string lectureCode) => table.dataList.Find(row => row.lectureCode.Equals(lectureCode, StringComparison.OrdinalIgnoreCase));

    public IReadOnlyList<LectureBasicData> GetEnumerable() => table.dataList;

    protected override void OnCreate()
    {
        Game.Scenes.Keep(Node);
        foreach (var row in table.dataList.Where(static row => string.IsNullOrEmpty(row.resourceCode)))
            row.resourceCode = row.lectureCode;
    }
}
