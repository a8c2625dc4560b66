namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The list from which a lecture was chosen.</summary>
public enum SceneDataType
{
    None,
    Curriculum,
    OverAll,
    Curation,
    RecentActivity,
    Favorite,
}
