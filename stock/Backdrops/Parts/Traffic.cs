/*
 * Draws roadside and railway scenery. Kerb, Rails, Bays, Platform and PlatformRoof run across the
 * backdrop and take only heights, or a width for a bay, while the rest stand at a point of their
 * own. Sign draws the empty board and hands its middle to a callback, for which BusSign and
 * ParkingSign have the right shape. Grandstand sets Flag on its roof, and StationHouse uses the
 * private RoundWindow.
 */
namespace Tovana.Stock;

/// <summary>What stands beside roads and rails.</summary>
internal static class Traffic
{
    /// <summary>Red and white blocks along a race track.</summary>
    public static void Kerb(this Scenery s, float y)
    {
        // 31 blocks of 80 reach from -1240 to 1240, a little past the -1200 and 1200 that other
        // bands use; both ends are brick.
        for (var i = 0; i <= 30; i++)
            s.Box(-1240 + (i * 80), y, 80, 20, 0, i % 2 == 0 ? Palette.Brick : Palette.White);
        s.Box(-1200, y - 5, 2400, 7, 0, Palette.Navy.WithAlpha(0.14f));
    }

    /// <summary>Rows of people under a roof, far away.</summary>
    public static void Grandstand(this Scenery s, float x, float y, float width) => s.At(x, y, 1, s =>
    {
        var half = width / 2;
        s.Box(-half + 20, 190, 12, 110, 0, Palette.Slate);
        s.Box(half - 32, 190, 12, 110, 0, Palette.Slate);
        s.Fill(Shape.Rounded(8, new(-half, 0), new(-half + 16, 220), new(half - 16, 220), new(half, 0)), Palette.Mist);
        Color[] people = [Palette.Coral, Palette.Sun, Palette.Blue, Palette.Lilac, Palette.Sage, Palette.Orange];
        for (var row = 0; row < 4; row++)
        {
            s.Box(-half + 8, 22 + (row * 48), width - 16, 12, 0, Palette.Slate.WithAlpha(0.35f));
            // A width of 400 seats ten in a row, from -164 to 142. At 70 or less nobody is drawn.
            for (var i = 0; i * 34 < width - 70; i++)
            {
                var left = -half + 36 + (i * 34);
                // Going one seat along moves five places through six colours, and one row up moves
                // two, so neighbours beside or above each other differ.
                s.Box(left - 11, 34 + (row * 48), 22, 22, 9, people[(i * 5 + row * 2) % people.Length]);
                s.Circle(left, 62 + (row * 48), 9, i % 3 == 0 ? Palette.Clay : Palette.Peach);
            }
        }
        s.Fill(Shape.Rounded(10, new(-half - 24, 288), new(-half + 6, 322), new(half - 6, 322), new(half + 24, 288)), Palette.Coral);
        // Four flags have three gaps between them, hence the 3: with width 400 they stand at -150,
        // -50, 50 and 150.
        for (var flag = 0; flag < 4; flag++)
            s.Flag(-half + 50 + (flag * (width - 100) / 3), 320, 0.8f, people[flag]);
    });

    /// <summary>
    /// The origin is the foot of the pole, and the cloth blows to the right.
    /// </summary>
    public static void Flag(this Scenery s, float x, float y, float size, Color color) => s.At(x, y, size, s =>
    {
        s.Box(-4, 0, 8, 110, 4, Palette.Slate);
        s.Fill(Shape.Draw(o => o.Move(4, 106).Curve(34, 118, 50, 100).Curve(66, 88, 82, 96).Line(82, 50).Curve(66, 42, 50, 54).Curve(34, 70, 4, 58).Close()), color);
    });

    /// <summary>A track with sleepers, as seen from the side.</summary>
    public static void Rails(this Scenery s, float y)
    {
        // y is the top of the rail, where wheels would rest. The bed goes first, since sleepers
        // and rail lie on it.
        s.Fill(Shape.Box(new(-1200, y - 46, 2400, 50)), Palette.Stone.Darker(0.1f), Palette.Stone.Darker(0.22f));
        for (var x = -1190; x < 1200; x += 60)
            s.Box(x, y - 26, 38, 14, 4, Palette.Bark.Lighter(0.1f));
        s.Box(-1200, y - 12, 2400, 12, 0, Palette.Slate);
        s.Box(-1200, y - 5, 2400, 5, 0, Palette.Mist);
    }

    /// <summary>A sign on a pole, with a drawing 100 large in its middle.</summary>
    public static void Sign(this Scenery s, float x, float y, float height, Color color, Action<Scenery> draw)
    {
        s.Shadow(x, y, 70);
        s.Box(x - 6, y, 12, height, 5, Palette.Slate);
        s.Box(x - 54, y + height - 30, 108, 108, 20, color.Darker(0.14f));
        s.Box(x - 48, y + height - 24, 96, 96, 16, color);
        // The board's middle is at height + 24, as 54 is half of 108 and it starts 30 lower. At
        // 0.8 a drawing of 100 becomes 80, which leaves 8 free on each side of the 96 face.
        s.At(x, y + height + 24, 0.8f, draw);
    }

    /// <summary>
    /// Drawn around zero and less than 100 large, as Sign expects of its callback.
    /// </summary>
    public static void BusSign(this Scenery s)
    {
        s.Box(-40, -26, 80, 56, 10, Palette.White);
        s.Box(-32, 2, 64, 20, 5, Palette.Ocean);
        s.Box(-34, -16, 68, 6, 3, Palette.Honey);
        s.Circle(-20, -28, 10, Palette.Coal);
        s.Circle(20, -28, 10, Palette.Coal);
    }

    public static void ParkingSign(this Scenery s) =>
        s.Line(Palette.White, 15, Shape.Draw(o => o.Move(-18, -38).Line(-18, 36).Line(4, 36).Curve(30, 36, 30, 14).Curve(30, -8, 4, -8).Line(-18, -8)));

    /// <summary>A shelter of glass with a bench in it.</summary>
    public static void Shelter(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 560);
        s.Box(-230, 30, 460, 300, 10, Palette.Ice.WithAlpha(0.55f));
        s.Fill(Shape.Polygon(new(-120, 330), new(-30, 330), new(-130, 30), new(-220, 30)), Palette.White.WithAlpha(0.3f));
        // These are left edges of posts 12 wide, so the outer two are equally far from the middle.
        foreach (var post in new[] { -240, -6, 228 })
            s.Box(post, 0, 12, 340, 4, Palette.Coal);
        s.Box(-200, 84, 400, 18, 8, Palette.Wood);
        // The legs end at 86, 2 inside the seat, so no gap shows.
        s.Box(-170, 0, 14, 86, 4, Palette.Coal);
        s.Box(156, 0, 14, 86, 4, Palette.Coal);
        s.Box(-200, 132, 400, 16, 8, Palette.Wood);
        s.Box(120, 186, 84, 116, 8, Palette.Cream);
        // Lines of writing on the notice, 60 and 42 long by turns, with the first as a coral
        // heading.
        for (var line = 0; line < 4; line++)
            s.Box(132, 278 - (line * 24), 60 - (line % 2 * 18), 8, 4, line == 0 ? Palette.Coral : Palette.Slate.WithAlpha(0.5f));
        s.Box(-270, 330, 540, 32, 14, Palette.Teal);
        s.Box(-270, 328, 540, 10, 4, Palette.Teal.Darker(0.14f));
    });

    /// <summary>Bays for cars side by side, which narrow away from the eye.</summary>
    public static void Bays(this Scenery s, float top, float bottom, float width)
    {
        for (var i = -5; i <= 5; i++)
        {
            // The half puts lines on both sides of the middle, so one bay is centred there. With
            // width 300 the nearest lines are 126 away at the top and 162 at the bottom.
            var (far, near) = ((i + 0.5f) * width * 0.84f, (i + 0.5f) * width * 1.08f);
            // Leaves out lines whose near end would pass the side: with width 300, 1134 is kept
            // and 1458 dropped.
            if (MathF.Abs(near) < 1190)
                s.Fill(Shape.Polygon(new(far - 5, top), new(far + 5, top), new(near + 8, bottom), new(near - 8, bottom)), Palette.Cream.WithAlpha(0.9f));
        }
        s.Box(-1200, top - 3, 2400, 8, 0, Palette.Cream.WithAlpha(0.9f));
    }

    public static void Platform(this Scenery s, float top)
    {
        var color = Color.Rgb(0xE9E2DA);
        s.Fill(s.Ground(Shape.Box(Rect.FromEdges(-1200, -540, 1200, top))), color.Darker(0.05f), color.Lighter(0.3f));
        s.Box(-1200, top - 8, 2400, 10, 0, Palette.Slate);
        s.Box(-1200, top - 34, 2400, 14, 0, Palette.Sun);
        // Joints begin below the yellow strip and spread from 200 apart to 260 at the bottom.
        for (var x = -1100; x < 1200; x += 200)
            s.Line(color.Darker(0.08f), 3, new(x, top - 40), new(x * 1.3f, -545));
        s.Box(-1200, top - 120, 2400, 3, 0, color.Darker(0.08f));
    }

    public static void StationHouse(this Scenery s, float x, float y) => s.At(x, y, 1, s =>
    {
        s.Shadow(0, 0, 480);
        s.Box(-210, 0, 420, 380, 12, Palette.Butter);
        s.Box(-210, 0, 420, 56, 8, Palette.Clay);
        // Comes after the plinth, so the door cuts through it instead of standing behind.
        s.Door(-90, 4, 104, 190, Palette.Teal);
        s.HouseWindow(30, 96, 130, 116, Palette.White);
        s.Gable(0, 350, 480, 150, Palette.Brick);
        // Painted after the gable, so that the roof can't cover it.
        s.RoundWindow(0, 300, 42);
    });

    /// <summary>A clock here would tell a time that isn't that of the story.</summary>
    private static void RoundWindow(this Scenery s, float x, float y, float radius)
    {
        s.Circle(x, y, radius, Palette.White);
        // The pane takes 0.8 of the radius and the rest remains as a white frame. The two bars are
        // as long as the pane is wide, so they just meet that frame.
        s.Circle(x, y, radius * 0.8f, Palette.Ocean.Lighter(0.5f));
        s.Box(x - (radius * 0.06f), y - (radius * 0.8f), radius * 0.12f, radius * 1.6f, 0, Palette.White);
        s.Box(x - (radius * 0.8f), y - (radius * 0.06f), radius * 1.6f, radius * 0.12f, 0, Palette.White);
    }

    /// <summary>The edge of a roof above.</summary>
    public static void PlatformRoof(this Scenery s, float y)
    {
        s.Box(-1200, y, 2400, 100, 0, Palette.Teal.Darker(0.1f));
        // Tabs are 54 wide in steps of 60, which leaves gaps of 6. Their upper ends reach y + 10
        // and vanish under the cream strip painted last.
        for (var x = -1200; x < 1200; x += 60)
            s.Fill(Shape.Rounded(10, new(x + 3, y + 10), new(x + 3, y - 22), new(x + 30, y - 40), new(x + 57, y - 22), new(x + 57, y + 10)), Palette.Teal);
        s.Box(-1200, y, 2400, 14, 0, Palette.Cream);
    }
}
