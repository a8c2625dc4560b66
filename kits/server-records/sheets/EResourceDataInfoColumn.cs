namespace Tovana.CommonManager.GameData.ScriptableObjects;

/// <summary>The columns of the sheet in which scenes are listed.</summary>
public enum EResourceDataInfoColumn
{
    None,
    releaseMilestone,
    lectureCode,
    resourceCode,
    loadingTitle,
    videoNames,
}
