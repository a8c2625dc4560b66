namespace Tovana.Modules.Common.Selk;

/// <summary>What the stages of a lecture with a table share.</summary>
public class CodingShareDataBase : VideoShareData
{
    private BaseLectureTable? _lectureTable;

    public void SetupTable(BaseLectureTable? table) => _lectureTable = table;

    /// <summary>The lecture's table; null when it has none of this kind.</summary>
    public T? GetLectureTable<T>() where T : BaseLectureTable => _lectureTable as T;

    /// <summary>Loads what else the lecture needs. The table is there by then.</summary>
    public virtual Task Load(string resourceCode, Action<float>? onProgressChange = null) => Task.CompletedTask;
}
