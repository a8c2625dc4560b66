/*
 * Describes six craft for water, air and space, with x counted from the middle and y from the
 * lower edge. In each, a lambda paints the body from back to front, so that later shapes hide the
 * joints of earlier ones, and Within trims bands and shades to the hull. The initializer then
 * gives Going, the way it moves, and the places of windows, door and load. These places are plain
 * numbers and do not follow the painting, so a changed hull needs them checked too.
 */
namespace Tovana.Stock;

/// <summary>What goes over the sea, through the air and into space.</summary>
internal static class FarVehicles
{
    public static Vehicle Ship(Color paint) => new(paint, new(480, 330), static (p, paint) =>
    {
        // The order is funnel, deckhouse, hull: the deckhouse covers the funnel's foot from 210 to
        // 226, and the hull covers the deckhouse's lower edge at 104.
        p.Fill(Shape.Box(new(-44, 210, 56, 88), 8), paint);
        p.Fill(Craft.Box(-16, 290, 56, 22, 6), VehicleParts.Rubber);
        p.Solid(Shape.Box(new(-136, 104, 250, 122), 18), Color.Rgb(0xFBF7F2), 9);
        var hull = Shape.Draw(static o => o.Move(-220, 126).Line(224, 140).Curve(196, 40, 150, 6).Curve(0, -6, -150, 6).Curve(-200, 30, -220, 126).Close());
        p.Fill(hull, paint);
        p.Within(hull, static p =>
        {
            p.Fill(Shape.Box(new(-240, -20, 480, 50)), VehicleParts.Dark);
            p.Fill(Shape.Box(new(-240, 30, 480, 12)), Color.White);
        });
    })
    {
        // A rounding of 29 is half of the windows' 58, which makes them round. The smoke starts at
        // 306, just over the funnel's cap, which ends at 301.
        Going = Going.Floats,
        Windows = [new(36, 148, 58, 58), new(-42, 148, 58, 58)],
        Door = new(-118, 118, 54, 96),
        WindowRounding = 29,
        Exhaust = new(-16, 306),
        Load = new(150, 150),
    };

    /// <summary>Dives, and has a tube to look over the water with.</summary>
    public static Vehicle Submarine(Color paint) => new(paint, new(500, 300), static (p, paint) =>
    {
        // The two fins mirror each other about 104, the middle height of the body: their tips are
        // at 192 and 16. The lower one is darker, and the body painted later covers their roots.
        foreach (var (height, shade) in new[] { (88, 0.1f), (-88, 0.22f) })
            p.Fill(Shape.Draw(o => o.Move(-196, 104).Curve(-236, 104 + (height * 0.5f), -250, 104 + height, -222, 104 + height).Curve(-196, 104 + (height * 0.8f), -180, 104 + (height * 0.5f), -150, 104).Close()), paint.Darker(shade));
        // The tube's foot at 200 vanishes behind the tower, which reaches from 170 to 246, and the
        // tower's foot behind the body.
        p.Stroke(Shape.Draw(static o => o.Move(4, 200).Line(4, 280).Line(44, 280)), VehicleParts.Rubber, 16);
        p.Solid(Shape.Rounded(24, new(-84, 170), new(84, 170), new(58, 246), new(-64, 246)), paint.Lighter(0.12f), 8);
        var body = Shape.Ellipse(new(-214, 8, 450, 192));
        p.Fill(body, paint);
        p.Within(body, p =>
        {
            p.Fill(Shape.Ellipse(new(-230, -62, 480, 150)), paint.Darker(0.16f));
            p.Fill(Craft.Box(30, 172, 200, 10, 5), Color.White.WithAlpha(0.45f));
        });
    })
    {
        Going = Going.Floats,
        Windows = [new(86, 82, 76, 76), new(-20, 82, 76, 76), new(-126, 82, 76, 76)],
        WindowRounding = 38,
        Door = new(-42, 180, 40, 52),
        HasGlassDoor = false,
        Load = new(0, 246),
    };

    public static Vehicle Airplane(Color paint) => new(paint, new(520, 260), static (p, paint) =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-226, 120).Line(-250, 232).Curve(-214, 244, -196, 226).Line(-132, 150).Close()), Colors.Blue);
        // This is the far wing, so it comes before the body. The near wing is painted last, over
        // it.
        p.Fill(Shape.Draw(static o => o.Move(-30, 150).Line(-96, 226).Line(-52, 228).Line(60, 150).Close()), Colors.Blue.Darker(0.2f));
        var body = Shape.Draw(static o => o.Move(-246, 140).Curve(-120, 188, 0, 184).Line(110, 182).Curve(216, 176, 238, 110).Curve(226, 62, 110, 58).Curve(-80, 50, -190, 98, -246, 140).Close());
        p.Fill(body, paint);
        p.Within(body, static p =>
        {
            // The belly's blue and the windscreen's glass are drawn past the outline, and Within
            // gives them the body's edge.
            p.Fill(Shape.Draw(static o => o.Move(-260, 110).Curve(0, 40, 260, 92).Line(260, 20).Line(-260, 20).Close()), Colors.Blue);
            p.Fill(Shape.Draw(static o => o.Move(176, 128).Curve(196, 164, 176, 178).Line(250, 180).Line(250, 122).Close()), VehicleParts.Glass.Darker(0.12f));
        });
        p.Fill(Shape.Draw(static o => o.Move(44, 88).Line(-72, 6).Curve(-116, 4, -114, 16).Line(-58, 96).Close()), Colors.Blue.Lighter(0.2f));
    })
    {
        // The door fills the gap between the pilot's window and the next: from 98 to 162 there is
        // room, and the door takes 108 to 152, with 10 left on either side.
        Going = Going.Flies,
        // The first one is the pilot's.
        Windows = [new(162, 112, 46, 50), new(46, 108, 52, 56), new(-24, 108, 52, 56), new(-94, 108, 52, 56)],
        WindowRounding = 24,
        Door = new(108, 76, 44, 92),
        Load = new(0, 186),
    };

    /// <summary>Stands on two runners.</summary>
    public static Vehicle Helicopter(Color paint) => new(paint, new(500, 290), static (p, paint) =>
    {
        // The struts end at 64, above the body's lower edge of 44, so the body painted later hides
        // their upper ends.
        foreach (var x in new[] { 0, 116 })
            p.Stroke(Shape.Draw(o => o.Move(x, 8).Line(x + 8, 64)), VehicleParts.Rubber, 11);
        p.Stroke(Shape.Draw(static o => o.Move(-64, 8).Line(170, 8).Curve(192, 8, 200, 16, 206, 32)), VehicleParts.Rubber, 13);
        p.Solid(Shape.Rounded(14, new(-236, 188), new(-20, 212), new(-20, 96), new(-230, 152)), paint.Darker(0.14f), 8);
        p.Solid(Shape.Rounded(12, new(-250, 248), new(-206, 248), new(-184, 140), new(-232, 140)), paint, 8);
        // The mast stands at 56 and ends at 265. The rotor is set at the same x and at 264, so the
        // two must move together.
        p.Fill(Craft.Box(56, 240, 20, 50), VehicleParts.Rubber);
        var body = Shape.Draw(static o => o.Move(-66, 150).Curve(-60, 236, 40, 234, 80, 230).Curve(190, 222, 222, 150, 214, 106).Curve(204, 46, 120, 44, 60, 44).Curve(-30, 44, -66, 80, -66, 150).Close());
        p.Fill(body, paint);
        p.Within(body, static p => p.Fill(Shape.Box(new(-80, 30, 320, 42)), Color.White));
    })
    {
        Going = Going.Flies,
        Windows = [new(92, 104, 100, 96)],
        WindowRounding = 40,
        Door = new(-18, 66, 82, 134),
        Rotors = [new(56, 264, 430)],
        Load = new(40, 230),
    };

    public static Vehicle Rocket(Color paint) => new(paint, new(280, 430), static (p, paint) =>
    {
        // One fin, mirrored by the sign of side. Its inner edge lies within the body, which is
        // painted over it.
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(64 * side, 170).Curve(130 * side, 118, 130 * side, 2).Curve(100 * side, 40, 60 * side, 66).Close()), paint);
        p.Fill(Craft.Box(0, 48, 92, 28, 8), VehicleParts.Rubber);
        var body = Shape.Draw(static o => o.Move(0, 424).Curve(94, 350, 104, 190, 66, 58).Line(-66, 58).Curve(-104, 190, -94, 350, 0, 424).Close());
        p.Fill(body, Color.Rgb(0xF6F3F8));
        // Only the nose, from 338 upwards, takes the paint, as the fins do; the hull keeps its own
        // pale colour. The faint strip from 46 to the right is the shaded side.
        p.Within(body, p =>
        {
            p.Fill(Shape.Box(new(-120, 338, 240, 100)), paint);
            p.Fill(Shape.Box(new(46, 40, 80, 300)), Color.Rgb(0x8F86A8, 0.18f));
        });
    })
    {
        Going = Going.Rises,
        Windows = [new(-44, 224, 88, 88)],
        WindowRounding = 44,
        Door = new(-34, 66, 68, 118),
        Exhaust = new(0, 40),
        Load = new(0, 140),
    };

    public static Vehicle Saucer(Color paint) => new(paint, new(420, 260), static (p, paint) =>
    {
        // The dome comes first, so that the disc, which reaches up to 146, covers its lower edge
        // at 110.
        p.Fill(Shape.Draw(static o => o.Move(-92, 110).Curve(-92, 246, 0, 246).Curve(92, 246, 92, 110).Close()), VehicleParts.Glass.WithAlpha(0.75f));
        p.Solid(Shape.Ellipse(new(-200, 34, 400, 112)), paint, 16);
        p.Fill(Shape.Ellipse(new(-112, 96, 224, 36)), paint.Darker(0.22f));
        // Five lamps along the disc's bend: the middle one is at 68, the next at 72, the outer
        // ones at 84. For i = -1 the remainder is -1, not 0, so odd places are white on both
        // sides.
        for (var i = -2; i <= 2; i++)
            p.Fill(Shape.Circle(new(i * 72, 68 + (i * i * 4)), 13), i % 2 == 0 ? Colors.Yellow : Color.White);
    })
    {
        Going = Going.Flies,
        Windows = [new(-66, 114, 132, 116)],
        Door = new(-30, 42, 60, 40),
        HasGlassDoor = false,
        WindowRounding = 58,
        Load = new(0, 20),
    };
}
