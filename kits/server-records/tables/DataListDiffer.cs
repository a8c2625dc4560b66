namespace EditorTool.ProjectManage;

/// <summary>Compares two versions of a table, row by row.</summary>
public sealed class DataListDiffer<T> where T : class, ISame<T>
{
    public DiffInfo<T> GenerateDiffInfo(List<T> previous, List<T> current)
    {
        var updated = from row in previous
                      let changed = current.Find(other => other.Key == row.Key && !other.Same(row))
                      where changed is not null
                      select (row, changed);
        return new DiffInfo<T>(KeysOnlyIn(current, previous), KeysOnlyIn(previous, current), [.. updated], previous, current);
    }

    private static List<string> KeysOnlyIn(List<T> rows, List<T> others)
    {
        var known = others.Select(static row => row.Key).ToHashSet();
        return [.. rows.Select(static row => row.Key).Where(key => !known.Contains(key))];
    }
}
