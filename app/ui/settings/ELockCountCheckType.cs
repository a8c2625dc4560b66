namespace Tovana.Common.Script.Manager.AppSetting;

/// <summary>How the lock tells that a child's time is up.</summary>
public enum ELockCountCheckType
{
    None,
    ShowPopup,
    ShowToast,
}
