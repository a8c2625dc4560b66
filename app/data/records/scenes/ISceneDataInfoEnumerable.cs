namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Something that holds scenes.</summary>
public interface ISceneDataInfoEnumerable
{
    IEnumerable<SceneDataInfo> SceneDataInfos { get; }
}
