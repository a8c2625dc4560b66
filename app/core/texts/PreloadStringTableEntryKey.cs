namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>The texts that may be needed before all others have come: those that tell why something can't be loaded.</summary>
public static class PreloadStringTableEntryKey
{
    public const string
        SceneTransitionTitleWithSound = GlobalStringKeyDefine.SceneTransitionTitleWithSound,
        NetworkPopupContentTitle = GlobalStringKeyDefine.NetworkPopupContentTitle,
        NetworkWifiPopupContentTitle = GlobalStringKeyDefine.NetworkWifiPopupContentTitle,
        NetworkWifiPopupConfirmButtonTitle = GlobalStringKeyDefine.NetworkWifiPopupConfirmButtonTitle,
        NotFindPopupContentTitle = GlobalStringKeyDefine.NotFindPopupContentTitle,
        NotFindErrorPopupContentTitle = GlobalStringKeyDefine.NotFindErrorPopupContentTitle,
        NotFindPopupDiskSpaceTitle = GlobalStringKeyDefine.NotFindPopupDiskSpaceTitle,
        NotFindPopupDiskSpaceSubTitle = GlobalStringKeyDefine.NotFindPopupDiskSpaceSubTitle;
}
