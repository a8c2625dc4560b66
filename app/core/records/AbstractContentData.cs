namespace Tovana.Common.Script.Global;

/// <summary>What all records about a play share.</summary>
public abstract class AbstractContentData : AbstractAPIData, IContentData
{
    public virtual string? version { get; set; }
    public virtual int curriculumId { get; set; }
    public virtual int kidId { get; set; }
    public virtual ContentProgress progress { get; set; } = new();
    public virtual SceneDataType sceneDataType { get; set; }
}
