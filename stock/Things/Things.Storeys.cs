/*
 * Draws the parts of a house as separate pictures, and the whole house out of the same parts. Wall
 * paints the bare floor for Storey, SpoiltStorey and House; StoreyOpenings adds windows and a door
 * on a transparent layer of the same size, so it fits over any wall. House stacks the floors from
 * the bottom up and sets StoreyGable on top. All of them measure from their own middle, so the
 * shared size constants must hold for each part, or the stack comes apart.
 */
namespace Tovana.Stock;

/// <content>A house that is built floor by floor: plain walls first, then doors, windows and a roof.</content>
public static partial class Things
{
    /// <summary>The size of a floor, and how high the roof is.</summary>
    public const float StoreyWidth = 400, StoreyHeight = 130, StoreyRoof = 112;

    /// <summary>The colour of a wall that nobody has painted.</summary>
    public static Color Cement { get; } = Color.Rgb(0xB3B5C1);

    /// <summary>A wall, in layers as a machine lays them.</summary>
    public static Picture Storey(Color? color = null) => Make(StoreyWidth, StoreyHeight, p => Wall(p, color ?? Cement), $"{color}");

    /// <summary>A wall on which a second coat has run down.</summary>
    public static Picture SpoiltStorey(Color wall, Color coat) => Make(StoreyWidth, StoreyHeight, p =>
    {
        Wall(p, wall);
        // The coat's band reaches from y -5 up to 65, the top of the wall.
        var run = Craft.Box(0, 30, StoreyWidth, 70, 8);
        // Each drip begins at y 40, well inside the band, and ends at 20 - length: a length of 44
        // ends at -24. Joining them all into one shape first lets the coat be painted as a single
        // piece, without seams between drips.
        foreach (var (x, length) in new[] { (-172f, 74f), (-128, 44), (-84, 96), (-34, 58), (12, 104), (62, 50), (108, 86), (164, 62) })
            run = run.Add(Shape.Box(new(x - 19, 20 - length, 38, length + 20), 19));
        p.Solid(run, coat, 7);
        foreach (var (x, y, width) in new[] { (-140f, 44f, 60f), (-30, 36, 80), (90, 48, 70) })
            p.Fill(Craft.Box(x, y, width, 10, 5), coat.Lighter(0.22f));
    }, $"{wall} {coat}");

    /// <summary>Where a floor is still missing.</summary>
    public static Picture MissingStorey() => Make(StoreyWidth, StoreyHeight, static p =>
    {
        p.Fill(Craft.Box(0, 0, StoreyWidth - 12, StoreyHeight - 12, 8), Color.White.WithAlpha(0.38f));
        // Half the size of the pale box above, 194 and 59, so that the dashes run along its edge.
        var (x, y) = ((StoreyWidth / 2) - 6, (StoreyHeight / 2) - 6);
        foreach (var side in new[] { -1, 1 })
        {
            for (var at = -x + 18; at < x; at += 40)
                p.Fill(Craft.Box(at + 4, side * y, 24, 7, 3), Colors.Ink.WithAlpha(0.6f));
            // Three dashes, with their middles at y -38, 0 and 38.
            for (var at = -y + 20; at < y; at += 38)
                p.Fill(Craft.Box(side * x, at + 1, 7, 22, 3), Colors.Ink.WithAlpha(0.6f));
        }
    }, "");

    /// <summary>What makes a floor a home: windows with flowers, and on the ground a door.</summary>
    /// <param name="isLit">Whether light shines in its windows.</param>
    public static Picture StoreyOpenings(bool hasDoor = false, bool isLit = true) => Make(StoreyWidth, StoreyHeight, p =>
    {
        // The door can only take the middle place, which is why HouseDoor needs no x; without it
        // there are three windows.
        foreach (var x in new[] { -124, 0, 124 })
            if (x == 0 && hasDoor)
                HouseDoor(p);
            else
                HouseWindow(p, x, isLit);
    }, $"{hasDoor} {isLit}");

    /// <summary>The roof of a house of floors, with a chimney.</summary>
    public static Picture StoreyGable(Color? color = null) => Make(StoreyWidth + 70, StoreyRoof, p =>
    {
        var tiles = color ?? Colors.Red;
        // The chimney is painted before the roof, which hides its lower part; only what is above
        // the ridge at y 38 shows.
        p.Solid(Craft.Box(104, 14, 46, 76, 5), Color.Rgb(0xC9785A), 7);
        p.Fill(Craft.Box(104, 48, 58, 14, 5), Color.Rgb(0xA85E45));
        // The eaves reach to x -232 and 232, 32 beyond the walls on each side, hence the 70 of
        // extra width in the picture.
        p.Solid(Shape.Rounded(14, new(-232, -54), new(232, -54), new(150, 38), new(-150, 38)), tiles, 12);
        // The lower row starts 24 further left than the upper one, so that the tiles don't stand
        // in columns.
        foreach (var (y, first, count) in new[] { (16f, -126f, 7), (-10, -150, 8) })
            for (var i = 0; i < count; i++)
                p.Fill(Craft.Box(first + (i * 42), y, 26, 8, 4), tiles.Darker(0.13f));
    }, $"{color}");

    /// <summary>The whole house, from the ground up.</summary>
    public static Picture House(Color roof, params IReadOnlyList<Color> floors) => House(roof, true, floors);

    /// <inheritdoc cref="House(Color, IReadOnlyList{Color})"/>
    public static Picture House(Color roof, bool isLit, params IReadOnlyList<Color> floors)
    {
        // Three floors give 390 + 112 = 502. Their middles then lie at y -186, -56 and 74, and the
        // roof's at 195, so its picture begins at 139, just where the third floor ends. With no
        // floors only the roof is left, at y 0.
        var height = (floors.Count * StoreyHeight) + StoreyRoof;
        return Make(StoreyWidth + 70, height, p =>
        {
            // The first colour is the ground floor, the only one with a door.
            foreach (var (i, color) in floors.Index())
                p.At(0, (-height / 2) + ((i + 0.5f) * StoreyHeight), p =>
                {
                    Wall(p, color);
                    StoreyOpenings(hasDoor: i == 0, isLit).Draw(p);
                });
            p.At(0, (height - StoreyRoof) / 2, StoreyGable(roof).Draw);
        }, $"{roof} {isLit} {string.Join(' ', floors)}");
    }

    private static void Wall(Painter p, Color color)
    {
        p.Fill(Craft.Box(0, 0, StoreyWidth, StoreyHeight, 6), color);
        // Six seams, from y -43 to 47 in steps of 18; the bounds keep them clear of the strips at
        // foot and top.
        for (var y = (-StoreyHeight / 2) + 22; y < (StoreyHeight / 2) - 12; y += 18)
            p.Fill(Craft.Box(0, y, StoreyWidth, 3), color.Darker(0.08f));
        p.Fill(Craft.Box((StoreyWidth / 2) - 11, 0, 22, StoreyHeight, 6), color.Darker(0.1f));
        // Foot and top strips come last, over the seams and the shaded right end. In a stack the
        // dark foot of one floor lies on the light top of the one below and marks the joint.
        p.Solid(Craft.Box(0, (-StoreyHeight / 2) + 7, StoreyWidth, 14, 5), color.Darker(0.2f), 4);
        p.Fill(Craft.Box(0, (StoreyHeight / 2) - 5, StoreyWidth, 9, 4), color.Lighter(0.3f));
    }

    private static void HouseWindow(Painter p, float x, bool isLit)
    {
        p.Solid(Craft.Box(x, 10, 76, 78, 10), Color.Rgb(0xFFF9EE), 6);
        p.Fill(Craft.Box(x, 12, 58, 58, 6), Color.Rgb(isLit ? 0xFFE08Au : 0x7FA6C9u));
        p.Fill(Craft.Box(x, 12, 6, 58), Color.Rgb(0xFFF9EE));
        p.Fill(Craft.Box(x, 12, 58, 6), Color.Rgb(0xFFF9EE));
        p.Solid(Craft.Box(x, -36, 88, 20, 6), Colors.Wood, 6);
        // Four flowers stand 20 apart, from x - 30 to x + 30. Leaves go over the box, and each
        // blossom over its own leaves, 6 higher.
        foreach (var (i, color) in new[] { Colors.Red, Colors.Yellow, Colors.Pink, Colors.Red }.Index())
        {
            p.Fill(Shape.Circle(new(x - 30 + (i * 20), -24), 12), Colors.Green);
            p.Fill(Shape.Circle(new(x - 30 + (i * 20), -18), 7), color);
        }
    }

    private static void HouseDoor(Painter p)
    {
        // Frame and door both start at y -65, the lower edge of the wall; the frame shows 9 at the
        // sides and 10 above. The step is painted last and covers the foot of both.
        p.Fill(Shape.Box(new(-42, -65, 84, 112), 24), Color.Rgb(0xFFF9EE));
        p.Fill(Shape.Box(new(-33, -65, 66, 102), 18), Colors.Blue.Darker(0.1f));
        p.Fill(Shape.Circle(new(0, 8), 14), Color.Rgb(0xFFE08A));
        p.Fill(Shape.Circle(new(20, -22), 6), Colors.Yellow);
        p.Solid(Craft.Box(0, -60, 108, 12, 4), Colors.Steel.Darker(0.1f), 4);
    }
}
