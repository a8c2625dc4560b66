namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A limit that parents can choose: so many lectures, or so many seconds.</summary>
public sealed record SettingViewOptionItemInfo(string name, int count)
{
    public bool EqualsItem(SettingViewOptionItemInfo? settingViewOptionItemInfo) => Equals(settingViewOptionItemInfo);
}
