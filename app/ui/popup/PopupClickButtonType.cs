namespace Tovana.Common.Script.Manager.Popup;

/// <summary>What was pressed in a popup.</summary>
public enum PopupClickButtonType
{
    Button,
    NetWorkSetting,
    CancelButton,
    NextSceneSelection_Retry,
    NextSceneSelection_Next,
    NextSceneSelection_Home,
    NextSceneSelection_Login,
}
