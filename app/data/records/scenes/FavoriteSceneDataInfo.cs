namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A lecture that the child likes.</summary>
public sealed class FavoriteSceneDataInfo(SceneDataInfo source) : ChainedSceneDataInfo(source)
{
    public override SceneDataType GetSceneDataType() => SceneDataType.Favorite;
}
