namespace Tovana.SchoolDebug.Contents.Direct;

/// <summary>A lecture that was started by its code, from none of the lists.</summary>
public sealed class DummyLectureDataInfo : SceneDataInfo
{
    /// <summary>The same lecture, no matter from which list.</summary>
    public static DummyLectureDataInfo Create(SceneDataInfo sceneInfo) => Json.Read<DummyLectureDataInfo>(Json.Write<object>(sceneInfo))!;

    public override void SetIsCompletedByClient(bool isComplete) { }
}
