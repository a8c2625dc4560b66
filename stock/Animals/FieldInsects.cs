/*
 * Builds one insect per method from the shared pieces of Insects: a head, a trunk that is drawn
 * here, and glass wings. The beetle is the exception, as it passes only its horns to
 * Insects.Beetle. In each trunk the later strokes cover the earlier ones, so their order matters.
 * Wings marked IsHidden show only in the air; the cicada's aren't marked and show at rest too.
 */
namespace Tovana.Stock;

/// <summary>Rarer insects, each with something of its own: horns, a light, long legs. All look to the right.</summary>
internal static class FieldInsects
{
    /// <summary>
    /// Shared by the grasshopper and the mantis, so a change here recolours both.
    /// </summary>
    private static readonly Color s_leaf = Color.Rgb(0x7DC04A), s_grass = Color.Rgb(0x5FAE4E);

    public static Animal StagBeetle()
    {
        var horn = Color.Rgb(0x7A4A34);
        return Insects.Beetle(Color.Rgb(0x9A5B3C), hasDots: false, p =>
        {
            // One horn is drawn for each side, mirrored by the sign of x.
            foreach (var side in new[] { -1, 1 })
            {
                p.Stroke(Shape.Draw(o => o.Move(side * 40, 126).Curve(side * 104, 170, side * 74, 236)), horn, 24);
                // The prong starts on the horn, which passes close to (76, 178), and points
                // inwards.
                p.Stroke(Shape.Draw(o => o.Move(side * 76, 178).Line(side * 44, 196)), horn, 15);
            }
        });
    }

    public static Animal Firefly()
    {
        var light = Color.Rgb(0xFFF27A);
        return new Insect(Insects.Head(Color.Rgb(0xE2574C)), Insects.Dark, Insects.Trunk(230, 130, p =>
            {
                // The glow lies under everything else, so that it shows only around the lamp.
                p.Shadow(Shape.Circle(new(-72, -4), 30), light, 36);
                p.Fill(Shape.Ellipse(new(-104, -32, 76, 58)), light);
                p.Fill(Shape.Ellipse(new(-92, -8, 34, 20)), Color.White.WithAlpha(0.6f));
                // The dark back is drawn over the lamp and reaches to x = -66. Of the lamp, which
                // runs from -104 to -28, only the rear half stays free.
                p.Fill(Shape.Draw(static o => o.Move(56, -18).Curve(50, 44, -10, 42).Curve(-58, 36, -66, 0).Line(-62, -22).Close()), Insects.Dark);
                p.Stroke(Shape.Draw(static o => o.Move(46, 10).Curve(0, 20, -56, 2)), Color.Rgb(0x6E5A70), 5);
            }),
            Insects.Glass("wingFar", -10, 1, 0.5f) with { Turn = 24, IsBehind = true, Delay = 0.2f, IsHidden = true },
            Insects.Glass("wingNear", -14, 1.1f, 0.85f) with { Turn = 28, IsHidden = true });
    }

    /// <summary>
    /// Has a near wing only. The folded wing on its back belongs to the trunk and stays visible at
    /// rest.
    /// </summary>
    public static Animal Grasshopper() => new Insect(Insects.Head(s_grass), s_grass, Insects.Trunk(280, 170, static p =>
        {
            p.Fill(Shape.Draw(static o => o.Move(56, -12).Curve(50, 34, 0, 32).Curve(-70, 26, -128, -2).Curve(-70, -34, 0, -30).Curve(40, -28, 56, -12).Close()), s_grass);
            p.Fill(Shape.Draw(static o => o.Move(44, 16).Curve(0, 46, -134, 12).Curve(-60, -4, 44, 2).Close()), s_leaf);
            // The hind leg that makes it leap.
            p.Stroke(Shape.Draw(static o => o.Move(-18, -10).Line(-82, 62)), s_grass.Darker(0.15f), 22);
            // Starts where the thigh ends, at (-82, 62), to form the knee. Move both points
            // together.
            p.Stroke(Shape.Draw(static o => o.Move(-82, 62).Line(-116, -56)), s_grass.Darker(0.22f), 10);
        }),
        Insects.Glass("wingNear", -10, 1, 1) with { Turn = 26, IsHidden = true })
    {
        LegColor = s_grass.Darker(0.25f),
        Depth = 34,
        Pace = 1.2f,
    };

    public static Animal Mantis() => new Insect(Insects.Head(s_leaf), s_leaf, Insects.Trunk(300, 230, static p =>
        {
            // The hind body, darker than the front so that the two stand apart.
            p.Fill(Shape.Draw(static o => o.Move(8, -16).Curve(0, 24, -50, 24).Curve(-110, 18, -140, -10).Curve(-90, -34, -30, -34).Close()), s_leaf.Darker(0.1f));
            // The raised front ends at (42, 58), close to where Neck puts the head. If one
            // changes, so must the other.
            p.Stroke(Shape.Draw(static o => o.Move(-14, -8).Curve(26, 8, 42, 58)), s_leaf, 24);
            // Its arms are folded as if it prayed.
            p.Stroke(Shape.Draw(static o => o.Move(36, 34).Line(84, 2).Line(92, 52)), s_leaf.Darker(0.2f), 13);
        }),
        Insects.Glass("wingFar", -40, 1.1f, 1.1f) with { Turn = 18, IsBehind = true, IsHidden = true },
        Insects.Glass("wingNear", -46, 1.2f, 1.2f) with { Turn = 20, IsHidden = true })
    {
        LegColor = s_leaf.Darker(0.25f),
        Neck = new(44, 46),
        HeadSize = 0.42f,
        Legs = 40,
    };

    public static Animal WaterStrider()
    {
        var slate = Color.Rgb(0x6C86A8);
        return new Insect(Insects.Head(slate), slate, Insects.Trunk(250, 60, p =>
            {
                // A slim body: about 170 long and less than 40 high.
                p.Fill(Shape.Draw(static o => o.Move(58, 0).Curve(40, 20, -20, 18).Curve(-80, 14, -114, 0).Curve(-80, -16, -20, -20).Curve(40, -20, 58, 0).Close()), slate);
                // A lighter streak along the back.
                p.Stroke(Shape.Draw(static o => o.Move(30, 6).Line(-80, 3)), slate.Lighter(0.35f), 6);
            }),
            Insects.Glass("wingNear", -4, 0.7f, 0.8f) with { Turn = 24, IsHidden = true })
        {
            LegColor = slate.Darker(0.3f),
            Length = 260,
            Legs = 46,
            HeadSize = 0.42f,
            Depth = 22,
        };
    }

    public static Animal Cicada()
    {
        var olive = Color.Rgb(0x8C8F4A);
        return new Insect(Insects.Head(olive), olive, Insects.Trunk(210, 100, p =>
            {
                p.Fill(Shape.Ellipse(new(-92, -36, 150, 70)), olive);
                // Three ribs, 26 apart, each bowed a little to the back. They end inside the body,
                // which spans -36 to 34, so no clipping is needed.
                foreach (var x in new[] { -70, -44, -18 })
                    p.Stroke(Shape.Draw(o => o.Move(x, 26).Curve(x - 8, 0, x, -30)), olive.Darker(0.25f), 7);
            }),
            Insects.Glass("wingFar", 8, 1.4f, 1.3f) with { Turn = 12, IsBehind = true, Delay = 0.2f },
            Insects.Glass("wingNear", 2, 1.5f, 1.45f) with { Turn = 14 });
    }
}
