namespace Tovana.Common.Script.Manager.Popup;

/// <summary>What a popup offers.</summary>
public enum PopupOptionType
{
    None,
    NotFindRetry,
    NotFindConfirm,
    NetWork,
    NetWorkSetting,
}
