/*
 * Paints the scenery and tools of the mine from plain shapes, around a middle at (0, 0) with y
 * going up. Pictures with fixed colours are properties; those that depend on colours or sides are
 * methods, which put these arguments into the picture's name. HotFloor paints over Floor, which
 * takes its walls and stones from Walls, Strewn, Glitter and Crystals, while Rails turns its sides
 * into directions with Ends and lets Track lay the rails. Later shapes cover earlier ones, so the
 * order of the calls matters. Nothing is random: the same arguments give the same picture.
 */
namespace Tovana.Contents.Coding.Mines;

/// <summary>What one sees in a mine from above, and what a miner works with.</summary>
public static class MinePictures
{
    /// <summary>
    /// The fractional part of the golden ratio. Steps of this length, wrapped at 1, keep falling
    /// into the widest gaps, which lets Strewn spread points without visible rows.
    /// </summary>
    private const float Golden = 0.618034f;

    /// <summary>They grow out of the walls, towards the light.</summary>
    private static readonly (float X, float Y, float Turn, float Size)[] s_wallCrystals =
    [
        (-900, 330, -62, 1.2f), (-700, 474, -150, 0.9f), (-330, 505, 176, 0.7f), (330, 500, 170, 0.8f), (880, 60, 74, 1.1f), (900, -330, 62, 1), (-905, -130, -74, 0.9f),
    ];

    /// <summary>Heads of tools point to the left.</summary>
    public static Picture Pick { get; } = Picture.Draw("pick", 150, 200, static p =>
    {
        p.Solid(Craft.Box(0, -14, 20, 168, 9), Colors.Wood, 6);
        var head = Shape.Draw(static o => o.Move(-74, 34).Curve(-30, 92, 34, 88).Curve(56, 84, 70, 58).Curve(30, 68, 0, 62).Curve(-40, 56, -74, 34).Close());
        p.Solid(head, Color.Rgb(0x8C95AA), 7);
        // The collar comes last, to cover the joint where the handle ends at y = 70.
        p.Solid(Craft.Box(0, 70, 34, 30, 7), Color.Rgb(0x6B7388), 6);
    });

    /// <summary>The floor of a mine between its walls, in which stones glitter.</summary>
    public static Picture Floor(Color rock, Color glitter) => Picture.Draw($"floor of a mine {rock} {glitter}", Backdrop.Width, Backdrop.Height, p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), rock);
        // The remainders by 4 and 3 give twelve different sizes before one repeats, from 260 by
        // 110 up to 470 by 190.
        foreach (var (i, at) in Strewn(24, 2300, 1000))
            p.Fill(Shape.Ellipse(Rect.Around(at, new(260 + (i % 4 * 70), 110 + (i % 3 * 40)))), rock.Lighter(i % 2 == 0 ? 0.07f : 0.13f));
        foreach (var (i, at) in Strewn(60, 2300, 1000))
            p.Solid(Shape.Ellipse(Rect.Around(at, new(22 + (i % 4 * 8), 14 + (i % 3 * 5)))), rock.Darker(0.16f), 4);
        // Light falls on the floor before the walls are painted, so the walls stay dark.
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), Paint.Radial(new(0, 80), 900, Color.Rgb(0xFFF3D6, 0.3f), Color.Rgb(0xFFF3D6, 0.08f), Color.Rgb(0xFFF3D6, 0)));
        Walls(p, rock);
        // Keeps only the points at the sides and the top, where the walls are. Of the 70, number 0
        // at about (-439, -522) is dropped, and number 1 at x = 982 stays with size 18.
        foreach (var (i, at) in Strewn(70, 2300, 1060).Where(static one => MathF.Abs(one.At.X) > 850 || one.At.Y > 430))
            Glitter(p, at, 12 + (i % 4 * 6), glitter);
        // Unturned crystals grow upwards, so those on the left wall get negative turns, those on
        // the right positive ones, and those at the top nearly half a turn.
        foreach (var (x, y, turn, size) in s_wallCrystals)
            p.At(Craft.Turned(x, y, turn, size), p => p.Draw(Crystals(glitter), Rect.Around(default, new(210))));
    });

    /// <summary>The floor of a mine with a lake of lava, too hot for anybody who isn't made of iron.</summary>
    public static Picture HotFloor(Color rock, Color glitter) => Picture.Draw($"hot floor of a mine {rock} {glitter}", Backdrop.Width, Backdrop.Height, p =>
    {
        p.Draw(Floor(rock, glitter), Rect.Around(default, new(Backdrop.Width, Backdrop.Height)));
        // Painted before the lake, so the glow shows only on the rock around it. It fades out at
        // 780, half the width of the ellipse.
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 20), new(1560, 1060))), Paint.Radial(new(0, 20), 780, Colors.Orange.WithAlpha(0.8f), Colors.Orange.WithAlpha(0.5f), Colors.Orange.WithAlpha(0)));
        var lake = Shape.Soft(new(-520, -60), new(-500, 190), new(-330, 330), new(-60, 300), new(180, 345), new(420, 290), new(530, 110), new(500, -130), new(540, -380), new(0, -460), new(-540, -390));
        // The same outline, 16 higher and dark: what the lava leaves uncovered looks like the bank
        // above a sunken lake.
        p.Fill(lake.Move(0, 16), rock.Darker(0.45f));
        p.Fill(lake, Color.Rgb(0xF2672E));
        // Clips waves and bubbles to the lake, because Strewn fills a rectangle and knows nothing
        // of the shore.
        p.Within(lake, static p =>
        {
            foreach (var (i, at) in Strewn(34, 1100, 800))
                p.Fill(Shape.Ellipse(Rect.Around(at, new(170 + (i % 4 * 40), 54 + (i % 3 * 16)))), i % 3 == 0 ? Color.Rgb(0xFFB83D) : Color.Rgb(0xFB8A33));
            foreach (var (i, at) in Strewn(22, 1050, 760))
            {
                p.Fill(Shape.Circle(at, 12 + (i % 4 * 5)), Color.Rgb(0xFFD968));
                p.Fill(Shape.Circle(at + new Vector2(-4, 5), 4 + (i % 4)), Color.Rgb(0xFFF6C9));
            }
        });
    });

    /// <summary>A slab with rails that lead to these sides; where they end there is a beam across.</summary>
    public static Picture Rails(Sides sides, Color rock) => Picture.Draw($"rails {sides} {rock}", Things.RoadSize, Things.RoadSize, p =>
    {
        var slab = Craft.Box(0, 0, Things.RoadSize, Things.RoadSize, 30);
        p.Solid(slab, rock.Lighter(0.42f), 9);
        // Track draws past the edge and, for curves, even whole circles; the clip cuts them off at
        // the slab. Without any side the slab stays bare.
        p.Within(slab, p => Track(p, [.. Ends(sides)]));
    });

    /// <summary>A flat stone on which it isn't hot.</summary>
    public static Picture Slab(Color rock) => Picture.Draw($"slab {rock}", Things.RoadSize, Things.RoadSize, p =>
    {
        var slab = Shape.Rounded(34, new(-108, -104), new(-112, 100), new(-20, 112), new(104, 106), new(112, -96), new(10, -112));
        p.Fill(slab.Move(0, -10), rock.Darker(0.5f));
        p.Solid(slab, rock.Lighter(0.45f), 12);
        p.Within(slab, p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(-30, 52), new(130, 60))), rock.Lighter(0.58f));
            p.Stroke(Shape.Draw(static o => o.Move(-112, -40).Line(-62, -24).Line(-44, -70)), rock.Lighter(0.2f), 6);
            p.Stroke(Shape.Draw(static o => o.Move(60, 112).Line(72, 62).Line(112, 44)), rock.Lighter(0.2f), 6);
        });
    });

    /// <summary>Rails that go through a whole picture, seen from the side.</summary>
    public static Picture LongTrack { get; } = Picture.Draw("rails from the side", Backdrop.Width, 50, static p =>
    {
        // Makes 31 ties, from -1170 to 1170, and so the same on both sides of the middle.
        for (var x = -1170; x < 1200; x += 78)
            p.Solid(Craft.Box(x, -6, 46, 20, 5), Colors.Wood.Darker(0.25f), 5);
        p.Solid(Craft.Box(0, 10, Backdrop.Width + 20, 14, 4), Color.Rgb(0x9AA3B8), 5);
    });

    /// <summary>A small train with the dwarf in it, from above. Its nose points to the right.</summary>
    public static Picture Train { get; } = Picture.Draw("mine train from above", 250, 160, static p =>
    {
        // The wheels reach out to 73 from the middle line and the body only to 60, so 13 of each
        // stays visible once the body covers them.
        foreach (var x in new[] { -72, 52 })
            foreach (var y in new[] { -62, 62 })
                p.Solid(Craft.Box(x, y, 54, 22, 9), Color.Rgb(0x4A4F60), 5);
        p.Fill(Shape.Ellipse(Rect.Around(new(118, 0), new(50, 90))), Paint.Radial(new(112, 0), 44, Colors.Yellow.WithAlpha(0.9f), Colors.Yellow.WithAlpha(0)));
        p.Solid(Craft.Box(-4, 0, 218, 120, 26), Colors.Yellow, 9);
        p.Fill(Craft.Box(-34, 0, 130, 92, 18), Color.Rgb(0x5C4A3A));
        p.Solid(Craft.Box(70, 0, 46, 76, 14), Colors.Orange, 6);
        p.Fill(Shape.Circle(new(98, 0), 14), Color.Rgb(0xFFF6C9));
        // The driver: shoulders, beard, and his pointed hat.
        p.Solid(Craft.Box(-36, 0, 56, 88, 26), Color.Rgb(0x4BB58A), 6);
        // Beard, face and hat overlap from front to back: the beard reaches x = 31, the face 15
        // and the hat 10, so a strip of each shows. Painted in another order, the larger shapes
        // would hide them.
        p.Fill(Shape.Ellipse(Rect.Around(new(2, 0), new(58, 52))), Color.Rgb(0xB5653A));
        p.Fill(Shape.Circle(new(-14, 0), 29), Color.Rgb(0xF1C9A0));
        p.Solid(Shape.Circle(new(-24, 0), 34), Colors.Red, 7);
        p.Fill(Shape.Rounded(6, new(-30, 24), new(-92, 8), new(-30, -22)), Colors.Red.Darker(0.12f));
        p.Fill(Shape.Circle(new(-20, 8), 11), Colors.Red.Lighter(0.3f));
    });

    /// <summary>Stones that grow out of the floor.</summary>
    public static Picture Crystals(Color color) => Picture.Draw($"crystals {color}", 210, 210, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 0), new(206, 206))), Paint.Radial(default, 103, color.WithAlpha(0.5f), color.WithAlpha(0)));
        // From the outer, short ones to the tall ones in the middle, which thus stand in front.
        // All share one foot at (0, -86).
        foreach (var (turn, length, width) in new[] { (40f, 104f, 34f), (-38, 112, 36), (16, 150, 42), (-12, 172, 46) })
            p.At(Craft.Turned(0, -86, turn), p =>
            {
                var half = width / 2;
                p.Fill(Shape.Rounded(4, new(-half, 0), new(-half, length * 0.8f), new(0, length), new(half, length * 0.8f), new(half, 0)), color);
                p.Fill(Shape.Polygon(new(2, 0), new(2, length * 0.96f), new(half - 2, length * 0.78f), new(half - 2, 0)), color.Lighter(0.4f));
            });
        // Comes last, to hide the feet of the crystals.
        p.Solid(Shape.Soft(new(-92, -100), new(-66, -66), new(0, -76), new(64, -64), new(92, -100)), Color.Rgb(0x5B5470), 6);
    });

    /// <summary>It hangs on a post, and gives a warm light.</summary>
    public static Picture Lamp { get; } = Picture.Draw("lamp of a mine", 200, 260, static p =>
    {
        p.Fill(Shape.Circle(new(26, 40), 86), Paint.Radial(new(26, 40), 86, Colors.Yellow.WithAlpha(0.75f), Colors.Yellow.WithAlpha(0)));
        p.Solid(Craft.Box(-40, -20, 22, 216, 6), Colors.Wood.Darker(0.15f), 6);
        p.Solid(Craft.Box(-6, 92, 96, 18, 6), Colors.Wood.Darker(0.15f), 6);
        p.Stroke(Shape.Draw(static o => o.Move(26, 86).Line(26, 66)), Colors.Ink, 6);
        p.Solid(Craft.Box(26, 40, 46, 54, 14), Color.Rgb(0xFFE27A), 8);
        p.Fill(Craft.Box(26, 40, 20, 34, 9), Color.Rgb(0xFFFBE0));
        // The caps sit on the upper and lower edge of the lantern, which reaches from 13 to 67.
        foreach (var y in new[] { 68, 12 })
            p.Fill(Craft.Box(26, y, 54, 12, 5), Colors.Ink);
    });

    /// <summary>Places that are spread evenly around the middle.</summary>
    private static IEnumerable<(int Number, Vector2 At)> Strewn(int count, float width, float height) => Enumerable.Range(0, count).Select(i =>
        (i, new Vector2((((i + 0.5f) * Golden % 1) - 0.5f) * width, (((i + 0.5f) / count) - 0.5f) * height)));

    /// <summary>Rock comes in from all edges of the picture.</summary>
    private static void Walls(Painter p, Color rock)
    {
        var all = Craft.Box(0, 0, Backdrop.Width, Backdrop.Height);
        // The second cave is wider, so its darker rock covers only the outer part of the first
        // wall and makes a step. The other way round, the first wall would cover the second. Both
        // caves reach further down than up, 600 and more against 500 in the first ring.
        for (var ring = 0; ring < 2; ring++)
        {
            var (x, y) = (960 + (ring * 90), 500 + (ring * 40));
            var cave = Shape.Soft(new(-x, -y * 0.5f), new(-x * 0.94f, y * 0.3f), new(-x * 0.8f, y * 0.86f), new(-x * 0.3f, y), new(x * 0.2f, y * 0.93f), new(x * 0.76f, y), new(x * 0.98f, y * 0.4f), new(x * 0.92f, -y * 0.3f), new(x, -y * 1.2f), new(0, -y * 1.3f), new(-x * 0.9f, -y * 1.2f));
            p.Fill(all.Cut(cave), rock.Darker(0.24f + (ring * 0.16f)));
        }
    }

    private static void Glitter(Painter p, Vector2 at, float size, Color color)
    {
        p.Fill(Shape.Regular(6, size).Move(at.X, at.Y), color.Darker(0.1f));
        p.Fill(Shape.Regular(6, size * 0.55f).Move(at.X - 2, at.Y + 3), color.Lighter(0.5f));
    }

    /// <summary>
    /// Gives unit vectors, in the order left, up, right, down, however the flags were combined.
    /// Left with Up gives (-1, 0) and (0, 1).
    /// </summary>
    private static IEnumerable<Vector2> Ends(Sides sides) => new[] { (Sides.Left, new Vector2(-1, 0)), (Sides.Up, new(0, 1)), (Sides.Right, new(1, 0)), (Sides.Down, new(0, -1)) }
        .Where(one => sides.HasFlag(one.Item1)).Select(static one => one.Item2);

    private static void Track(Painter p, Vector2[] ends)
    {
        const float Half = Things.RoadSize / 2, Gauge = 38, Tie = 62;
        var (wood, steel) = (Colors.Wood.Darker(0.25f), Color.Rgb(0x7B849A));
        // Exactly two sides that aren't opposite make a curve; a single end, a straight line and
        // crossings go on to the loop below.
        if (ends is [var a, var b] && a != -b)
        {
            // The curve turns around the slab's corner between both sides: for Left and Up that is
            // (-Half, Half).
            var corner = (a + b) * Half;
            for (var turn = 0.125f; turn < 1; turn += 0.25f)
            {
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 2);
                // Points from that corner into the slab. At turn 0 it leads to the middle of side
                // a, at turn 1 to that of side b; the four ties lie between, at 11.25, 33.75,
                // 56.25 and 78.75 degrees.
                var away = -(b * cos) - (a * sin);
                Beam(corner + (away * (Half - Tie)), corner + (away * (Half + Tie)), wood, 20);
            }
            foreach (var radius in new[] { Half - Gauge, Half + Gauge })
                p.Stroke(Shape.Circle(corner, radius), steel, 13);
            return;
        }
        foreach (var end in ends)
        {
            var side = new Vector2(-end.Y, end.X);
            // Arms start slightly behind the middle so that no gap shows where they meet. A lone
            // arm starts at 0.6 of the half on the far side, where its red beam stands.
            var from = ends.Length == 1 ? -0.6f : -0.01f;
            // Ties lie at 0.25 and 0.75 of the half, so two opposite arms, and slabs laid side by
            // side, keep one even spacing. A lone arm gets one more at -0.25.
            for (var at = ends.Length == 1 ? -0.25f : 0.25f; at < 1; at += 0.5f)
                Beam((end * at * Half) - (side * Tie), (end * at * Half) + (side * Tie), wood, 20);
            foreach (var rail in new[] { -Gauge, Gauge })
                Beam((end * from * Half) + (side * rail), (end * 1.2f * Half) + (side * rail), steel, 13);
            if (ends.Length == 1)
                Beam((end * from * Half) - (side * Tie), (end * from * Half) + (side * Tie), Colors.Red, 22);
        }

        void Beam(Vector2 from, Vector2 to, Color color, float width) => p.Stroke(Shape.Draw(o => o.Move(from.X, from.Y).Line(to.X, to.Y)), color, width);
    }
}
