namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Takes records for the same when they stand for the same lecture.</summary>
public sealed class SceneDataCourseCodeCompare : IEqualityComparer<ISceneDataInfo>
{
    public bool Equals(ISceneDataInfo? x, ISceneDataInfo? y) => x?.courseCode == y?.courseCode;

    public int GetHashCode(ISceneDataInfo obj) => obj.courseCode?.GetHashCode(StringComparison.Ordinal) ?? 0;
}
