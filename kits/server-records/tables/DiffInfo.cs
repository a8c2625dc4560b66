namespace EditorTool.ProjectManage;

/// <summary>What has changed between two versions of a table.</summary>
public sealed record DiffInfo<T>(List<string> added, List<string> removed, List<(T Previous, T Current)> updated, List<T> item1, List<T> item2)
{
    public bool IsChanged => added.Count + removed.Count + updated.Count > 0;
}
