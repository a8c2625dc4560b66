namespace Tovana.CommonManager.GameData.ScriptableObjects;

/// <summary>Scenes whose content came with the app.</summary>
[Obsolete("Use LectureResourceDataTable.")]
[AssetPath("Assets/Tovana/Lobby/Entry/Prefab/LocalResourceDataInfos.asset")]
public sealed class LocalResourceDataInfos : ExcelData_Base<ResourceDataInfos.Row>;
