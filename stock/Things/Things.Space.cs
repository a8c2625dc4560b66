namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A planet to land on; with a ring when it has a colour. With and without one, the ball is equally high.</summary>
    public static Picture Planet(Color color, Color? ring = null) => Make(ring is null ? 200 : 360, 200,
        p => new Scenery(p, new Light(Season.Summer, Daytime.Day)).Planet(0, 0, 96, color, ring), $"{color} {ring}");
}
