/*
 * Builds a rover as one Vehicle: a drawn body, its wheels, and a chain of tools that Vehicle.Make
 * turns into bones and slots. The private methods each draw one part around its own origin, and
 * the places in Make join these parts together. Names tie it all up, since a tool's name is its
 * bone and its slot, and Work turns the bones by the same names. Whoever renames a tool has to
 * follow it through On and Work.
 */
namespace Tovana.Stock;

/// <summary>Draws robots on wheels, and says how they work. The origin of each part is its joint.</summary>
internal static class Rovers
{
    /// <summary>
    /// Floor and Deck are the lower and upper edges of the body. Half is half the work time, 1
    /// second, and has nothing to do with the lower-case half in Make, which is half the body's
    /// length.
    /// </summary>
    private const float Floor = 84, Deck = 166, Half = Vehicle.WorkSeconds / 2;

    private static readonly Color s_white = Color.Rgb(0xF6F3EE), s_cell = Color.Rgb(0x3B62B8);

    /// <summary>The shapes that lips take while somebody speaks; the first is its smile.</summary>
    private static readonly (string Name, Shape Shape)[] s_mouths =
    [
        ("smile", Shape.Draw(static o => o.Move(-17, 5).Curve(-8, -9, 8, -9).Curve(12, -8, 17, 5).Curve(8, -3, -8, -3).Close())),
        ("talk", Shape.Ellipse(Rect.Around(new(0, -1), new(28, 15)))),
        ("chew", Craft.Box(0, 0, 26, 6, 3)),
        ("round", Shape.Ellipse(Rect.Around(new(0, -1), new(16, 17)))),
        ("laugh", Shape.Draw(static o => o.Move(-19, 6).Line(19, 6).Curve(14, -13, 0, -13).Curve(-14, -13, -19, 6).Close())),
    ];

    /// <summary>What the arm works with; the first is on it from the start.</summary>
    public static Attachment[] Tools => [Shovel(), Drill()];

    /// <summary>The big one is longer, and stands on three wheels at each side.</summary>
    public static Vehicle Make(bool isBig, Color paint)
    {
        // The picture is 125 wider than the body at each end, since the arm reaches far past the
        // nose: on the small rover, whose half is 140, its joints rest at x 138, 198 and 250.
        var half = isBig ? 210f : 140f;
        return new(paint, new((half * 2) + 250, 330), (p, paint) =>
        {
            // The arms on which the wheels stand go up and down over stones.
            p.Stroke(Shape.Draw(o => o.Move(-half + 16, 50).Line(-half * 0.36f, 104).Line(half * 0.3f, 104).Line(half - 16, 50)), MachineParts.Iron, 17);
            if (isBig)
                p.Stroke(Shape.Draw(static o => o.Move(0, 50).Line(0, 104)), MachineParts.Iron, 17);
            var body = Shape.Rounded(20, new(-half, Floor), new(half, Floor), new(half + 14, Deck - 24), new(half - 10, Deck), new(-half, Deck));
            p.Solid(body, s_white, 13);
            // The stripe is 60 longer than the body and would stick out without this clip. The
            // dots are 62 apart: four on the small rover, at -104, -42, 20 and 82, and six on the
            // big one.
            p.Within(body, p =>
            {
                p.Fill(Craft.Box(0, Floor + 27, (half * 2) + 60, 20), paint);
                for (var x = -half + 36; x < half - 20; x += 62)
                    p.Fill(Shape.Circle(new(x, Deck - 24), 7), paint.Lighter(0.4f));
            });
            // Lies across the body's upper edge, so it has to be drawn outside the clip.
            p.Fill(Craft.Box(0, Deck, (half * 2) - 6, 13, 6), paint.Darker(0.12f));
        })
        {
            // Each tool's place is counted from the joint of its carrier, so the arm's beam must
            // end at the forearm's place, (60, 74), and the forearm's at the shovel's, (52, -66).
            // Carriers stand before what they carry, because Make adds bones in this order. The
            // shovel's looks come from the static Tools above, not from the property set here.
            // Work begins and ends with all angles at 0, and its last key, Half * 2, falls on
            // WorkSeconds.
            Wheels = isBig ? [new(-half + 16, 50), new(0, 50), new(half - 16, 50)] : [new(-half + 16, 48), new(half - 16, 48)],
            Load = new(0, Deck),
            Tools =
            [
                new("solar panel", -half * 0.36f, Deck, paint => [Panel(isBig ? 300 : 210)]),
                new("antenna", -half + 22, Deck, static paint => [Antenna(paint)]),
                new("head", half - 42, Deck, static paint => [Head(paint)]),
                new("mouth", 4, 90, static _ => [.. s_mouths.Select(static mouth => Mouth(mouth.Name, mouth.Shape))]) { On = "head" },
                new("arm", half - 2, 122, static paint => [MachineParts.Beam("arm", new(60, 74), 25, paint)]),
                new("forearm", 60, 74, static paint => [MachineParts.Beam("forearm", new(52, -66), 21, paint)]) { On = "arm" },
                new("shovel", 52, -66, static _ => Tools) { On = "forearm" },
            ],
            Work = static m => m
                .Turn("arm", (0, 0), (Half * 0.5f, -34), (Half * 0.75f, -26), (Half, -36), (Half * 1.25f, -26), (Half * 1.6f, 14), (Half * 2, 0))
                .Turn("forearm", (0, 0), (Half * 0.5f, 30), (Half * 1.25f, 26), (Half * 1.6f, -8), (Half * 2, 0))
                .Turn("head", (0, 0), (Half * 0.4f, -9), (Half * 1.4f, -9), (Half * 2, 0)),
        };
    }

    /// <summary>Its two eyes are cameras.</summary>
    private static Attachment Head(Color paint) => BodyParts.Part("head", 180, 190, new(0.5f, 0.06f), p =>
    {
        p.Fill(Craft.Box(0, 40, 20, 84, 8), MachineParts.Iron);
        p.Solid(Craft.Box(4, 113, 148, 94, 34), s_white, 10);
        p.Fill(Craft.Box(4, 160, 84, 12, 6), paint);
        // Each smaller circle covers the one before and sits 2, then 5 further right, which makes
        // the eyes look ahead.
        foreach (var x in new[] { -24, 38 })
        {
            p.Fill(Shape.Circle(new(x, 125), 27), VehicleParts.Dark);
            p.Fill(Shape.Circle(new(x + 2, 125), 21), Color.Rgb(0x8FDDF7));
            p.Fill(Shape.Circle(new(x + 5, 124), 13), Color.Rgb(0x2E3558));
            p.Fill(Shape.Circle(new(x, 131), 6), Color.White);
        }
    });

    private static Attachment Mouth(string name, Shape shape) => BodyParts.Part(name, 50, 40, new(0.5f, 0.5f), p => p.Fill(shape, VehicleParts.Dark));

    /// <summary>Makes power of sunlight.</summary>
    private static Attachment Panel(float width) => BodyParts.Part("solar panel", width + 30, 130, new(0.5f, 0.04f), p =>
    {
        p.Fill(Craft.Box(0, 22, 15, 50, 5), MachineParts.Iron);
        // The upper edge lies 30 further right than the lower one, so the panel leans. The same
        // sheet, drawn first and 8 lower, shows as its thickness.
        var sheet = Shape.Rounded(8, new((-width / 2) - 8, 38), new((width / 2) - 22, 38), new((width / 2) + 8, 106), new((-width / 2) + 22, 106));
        p.Fill(sheet.Move(0, -8), MachineParts.Iron);
        p.Fill(sheet, s_cell);
        p.Within(sheet, p =>
        {
            p.Fill(Craft.Box(0, 72, width + 40, 4), Color.Rgb(0xA9C6F2));
            // The lines lean by 30 as well and overshoot the sheet, so the clip trims them. A
            // width of 210 gives five, from -87 to 81.
            for (var x = (-width / 2) + 18; x < width / 2; x += 42)
                p.Stroke(Shape.Draw(o => o.Move(x - 15, 36).Line(x + 15, 108)), Color.Rgb(0xA9C6F2), 4);
            p.Fill(Shape.Polygon(new(-width * 0.2f, 36), new(-width * 0.06f, 36), new(width * 0.1f, 108), new(-width * 0.04f, 108)), Color.White.WithAlpha(0.22f));
        });
    });

    /// <summary>Talks to the earth.</summary>
    private static Attachment Antenna(Color paint) => BodyParts.Part("antenna", 130, 240, new(0.5f, 0.04f), p =>
    {
        p.Fill(Craft.Box(0, 76, 12, 154, 5), MachineParts.Iron);
        // In here the origin is the dish's mount, 168 up the mast, so rod, ball and dish tilt
        // together.
        p.At(Craft.Turned(0, 168, 32), p =>
        {
            p.Fill(Craft.Box(0, 34, 7, 40, 3), MachineParts.Iron);
            p.Fill(Shape.Circle(new(0, 54), 10), Colors.Red);
            p.Solid(Shape.Draw(static o => o.Move(-56, 26).Curve(-40, -24, 0, -24).Curve(40, -24, 56, 26).Close()), paint.Lighter(0.3f), 9);
            p.Fill(Shape.Ellipse(Rect.Around(new(0, 26), new(112, 20))), s_white);
        });
    });

    private static Attachment Shovel() => BodyParts.Part("shovel", 130, 120, new(0.5f, 0.86f), static p =>
    {
        p.Solid(Shape.Draw(static o => o.Move(-26, 10).Line(28, 10).Curve(54, -20, 44, -76).Line(26, -62).Line(8, -80).Line(-10, -62).Line(-28, -78).Curve(-42, -40, -26, 10).Close()), MachineParts.Iron, 9);
        p.Fill(Shape.Circle(9), VehicleParts.Rubber);
    });

    /// <summary>
    /// With the origin at 0.86 of the height, as on the shovel, most of the part hangs below the
    /// joint, so either one fits the end of the forearm.
    /// </summary>
    private static Attachment Drill() => BodyParts.Part("drill", 90, 130, new(0.5f, 0.86f), static p =>
    {
        p.Solid(Craft.Box(0, -10, 54, 44, 10), Colors.Yellow, 7);
        var bit = Shape.Rounded(3, new(-20, -32), new(20, -32), new(0, -100));
        p.Fill(bit, VehicleParts.Metal);
        p.Within(bit, static p =>
        {
            for (var y = -44; y > -100; y -= 19)
                p.Stroke(Shape.Draw(o => o.Move(-26, y).Line(26, y + 13)), MachineParts.Iron, 6);
        });
        p.Fill(Shape.Circle(9), VehicleParts.Rubber);
    });
}
