namespace Tovana.Common.Script.Manager.Popup;

/// <summary>What a popup is about.</summary>
public enum PopupType
{
    None,
    NetWork,
    NotFindPage,
    NextSceneSelection,
    Pause,
}
