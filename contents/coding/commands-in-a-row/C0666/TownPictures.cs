/*
 * Draws the terraces, bushes and houses of a town seen from above, with a strip of each front
 * below the roof. Terrace and Bush are drawn as one picture each, while House varies paint, door
 * and roof by its number. The small painters at the end add windows, chimneys and skylights at a
 * given place. Later shapes cover earlier ones, so the order of the calls matters.
 */
namespace Tovana.Contents.Coding.C0666;

/// <summary>A town as one sees it from above.</summary>
internal static class TownPictures
{
    private const float Size = 240;

    private static readonly Color[] s_paints = [Color.Rgb(0xE8765A), Color.Rgb(0xF2B34C), Color.Rgb(0xC987C4), Color.Rgb(0x5DA9C9)];

    private static readonly Color s_lit = Color.Rgb(0xFFE08A), s_glass = Color.Rgb(0xBFE3F2);

    /// <summary>A round tower with a terrace on top.</summary>
    public static Picture Terrace { get; } = Picture.Draw("terrace", Size, Size, static p =>
    {
        var wall = Shape.Draw(static o => o.Move(-108, 26).Line(-108, -66).Curve(-104, -124, 104, -124, 108, -66).Line(108, 26).Close());
        p.Solid(wall, Colors.Cream.Darker(0.08f), 8);
        foreach (var x in new[] { -56, 56 })
            Window(p, new(x, -80), s_glass);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 26), new(220, 172))), Colors.Cream);
        var floor = Shape.Ellipse(Rect.Around(new(0, 26), new(190, 144)));
        p.Fill(floor, Colors.Wood.Lighter(0.25f));
        // The boards are 220 wide but the floor only 190, so they are clipped to its ellipse. The
        // loop lays six of them, from y -30 to 90.
        p.Within(floor, static p =>
        {
            for (var y = -30; y <= 90; y += 24)
                p.Fill(Craft.Box(0, y, 220, 4), Colors.Wood);
        });
    });

    public static Picture Bush { get; } = Picture.Draw("bush", 150, 100, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -36), new(146, 26))), Colors.Shadow);
        // The large middle ball comes last, over the two at the sides. Its size of 42 is above 40,
        // which gives it the lighter green.
        foreach (var (x, y, size) in new[] { (-40f, -8f, 32f), (40, -8, 32), (0, 6, 42) })
            p.Fill(Shape.Circle(new(x, y), size), Colors.Green.Darker(size > 40 ? 0.12f : 0.22f));
        p.Fill(Shape.Circle(new(-10, 20), 16), Colors.Green);
    });

    /// <summary>A house with a flat roof. One sees its front, too.</summary>
    /// <param name="number">Each is painted in another colour than the next.</param>
    /// <param name="isLit">Whether there is light behind its windows.</param>
    public static Picture House(int number, bool isLit) => Picture.Draw($"town house {number % 12} {isLit}", Size, Size, p =>
    {
        // Four paints and three layouts come round together after 12 houses, which is why the
        // picture's name takes the number modulo 12. House 5 gets paint 1 and layout 2. The number
        // must not be negative, since its remainder is used as an index.
        var (paint, glass) = (s_paints[number % s_paints.Length], isLit ? s_lit : s_glass);
        p.Solid(Craft.Box(0, -50, Size - 10, 132, 8), paint, 8);
        // One of the three places holds the door instead of a window: the right one for remainder
        // 0, the middle one for 1, the left one for 2.
        foreach (var x in new[] { -72, 0, 72 })
            if (x != 72 - (number % 3 * 72))
                Window(p, new(x, -80), glass);
            else
                p.Fill(Craft.Box(x, -88, 40, 56, 8), paint.Darker(0.35f));
        p.Fill(Craft.Box(0, 34, Size - 2, 166, 16), Colors.Cream);
        p.Fill(Craft.Box(0, 34, Size - 34, 134, 8), paint.Lighter(0.45f).Darker(0.08f));
        // Both boxes end at y -33, but this one reaches only to 89 and the darker one to 101. The
        // 12 left over look like the shade of the roof's rim.
        p.Fill(Craft.Box(0, 28, Size - 34, 122, 8), paint.Lighter(0.45f));
        if (number % 3 == 0)
            Chimney(p, new(70, 74));
        else
            Skylight(p, new(number % 3 == 1 ? -60 : 60, 70), glass);
    });

    private static void Window(Painter p, Vector2 at, Color glass)
    {
        // The cream box is 12 larger each way than the glass, which leaves a frame of 6 on every
        // side.
        p.Fill(Craft.Box(at.X, at.Y, 46, 42, 6), Colors.Cream);
        p.Fill(Craft.Box(at.X, at.Y, 34, 30, 3), glass);
    }

    private static void Chimney(Painter p, Vector2 at)
    {
        p.Solid(Craft.Box(at.X, at.Y, 46, 46, 8), Color.Rgb(0xC9785A), 8);
        p.Fill(Craft.Box(at.X, at.Y + 4, 24, 24, 5), Color.Rgb(0x5A4038));
    }

    private static void Skylight(Painter p, Vector2 at, Color glass)
    {
        p.Solid(Craft.Box(at.X, at.Y, 64, 46, 8), Colors.Cream, 6);
        p.Fill(Craft.Box(at.X, at.Y + 2, 48, 28, 4), glass);
        p.Fill(Craft.Box(at.X, at.Y + 2, 5, 28), Colors.Cream);
    }
}
