using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Common.Script.Manager.GameData;

/// <content>What the host tells of the app, its settings and the network.</content>
public sealed partial class GameDataManager
{
    private const string On = "on", Off = "off", NoNetwork = "disabled", Wifi = "wifi";

    public AppInfoData AppInfo { get; private set; } = new();

    /// <summary>Whether the host has told that.</summary>
    public bool HasAppInfo { get; private set; }

    /// <summary>Null until the host has told them.</summary>
    public AppSettingsDataInfo? AppSettingsInfo { get; private set; }

    /// <summary>Whether there is background music: parents may switch it off for a child who is logged in.</summary>
    public bool IsBackgroundSoundOn => IsNotLoginUser() || (AppSettingsInfo?.IsEnableBGM() ?? true);

    /// <summary>Null until the build record was looked for.</summary>
    public BuildVersionInfo? BuildVersion { get; private set; }

    /// <summary>Which pictures lectures load.</summary>
    public ResourceLabelKey ResourceLabelKey { get; set; }

    /// <summary>The kind of network, as the host calls it.</summary>
    public string? NetworkState { get; private set; }

    public Subject<string> NetworkStateObserver { get; private set; } = new();

    /// <summary>Whether content may come over a mobile network.</summary>
    public bool IsMobileDataUsed => AppSettingsInfo?.networkType == On;

    /// <summary>Whether the app speaks another language than Korean.</summary>
    public bool IsGlobalVersion => LocalizationUtils.SelectedLocaleCode != ELocaleCode.KoKr;

    public void SetAppInfoData(AppInfoData appInfo) => (AppInfo, HasAppInfo) = (appInfo, true);

    /// <summary>Takes over the host's settings, a JSON text. One that can't be read changes nothing.</summary>
    public void SetAppSettingsInfoData(string? json) => AppSettingsInfo = Json.Read<AppSettingsDataInfo>(json ?? "");

    public void SetBuildVersionInfo(BuildVersionInfo buildVersion) => BuildVersion = buildVersion;

    public void SetNetworkState(string networkType)
    {
        NetworkState = networkType;
        NetworkStateObserver.OnNext(networkType);
    }

    /// <summary>Whether content may be downloaded now. As long as the host has told no settings, only over Wi-Fi.</summary>
    public NetworkLoadableType IsNetworkLoadable() => (NetworkState, AppSettingsInfo is null ? Off : AppSettingsInfo.networkType) switch
    {
        (NoNetwork, _) => NetworkLoadableType.Disabled,
        (Wifi, Off) or (_, On) => NetworkLoadableType.NetworkLoadable,
        (_, Off) => NetworkLoadableType.Wifi,
        _ => NetworkLoadableType.Disabled,
    };

    public DateTime GetCurrentDateTime() => Game.Clock.Shown;
}
