namespace Tovana.Contents.Math.Seasons;

/// <summary>The flowers that children plant in beds.</summary>
internal static class BedFlowers
{
    /// <summary>A flower by its name. Daisies are blue: white ones would look like grey ones that still wait for their colours.</summary>
    public static Picture Get(string name) => name == "blossom" ? Pictures.Get(name).Tint(Colors.Blue) : Pictures.Get(name);
}
