/*
 * Holds two pictures of road machines, made once when the class is initialised and shared by all
 * callers. Both painters work around the middle of the picture, and draw wheels, tracks and arms
 * twice, with side as -1 and 1. Later shapes cover earlier ones, so the order of the lines decides
 * what lies on top.
 */
namespace Tovana.Stock;

/// <summary>What builds roads, seen from above. Their noses point to the right.</summary>
public static class MachinesFromAbove
{
    /// <summary>
    /// Static initialisers run from top to bottom, so these colours stay above the pictures whose
    /// painters use them.
    /// </summary>
    private static readonly Color s_paint = Colors.Yellow, s_tar = Color.Rgb(0x565B6B);

    /// <summary>Lays a new road before itself, out of a wide box at its nose.</summary>
    public static Picture Paver { get; } = Picture.Draw("paver from above", 270, 190, static p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Solid(Craft.Box(-22, side * 50, 186, 34, 14), VehicleParts.Rubber, 6);
            // Eight bars from -100 to 54, inside the track, which reaches from -115 to 71.
            for (var x = -100; x <= 56; x += 22)
                p.Fill(Craft.Box(x, side * 50, 6, 34, 2), VehicleParts.Rubber.Lighter(0.25f));
            p.Fill(Craft.Box(76, side * 30, 56, 12, 5), MachineParts.Iron);
        }
        p.Solid(Craft.Box(-24, 0, 200, 84, 16), s_paint, 9);
        // The hopper with its steaming load, and the seat under a roof.
        p.Solid(Craft.Box(-84, 0, 72, 106, 12), s_paint.Darker(0.12f), 6);
        p.Fill(Craft.Box(-84, 0, 52, 86, 8), s_tar.Darker(0.3f));
        foreach (var (x, y, size) in new[] { (-94f, 22f, 15f), (-74, 4, 17), (-96, -16, 16), (-72, -28, 12), (-74, 30, 10) })
            p.Fill(Shape.Circle(new(x, y), size), s_tar.Lighter(0.08f));
        p.Solid(Craft.Box(6, 0, 74, 92, 14), Color.White, 7);
        p.Fill(Craft.Box(6, 0, 52, 68, 9), Color.Rgb(0xF1ECE2));
        p.Solid(Shape.Circle(new(6, 0), 14), Colors.Orange, 5);
        p.Fill(Shape.Circle(new(2, 4), 5), Color.White.WithAlpha(0.6f));
        var box = Craft.Box(106, 0, 42, 172, 9);
        p.Solid(box, MachineParts.Iron, 7);
        p.Within(box, static p =>
        {
            // The stripes are 22 high with gaps of 22, and lean by 16. They start at -110 and the
            // last at 66, so they run past the box's ends at -86 and 86, where Within cuts them.
            for (var y = -110; y < 110; y += 44)
                p.Fill(Shape.Polygon(new(114, y), new(130, y + 16), new(130, y + 38), new(114, y + 22)), s_paint);
        });
    });

    /// <summary>Makes the ground flat with the long blade between its wheels.</summary>
    public static Picture Grader { get; } = Picture.Draw("grader from above", 340, 190, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y) in new[] { (-132f, 56f), (-76, 56), (126, 46) })
                p.Solid(Craft.Box(x, side * y, 50, 28, 9), VehicleParts.Rubber, 5);
        p.Fill(Craft.Box(126, 0, 14, 80, 5), MachineParts.Iron);
        p.Solid(Craft.Box(56, 0, 200, 26, 10), Colors.Orange, 6);
        p.At(Craft.Turned(40, 0, 14), static p =>
        {
            p.Solid(Craft.Box(0, 0, 22, 176, 8), MachineParts.Iron, 6);
            p.Fill(Craft.Box(6, 0, 5, 164, 2), VehicleParts.Metal);
        });
        // Covers the middle of the blade with a piece of the beam, so that the blade seems to pass
        // below it.
        p.Fill(Craft.Box(48, 0, 60, 20, 8), Colors.Orange.Lighter(0.15f));
        p.Solid(Craft.Box(-98, 0, 124, 82, 14), Colors.Orange, 9);
        for (var x = -142; x <= -106; x += 12)
            p.Fill(Craft.Box(x, 0, 5, 48, 2), Colors.Orange.Darker(0.25f));
        p.Solid(Craft.Box(-54, 0, 66, 74, 12), Color.White, 6);
        p.Fill(Craft.Box(-27, 0, 9, 62, 4), Color.Rgb(0x35506B));
        p.Solid(Shape.Circle(new(-60, 0), 12), Colors.Yellow, 4);
    });
}
