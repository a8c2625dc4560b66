namespace Tovana.Common.Script.Global;

/// <summary>Something about one play of a lecture.</summary>
public interface IContentData : IAPIData
{
    int curriculumId { get; set; }
    ContentProgress progress { get; set; }
    SceneDataType sceneDataType { get; set; }
}
