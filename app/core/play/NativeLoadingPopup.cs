namespace Tovana.Common.Script.Common;

/// <summary>Covers the app and keeps it quiet while a page of the host is open over it.</summary>
public sealed class NativeLoadingPopup
{
    private bool _isShowing;
    private float _prevMasterVolumeSfx, _prevMasterVolumeNar;

    private static SoundManager Sound => SoundManager.Instance;

    public void NativeLoadingShow()
    {
        if (_isShowing)
            return;
        _isShowing = true;
        PopupManager.Instance.ShowLoading(LoadingType.NativeContent);
        (_prevMasterVolumeSfx, _prevMasterVolumeNar) = (Sound.MasterVolumeSfx, Sound.MasterVolumeNar);
        Sound.Mute();
    }

    /// <summary>The music comes back as the settings say: they may have been changed on the page.</summary>
    public void NativeLoadingHide()
    {
        if (!_isShowing)
            return;
        _isShowing = false;
        PopupManager.Instance.HideLoading(LoadingType.NativeContent);
        Sound.InitializeBGMVolume(GameDataManager.Instance.IsBackgroundSoundOn);
        (Sound.MasterVolumeSfx, Sound.MasterVolumeNar) = (_prevMasterVolumeSfx, _prevMasterVolumeNar);
    }
}
