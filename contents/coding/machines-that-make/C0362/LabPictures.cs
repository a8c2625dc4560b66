/*
 * Draws what the lab is made of, from the wall to the icons of the tools. The pictures are made
 * once and shared, except for Beam, which draws a new one of the asked height at each call. A
 * picture has its origin in its middle and y goes up; Tap and Lamp move the origin to the middle
 * of their lower edge, where C0362Scene lets the stream begin. The shared colours stand above the
 * pictures because static initialisers run in the order of the text.
 */
namespace Tovana.Contents.Coding.C0362;

/// <summary>What a lab at the North Pole has: a wall with a wide window, tools that hang from the ceiling, pots and ice.</summary>
internal static class LabPictures
{
    public const float PotHeight = 84, IceSize = 190, ToolHeight = 900;

    private static readonly Color s_wall = Color.Rgb(0xC7DDEA), s_frame = Color.Rgb(0x7F9DB8), s_ice = Color.Rgb(0xA9E0F7);

    /// <summary>One looks through it at what stands outside.</summary>
    public static Picture Wall { get; } = Picture.Draw("wall of the lab", 2400, 1080, static p =>
    {
        // Spans x from -610 to 690 and y from -50 to 350. It is cut out of the wall and of its
        // seams alike, so nothing crosses the opening; the frame is drawn later, over the cut
        // edge.
        var window = Craft.Box(40, 150, 1300, 400, 110);
        p.Fill(Craft.Box(0, 0, 2400, 1080).Cut(window), s_wall);
        for (var x = -1100; x <= 1100; x += 200)
            p.Fill(Craft.Box(x, 0, 4, 1080).Cut(window), s_wall.Darker(0.07f));
        p.Fill(Craft.Box(0, -400, 2400, 300), Color.Rgb(0x9DB7C9));
        p.Stroke(window, s_frame, 26);
        p.Stroke(window, Color.White.WithAlpha(0.6f), 8);
        foreach (var x in new[] { -390, 470 })
            p.Fill(Craft.Box(x, 150, 16, 400), s_frame);
        foreach (var (picture, x, y, size) in new[] { ("alembic", 970f, 64f, 120f), ("microscope", -830, 68, 140), ("telescope", 900, 290, 130) })
            p.Draw(Pictures.Get(picture), Rect.Around(new(x, y), new(size)));
        Thermometer(p, new(-800, 250));
        Tubes(p, new(850, 10));
        // The shelves come last, to cover the feet of what stands on them: the microscope reaches
        // down to 68 - 70 = -2, and the upper edge of its shelf is at -6 + 9 = 3.
        foreach (var (x, y) in new[] { (-830, -6), (920, 0), (920, 220) })
            p.Solid(Craft.Box(x, y, 290, 18, 8), Color.White, 6);
    });

    /// <summary>It hangs on a nail.</summary>
    private static void Thermometer(Painter p, Vector2 at)
    {
        p.Solid(Craft.Box(at.X, at.Y, 64, 210, 24), Color.White, 7);
        p.Fill(Shape.Circle(at + new Vector2(0, 84), 8), Colors.Steel.Darker(0.3f));
        p.Fill(Craft.Box(at.X, at.Y - 6, 14, 130, 7), Color.Rgb(0xD8DEE8));
        // The column reaches from -75 to -9, so its lower end disappears in the bulb, which is
        // drawn over it around -74.
        p.Fill(Craft.Box(at.X, at.Y - 42, 14, 66, 7), Colors.Red);
        p.Fill(Shape.Circle(at - new Vector2(0, 74), 18), Colors.Red);
        for (var y = -30; y <= 50; y += 20)
            p.Fill(Craft.Box(at.X + 19, at.Y + y, 12, 4), Colors.Ink.Lighter(0.3f));
    }

    /// <summary>Three test tubes in their stand, whose feet are here.</summary>
    private static void Tubes(Painter p, Vector2 at)
    {
        foreach (var (x, color) in new[] { (-40f, Colors.Green), (0, Colors.Pink), (40, Colors.Yellow) })
        {
            // Glass first, then the filling, 3 narrower on each side and up to 67 of 114. The bars
            // of the stand follow, so that they pass in front of the tubes.
            p.Fill(Craft.Box(at.X + x, at.Y + 62, 26, 104, 13), Color.White.WithAlpha(0.85f));
            p.Fill(Craft.Box(at.X + x, at.Y + 40, 20, 54, 10), color);
        }
        p.Solid(Craft.Box(at.X, at.Y + 66, 136, 14, 5), Colors.Wood, 4);
        p.Solid(Craft.Box(at.X, at.Y + 8, 136, 16, 5), Colors.Wood, 5);
        foreach (var side in new[] { -62, 62 })
            p.Fill(Craft.Box(at.X + side, at.Y + 38, 10, 64), Colors.Wood);
    }

    public static Picture Pot { get; } = Picture.Draw("pot", 130, PotHeight, static p =>
    {
        // The body ends at -42, the lower edge of the picture, so a pot placed at half its height
        // stands on the belt. The rim then covers the body's upper edge.
        p.Solid(Shape.Polygon([new(-46, 24), new(46, 24), new(34, -42), new(-34, -42)]), Color.Rgb(0xE58A5A), 8);
        p.Solid(Craft.Box(0, 28, 120, 26, 10), Color.Rgb(0xF09C6C), 6);
    });

    public static Picture Ice { get; } = Picture.Draw("ice", IceSize, IceSize, static p =>
    {
        var block = Craft.Box(0, 0, IceSize - 6, IceSize - 6, 30);
        // Thin enough that the thing behind it in the scene shows through.
        p.Fill(block, s_ice.WithAlpha(0.42f));
        p.Stroke(block, Color.White.WithAlpha(0.85f), 8);
        p.Fill(Craft.Box(-56, 30, 16, 80, 8), Color.White.WithAlpha(0.75f));
        p.Fill(Craft.Box(-32, 52, 12, 36, 6), Color.White.WithAlpha(0.6f));
    });

    public static Picture Puddle { get; } = Picture.Draw("puddle", 230, 26, static p => p.Fill(Shape.Ellipse(new(-112, -12, 224, 24)), s_ice));

    public static Picture Icicles { get; } = Picture.Draw("icicles", IceSize + 20, 130, static p =>
    {
        p.Fill(Craft.Box(0, 52, IceSize + 16, 26, 12), Color.Rgb(0xE3F6FF));
        for (var i = 0; i < 6; i++)
        {
            // Six icicles from x = -82.5 to 82.5, long ones down to -58 and short ones down to -14
            // by turns. Their upper ends at 46 lie within the bar of snow, which spans 39 to 65.
            var (x, tip) = ((i - 2.5f) * 33, i % 2 == 0 ? -58f : -14);
            p.Fill(Shape.Polygon([new(x - 15, 46), new(x + 15, 46), new(x, tip)]), i % 2 == 0 ? Color.Rgb(0xD2F0FF) : Color.Rgb(0xF1FBFF));
        }
    });

    /// <summary>A tap on a long pipe; water comes out at the middle of its lower edge.</summary>
    public static Picture Tap { get; } = Picture.Draw("tap of the lab", 190, ToolHeight, static p => p.At(0, -ToolHeight / 2, static p =>
    {
        // The pipe runs from 140 to 900, the picture's upper edge, so that it still reaches past
        // the top of the wall when the tap is down. The blue body begins where the pipe ends.
        p.Solid(Craft.Box(0, 520, 34, 760, 6), Colors.Steel, 0);
        p.Fill(Craft.Box(-8, 520, 8, 760, 4), Color.White.WithAlpha(0.5f));
        p.Solid(Craft.Box(0, 92, 86, 96, 24), Colors.Blue, 10);
        p.Solid(Craft.Box(0, 28, 52, 56, 10), Colors.Steel, 8);
        p.Fill(Craft.Box(58, 96, 40, 14, 5), Colors.Steel.Darker(0.2f));
        p.Solid(Craft.Box(80, 96, 24, 70, 12), Colors.Red, 6);
    }));

    /// <summary>A warm lamp on a long arm.</summary>
    public static Picture Lamp { get; } = Picture.Draw("warm lamp", 190, ToolHeight, static p => p.At(0, -ToolHeight / 2, static p =>
    {
        p.Solid(Craft.Box(0, 520, 34, 760, 6), Colors.Steel, 0);
        p.Fill(Craft.Box(-8, 520, 8, 760, 4), Color.White.WithAlpha(0.5f));
        // Drawn after the arm and up to 148, so it covers the arm's end at 140.
        p.Solid(Craft.Box(0, 118, 74, 60, 16), Colors.Orange.Darker(0.1f), 8);
        p.Solid(Shape.Polygon([new(-40, 100), new(40, 100), new(84, 26), new(-84, 26)]), Colors.Orange, 10);
        p.Fill(Craft.Box(0, 18, 150, 22, 11), Color.Rgb(0xFFF0A8));
    }));

    /// <summary>The light of the lamp, which ends on the belt.</summary>
    public static Picture Beam(float height) => Picture.Draw("warm light", 260, height, p =>
    {
        // Three cones lie over each other, each narrower than the last. Their strengths add up to
        // about 0.67 in the middle, while the rim keeps 0.28, so the light fades outwards without
        // a gradient.
        foreach (var (width, strength) in new[] { (1f, 0.28f), (0.72f, 0.3f), (0.44f, 0.34f) })
            p.Fill(Shape.Polygon([new(-66 * width, height / 2), new(66 * width, height / 2), new(126 * width, -height / 2), new(-126 * width, -height / 2)]), Color.Rgb(0xFFC531).WithAlpha(strength));
    });

    /// <summary>
    /// Any tool but Water gets the lamp, so a new tool needs a case of its own here.
    /// </summary>
    public static Picture Icon(ETool tool) => tool == ETool.Water ? Pictures.Get("droplet") : s_lampIcon;

    private static readonly Picture s_lampIcon = Picture.Draw("warm lamp icon", 200, 200, static p =>
    {
        // The light goes first, and the shade then covers its upper edge.
        p.Fill(Shape.Polygon([new(-44, 10), new(44, 10), new(84, -88), new(-84, -88)]), Color.Rgb(0xFFC531).WithAlpha(0.75f));
        p.Solid(Craft.Box(0, 76, 46, 40, 10), Colors.Orange.Darker(0.15f), 6);
        p.Solid(Shape.Polygon([new(-34, 66), new(34, 66), new(72, 8), new(-72, 8)]), Colors.Orange, 8);
    });
}
