namespace Tovana.Engine;

/// <summary>What the computer is like. The window fills in what it knows.</summary>
public sealed class Device
{
    private const long Megabyte = 1 << 20;

    public string Name { get; set; } = Environment.MachineName;

    /// <summary>The language that the computer speaks, as a code such as "ko-KR".</summary>
    public string Language { get; set; } = "en-US";

    public int MemoryMegabytes { get; set; } = (int)Math.Min(int.MaxValue, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / Megabyte);

    /// <summary>The size of the real screen in pixels.</summary>
    public Vector2 Resolution { get; set; } = new(1920, 1080);
}
