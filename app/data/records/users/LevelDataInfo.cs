namespace Tovana.Common.Script.Manager.GameData;

/// <summary>An age by its title and code.</summary>
public sealed class LevelDataInfo
{
    public string? title { get; set; }
    public string? code { get; set; }

    public bool EqualInfo(LevelDataInfo? levelInfo) => levelInfo is not null && (title, code) == (levelInfo.title, levelInfo.code);
}
