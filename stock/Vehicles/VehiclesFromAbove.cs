/*
 * Paints cars and a street sweeper from above, in layers from the ground up: wheels first, then
 * the body, then glass, roof or seats. The origin is the middle of the picture, the front lies at
 * positive x, and loops over the sides -1 and 1 mirror a detail across the long axis. Car leaves
 * its roof to DrawRoof unless the car is open. The names of painted vehicles contain their paint,
 * so that variants differ by name; brush and mouth have no variants and are made once.
 */
namespace Tovana.Stock;

/// <summary>Vehicles for maps, seen from above. Their noses point to the right; turned, they drive anywhere.</summary>
public static class VehiclesFromAbove
{
    public static Picture Car(Color paint, CarRoof roof = CarRoof.Plain) => Picture.Draw($"car from above {paint} {roof}", 250, 140, p =>
    {
        // Wheels reach out to 65 from the middle line and the body only to about 58, so painting
        // the body over them leaves a narrow strip of each in sight.
        foreach (var x in new[] { -70, 68 })
            foreach (var y in new[] { -54, 54 })
                p.Fill(Craft.Box(x, y, 50, 22, 8), VehicleParts.Rubber);
        var body = Shape.Draw(static o => o.Move(-112, 0).Curve(-114, 50, -100, 56).Line(70, 58).Curve(112, 54, 118, 0).Curve(112, -54, 70, -58).Line(-100, -56).Curve(-114, -50, -112, 0).Close());
        p.Solid(body, paint, 9);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(101, side * 35), new(16, 22))), Color.Rgb(0xFFF3B0));
            p.Fill(Craft.Box(-107, side * 36, 9, 24, 4), Color.Rgb(0xC23B4E));
            p.Fill(Craft.Box(34, side * 63, 16, 12, 5), paint.Darker(0.2f));
        }
        // These stripes run the whole length and are clipped to the body. The glass then covers
        // their middle, and DrawRoof repeats them on the roof at the same offset of 14, so both
        // places must change together.
        if (roof == CarRoof.Stripes)
            foreach (var side in new[] { -1, 1 })
                p.Within(body, p => p.Fill(Craft.Box(0, side * 14, 250, 14), Color.White));
        // Glass all around the roof; the front pane is the largest.
        p.Fill(Shape.Rounded(12, new(46, 46), new(64, 30), new(64, -30), new(46, -46), new(-74, -44), new(-82, -28), new(-82, 28), new(-74, 44)), Color.Rgb(0x35506B));
        p.Fill(Shape.Rounded(6, new(34, 34), new(52, 25), new(52, 4), new(34, 4)), Color.White.WithAlpha(0.25f));
        // An open car shows four seats on the dark area instead of a roof, so DrawRoof is never
        // called with Open.
        if (roof == CarRoof.Open)
            foreach (var x in new[] { -50, 4 })
                foreach (var side in new[] { -1, 1 })
                    p.Solid(Craft.Box(x, side * 20, 38, 32, 10), Color.Rgb(0xF3D9B0), 6);
        else
            DrawRoof(p, paint, roof);
    });

    /// <summary>A car that cleans roads. Its brushes and its mouth lie below it, and come out at the front.</summary>
    public static Picture Sweeper(Color paint) => Picture.Draw($"sweeper from above {paint}", 250, 140, p =>
    {
        foreach (var x in new[] { -66, 62 })
            foreach (var y in new[] { -54, 54 })
                p.Fill(Craft.Box(x, y, 50, 22, 8), VehicleParts.Rubber);
        // The box for all that it has taken in.
        p.Solid(Craft.Box(-38, 0, 160, 112, 18), Color.Rgb(0xFBF7F2), 9);
        p.Fill(Craft.Box(-38, 0, 120, 74, 10), Color.Rgb(0xE4E7EE));
        for (var i = 0; i < 4; i++)
            p.Fill(Craft.Box(-80 + (i * 28), 0, 10, 54, 5), Color.Rgb(0xC3C9D6));
        // The cab starts at x = 39 and the box ends at 42; the overlap of 3 keeps a gap from
        // showing between them.
        p.Solid(Craft.Box(78, 0, 78, 108, 22), paint, 9);
        p.Fill(Shape.Rounded(10, new(92, 42), new(108, 32), new(108, -32), new(92, -42)), Color.Rgb(0x35506B));
        p.Fill(Craft.Box(66, 0, 34, 70, 12), paint.Lighter(0.2f));
        p.Fill(Craft.Box(66, 0, 18, 26, 9), Colors.Yellow);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Craft.Box(-112, side * 36, 9, 24, 4), Color.Rgb(0xC23B4E));
    });

    public static Picture SweeperBrush { get; } = Picture.Draw("brush of a sweeper", 84, 84, static p =>
    {
        // Sixteen bristles at 22.5 degrees make a full turn, and the even number lets the two
        // blues alternate without equal neighbours. They start 15 from the centre, under the plate
        // of radius 20 that is painted afterwards.
        for (var i = 0; i < 16; i++)
            p.At(Craft.Turned(0, 0, i * 22.5f), p => p.Fill(Craft.Box(0, 28, 9, 26, 4), i % 2 == 0 ? Colors.Blue : Colors.Blue.Lighter(0.35f)));
        p.Fill(Shape.Circle(20), VehicleParts.Metal);
        p.Fill(Shape.Circle(8), VehicleParts.Rubber);
    });

    public static Picture SweeperMouth { get; } = Picture.Draw("mouth of a sweeper", 90, 120, static p =>
    {
        p.Fill(Craft.Box(-14, 0, 60, 44, 8), VehicleParts.Metal.Darker(0.1f));
        p.Solid(Shape.Rounded(10, new(6, 24), new(38, 54), new(38, -54), new(6, -24)), VehicleParts.Rubber.Lighter(0.2f), 5);
    });

    private static void DrawRoof(Painter p, Color paint, CarRoof roof)
    {
        p.Solid(Craft.Box(-20, 0, 84, 80, 18), paint.Lighter(0.12f), 6);
        // A plain roof matches no case and keeps just the panel above, which is smaller than the
        // glass and leaves a dark border of panes around it.
        switch (roof)
        {
            case CarRoof.Stripes:
                foreach (var side in new[] { -1, 1 })
                    p.Fill(Craft.Box(-20, side * 14, 84, 14), Color.White);
                break;
            case CarRoof.TaxiSign:
                p.Solid(Craft.Box(-20, 0, 26, 56, 8), VehicleParts.Rubber, 4);
                break;
            case CarRoof.Siren:
                p.Fill(Craft.Box(-20, 0, 24, 68, 10), Color.White);
                p.Fill(Craft.Box(-20, 18, 18, 26, 8), Colors.Red);
                p.Fill(Craft.Box(-20, -18, 18, 26, 8), Color.Rgb(0x7FC8FF));
                break;
        }
    }
}
