namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The reward for a day.</summary>
public sealed class LectureItemDataInfo
{
    public string? code { get; set; }
    public string? type { get; set; }

    /// <summary>Where an ornament stands on the ground of rewards.</summary>
    public int position { get; set; }
}
