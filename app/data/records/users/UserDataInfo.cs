namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The child who plays.</summary>
public sealed class UserDataInfo
{
    /// <summary>-1 when nobody is logged in.</summary>
    public int id { get; set; }
    public string? nickname { get; set; }
    public string? gender { get; set; }

    /// <summary>The friend whose face stands for the child.</summary>
    public string? profile { get; set; }
    public LevelInfo? level { get; set; }
    public bool isPlayedIntro { get; set; }
    public string? playIntroDate { get; set; }
    public bool forcedChange { get; set; }
    public string? forcedChangeDate { get; set; }
    public string? registerDate { get; set; }

    /// <summary>Kept for records that have it; nothing reads it.</summary>
    public bool IsSameUser { get; set; }
    public string? birth { get; set; }
}
