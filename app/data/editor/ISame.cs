namespace EditorTool.ProjectManage;

/// <summary>A row that is found again by its key in another version of its table.</summary>
public interface ISame<in T>
{
    string Key { get; }

    /// <summary>Whether nothing in it has changed.</summary>
    bool Same(T other);
}
