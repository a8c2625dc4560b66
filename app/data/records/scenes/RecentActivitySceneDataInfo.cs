namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A lecture that the child has played lately.</summary>
public sealed class RecentActivitySceneDataInfo(SceneDataInfo source) : ChainedSceneDataInfo(source)
{
    public override SceneDataType GetSceneDataType() => SceneDataType.RecentActivity;
}
