/*
 * Describes five machines as vehicles, with x counted from the middle and y from the lower edge.
 * In each, a lambda paints the body, and the initializer adds wheels, windows and the Tools that
 * can move. Work then moves these tools by name through pairs of time and value, so a name must be
 * the same in Tools, in On and in Work. Each movement of a turned, scaled or shifted tool ends at
 * the value it began with. Cab paints one and the same front for the three trucks.
 */
namespace Tovana.Stock;

/// <summary>What works on a building site. "work" shows how.</summary>
internal static class BuildingMachines
{
    /// <summary>
    /// Times in Work are parts of Half, so Half * 2 is the end of the work. CraneRope is shared by
    /// the rope, the hook's place and its lift.
    /// </summary>
    private const float Half = Vehicle.WorkSeconds / 2, CraneRope = 96;

    /// <summary>
    /// Each tool is placed in the measures of the one it is On, at the end of that one's beam: the
    /// arm at (96, 172), the bucket at (70, -122). At rest the joints lie at (14, 130), (110, 302)
    /// and (180, 180). A beam's end and the place of the next tool must change together, or the two
    /// come apart.
    /// </summary>
    public static Vehicle Excavator(Color paint) => new(paint, new(520, 330), static (p, paint) =>
    {
        p.Solid(Craft.Box(-90, 42, 300, 84, 42), VehicleParts.Rubber, 10);
        p.Fill(Craft.Box(-90, 42, 252, 50, 25), VehicleParts.Rubber.Lighter(0.25f));
        p.Fill(Craft.Box(-90, 92, 120, 22, 6), MachineParts.Iron);
        p.Solid(Shape.Rounded(20, new(-236, 100), new(30, 100), new(30, 190), new(-236, 190)), paint, 14);
        p.Fill(Craft.Box(-196, 214, 18, 60, 6), VehicleParts.Rubber);
        foreach (var x in new[] { -214, -194, -174 })
            p.Fill(Craft.Box(x, 146, 9, 44, 4), paint.Darker(0.22f));
        p.Solid(Shape.Rounded(14, new(-140, 104), new(12, 104), new(12, 200), new(-24, 300), new(-140, 300)), paint, 12);
    })
    {
        Wheels = [new(-198, 22, 20), new(-126, 22, 20), new(-54, 22, 20), new(18, 22, 20)],
        Windows = [new(-122, 180, 100, 100)],
        Exhaust = new(-196, 250),
        Load = new(0, 300),
        Tools =
        [
            new("boom", 14, 130, static paint => [MachineParts.Beam("boom", new(96, 172), 42, paint)]),
            new("arm", 96, 172, static paint => [MachineParts.Beam("arm", new(70, -122), 34, paint)]) { On = "boom" },
            new("bucket", 70, -122, static _ => [MachineParts.Bucket()]) { On = "arm" },
        ],
        Work = static m => m.Turn("boom", (0, 0), (Half * 0.6f, -9), (Half * 1.2f, 12), (Half * 2, 0))
            .Turn("arm", (0, 0), (Half * 0.6f, 14), (Half * 1.2f, 6), (Half * 2, 0))
            .Turn("bucket", (0, 0), (Half * 0.6f, 20), (Half * 1.1f, -42), (Half * 1.5f, -42), (Half * 2, 0)),
    };

    /// <summary>
    /// The bed is placed by its rear end, at -222, so it tips about that end. It stays at 32 from
    /// 0.8 to 1.2 Half, a fifth of the whole work.
    /// </summary>
    public static Vehicle DumpTruck(Color paint) => new(paint, new(500, 260), static (p, paint) =>
    {
        p.Fill(Craft.Box(-30, 66, 400, 30, 10), VehicleParts.Rubber.Lighter(0.15f));
        Cab(p, 90, paint);
    })
    {
        Wheels = [new(158, 42), new(-164, 42), new(-70, 42)],
        Windows = [new(112, 152, 78, 78)],
        Exhaust = new(82, 250),
        Load = new(-80, 220),
        Tools = [new("bed", -222, 90, static paint => [MachineParts.Bed(paint.Lighter(0.25f))])],
        Work = static m => m.Turn("bed", (0, 0), (Half * 0.8f, 32), (Half * 1.2f, 32), (Half * 2, 0)),
    };

    /// <summary>Its hook hangs over its back.</summary>
    public static Vehicle CraneTruck(Color paint) => new(paint, new(520, 400), static (p, paint) =>
    {
        p.Solid(Craft.Box(-60, 76, 370, 48, 12), paint, 12);
        // Six slanted stripes. The last starts at 54 and ends at 80, just before the cab, which
        // begins at 90.
        for (var x = -226; x < 70; x += 56)
            p.Fill(Shape.Rounded(2, new(x, 84), new(x + 26, 84), new(x + 14, 66), new(x - 12, 66)), Color.White.WithAlpha(0.8f));
        p.Solid(Craft.Box(22, 124, 110, 62, 14), Colors.Yellow, 10);
        Cab(p, 90, paint);
    })
    {
        // The boom's end, (22 - 190, 146 + 230), is the rope's top at (-168, 376). The hook is not
        // On the rope, so two movements must agree: at 0.4 the rope is 38.4 long, and the hook has
        // risen by 96 * 0.6 = 57.6 to 337.6, again the rope's end. Both need the same times.
        Wheels = [new(158, 38), new(-196, 38), new(-110, 38)],
        Windows = [new(112, 152, 78, 78)],
        Load = new(-60, 110),
        Tools =
        [
            new("rope", -168, 376, static _ => [MachineParts.Rope(CraneRope)]),
            new("hook", -168, 376 - CraneRope, static _ => [MachineParts.Hook()]),
            new("boom", 22, 146, static _ => [MachineParts.Beam("boom", new(-190, 230), 40, Colors.Yellow)]),
        ],
        Work = static m => m.ScaleY("rope", (0, 1), (Half * 0.8f, 0.4f), (Half * 1.2f, 0.4f), (Half * 2, 1))
            .MoveY("hook", (0, 0), (Half * 0.8f, CraneRope * 0.6f), (Half * 1.2f, CraneRope * 0.6f), (Half * 2, 0)),
    };

    /// <summary>
    /// The drum turns by changing pictures, 24 in one work. Step i shows "drum" where i is a
    /// multiple of DrumTurns and otherwise "drum" with the remainder, so these names must match
    /// those that MachineParts.Drum gives.
    /// </summary>
    public static Vehicle ConcreteMixer(Color paint) => new(paint, new(500, 320), static (p, paint) =>
    {
        p.Fill(Craft.Box(-30, 66, 400, 30, 10), VehicleParts.Rubber.Lighter(0.15f));
        // The rear support ends at 186 and the front one at 146, so that the drum lies aslant.
        foreach (var (x, height) in new[] { (-160, 110), (26, 70) })
            p.Solid(Shape.Rounded(6, new(x - 26, 76), new(x + 26, 76), new(x + 14, 76 + height), new(x - 14, 76 + height)), MachineParts.Iron, 6);
        p.Solid(Shape.Rounded(6, new(-236, 178), new(-206, 178), new(-222, 92), new(-244, 92)), MachineParts.Iron, 6);
        Cab(p, 90, paint);
    })
    {
        Wheels = [new(158, 42), new(-164, 42), new(-70, 42)],
        Windows = [new(112, 152, 78, 78)],
        Load = new(-80, 280),
        Tools = [new("drum", -72, 196, MachineParts.Drum)],
        Work = static m => m.Show("drum", [.. Enumerable.Range(0, 24).Select(static i => (i * Vehicle.WorkSeconds / 24, i % MachineParts.DrumTurns is > 0 and var turn ? $"drum {turn}" : "drum"))]),
    };

    public static Vehicle Forklift(Color paint) => new(paint, new(460, 330), static (p, paint) =>
    {
        // Painted before the body, which hides the lower ends of the posts.
        p.Stroke(Shape.Draw(static o => o.Move(-140, 130).Line(-118, 306).Line(24, 306).Line(46, 120)), VehicleParts.Rubber, 17);
        p.Solid(Shape.Draw(static o => o.Move(-214, 40).Line(-214, 120).Curve(-212, 158, -170, 158).Line(-120, 158).Line(-104, 104).Line(-10, 104).Line(10, 140).Line(56, 140).Line(56, 40).Close()), paint, 14);
        // The rails reach from 20 to 316, which leaves room for the fork as it goes from 30 to
        // 150.
        foreach (var x in new[] { 70, 94 })
            p.Fill(Craft.Box(x, 168, 13, 296, 5), VehicleParts.Rubber);
        p.Fill(Craft.Box(82, 312, 44, 14, 5), VehicleParts.Rubber);
    })
    {
        Wheels = [new(10, 44), new(-148, 40)],
        Windows = [new(-100, 164, 116, 124)],
        Load = new(170, 60),
        Tools = [new("fork", 100, 30, static _ => [MachineParts.Fork()])],
        Work = static m => m.MoveY("fork", (0, 0), (Half * 0.8f, 120), (Half * 1.2f, 120), (Half * 2, 0)),
    };

    /// <summary>Where the driver sits, at the front end.</summary>
    private static void Cab(Painter p, float x, Color paint)
    {
        // x is the rear edge. With the 90 that each caller gives, the cab ends at 240, within the
        // half width of 250 or more. Windows and front wheel are set by the callers and do not
        // follow x.
        p.Solid(Shape.Rounded(18, new(x, 44), new(x + 150, 44), new(x + 150, 140), new(x + 122, 250), new(x, 250)), paint, 14);
        p.Fill(Shape.Ellipse(Rect.Around(new(x + 142, 92), new(18, 30))), Color.Rgb(0xFFF1A8));
        p.Fill(Craft.Box(x + 30, 122, 20, 8, 4), VehicleParts.Metal);
    }
}
