/*
 * Builds a locomotive and a wagon as Vehicle values, each with a drawing of its frame and the
 * places of its wheels, windows and door. Both pass on the steel wheels drawn here, which
 * Vehicle.Make asks for once per wheel, with that wheel's radius. Later shapes paint over earlier
 * ones, so the order of calls in a drawing is part of the picture.
 */
namespace Tovana.Stock;

/// <summary>What runs on rails.</summary>
internal static class RailVehicles
{
    /// <summary>
    /// The drawing takes its paint as a parameter and, being static, cannot capture the outer one,
    /// so the same code can draw another colour.
    /// </summary>
    public static Vehicle Engine(Color paint) => new(paint, new(460, 320), static (p, paint) =>
    {
        var dark = VehicleParts.Rubber;
        p.Fill(Shape.Rounded(10, new(178, 20), new(226, 20), new(196, 74), new(178, 74)), Colors.Yellow);
        p.Solid(Shape.Box(new(-206, 46, 394, 36), 10), dark, 8);
        p.Fill(Shape.Rounded(10, new(112, 190), new(156, 190), new(168, 276), new(100, 276)), dark);
        p.Fill(Craft.Box(134, 278, 82, 20, 8), Colors.Yellow);
        p.Fill(Shape.Box(new(20, 180, 56, 44), 22), Colors.Yellow);
        p.Solid(Shape.Box(new(-60, 74, 246, 124), 46), paint.Lighter(0.12f), 14);
        foreach (var x in new[] { 24, 92 })
            p.Fill(Craft.Box(x, 136, 12, 124), Colors.Yellow);
        p.Fill(Shape.Circle(new(180, 136), 19), Color.Rgb(0xFFF1A8));
        p.Solid(Shape.Box(new(-200, 74, 170, 184), 14), paint, 12);
        p.Fill(Craft.Box(-115, 268, 204, 26, 12), dark);
    })
    {
        // The first wheel is the measure by which VehicleMoves turns the others. WheelLooks takes
        // the static method Wheels below, not the array set here.
        Wheels = [new(-124, 46), new(20, 32), new(100, 32)],
        WheelLooks = Wheels,
        Windows = [new(-186, 152, 86, 82)],
        Door = new(-86, 88, 48, 150),
        WindowRounding = 12,
        Exhaust = new(134, 300),
        Load = new(-115, 282),
    };

    public static Vehicle Wagon(Color paint) => new(paint, new(430, 280), static (p, paint) =>
    {
        p.Solid(Shape.Box(new(-208, 46, 416, 32), 10), VehicleParts.Rubber, 8);
        p.Solid(Shape.Box(new(-196, 72, 392, 170), 16), paint, 12);
        p.Fill(Shape.Box(new(-196, 106, 392, 12)), Color.White.WithAlpha(0.75f));
        p.Fill(Craft.Box(0, 248, 416, 26, 13), paint.Darker(0.3f));
    })
    {
        Wheels = [new(-130, 32), new(-54, 32), new(54, 32), new(130, 32)],
        WheelLooks = Wheels,
        Windows = [new(100, 134, 82, 82), new(-80, 134, 82, 82), new(-180, 134, 82, 82)],
        Door = new(16, 80, 66, 144),
        Load = new(0, 260),
    };

    /// <summary>Of bare steel, with spokes.</summary>
    public static Attachment[] Wheels(float radius) =>
    [
        BodyParts.Part("wheel", (radius * 2) + 8, (radius * 2) + 8, new(0.5f, 0.5f), p =>
        {
            var steel = Color.Rgb(0x8C96A8);
            p.Fill(Shape.Circle(radius), steel.Darker(0.35f));
            p.Fill(Shape.Circle(radius - 3), steel);
            p.Fill(Shape.Circle(radius * 0.74f), VehicleParts.Dark);
            // A spoke is centred at 0.4 of the radius and is 0.8 long, so it runs from the hub to
            // just over the ring's inner edge at 0.74. Eight of them stand 45 degrees apart.
            for (var spoke = 0; spoke < 8; spoke++)
                p.At(Craft.Turned(0, 0, spoke * 45), p => p.Fill(Craft.Box(0, radius * 0.4f, radius * 0.14f, radius * 0.8f), steel.Lighter(0.25f)));
            p.Fill(Shape.Circle(radius * 0.26f), steel.Lighter(0.25f));
            p.Fill(Shape.Circle(radius * 0.1f), steel.Darker(0.35f));
        }),
    ];
}
