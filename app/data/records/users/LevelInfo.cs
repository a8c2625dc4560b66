namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Where a child stands among the ages.</summary>
public sealed class LevelInfo
{
    public LevelDataInfo? previous { get; set; }
    public LevelDataInfo? current { get; set; }
    public LevelDataInfo? next { get; set; }

    public bool EqualCurrent(LevelInfo? info) => current?.EqualInfo(info?.current) ?? false;
}
