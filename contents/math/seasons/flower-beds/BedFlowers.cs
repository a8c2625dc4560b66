namespace Tovana.Contents.Math.Seasons;

/// <summary>The flowers that children plant in beds.</summary>
internal static class BedFlowers
{
    /// <summary>A flower by its name. A blossom is a blue forget-me-not: a white one would look like a grey one that still waits for its colours.</summary>
    public static Picture Get(string name) => name == "blossom" ? Pictures.Get(name).Tint(Colors.Blue) : Pictures.Get(name);
}
