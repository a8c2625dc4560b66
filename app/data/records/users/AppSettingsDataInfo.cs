namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The settings that the host keeps.</summary>
public sealed class AppSettingsDataInfo
{
    /// <summary>"on" when content may come over a mobile network, "off" when only over Wi-Fi.</summary>
    public string? networkType { get; set; }
    public string? enableBackgroundSound { get; set; }
    public string? languageKey { get; set; }
    public float bgmSound { get; set; } = 1;
    public float sfxSound { get; set; } = 1;

    public bool IsEnableBGM() => enableBackgroundSound == "on";
}
