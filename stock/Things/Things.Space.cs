namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>The radius of a <see cref="Planet"/>, where its picture is as high as it is.</summary>
    public const float PlanetRadius = 100;

    /// <summary>A planet to land on; with a ring when it has a colour. With and without one, the ball is equally high.</summary>
    public static Picture Planet(Color color, Color? ring = null) => Make(ring is null ? 2 * PlanetRadius : 3.6f * PlanetRadius, 2 * PlanetRadius,
        p => new Scenery(p, new Light(Season.Summer, Daytime.Day)).Planet(0, 0, PlanetRadius, color, ring), $"{color} {ring}");
}
