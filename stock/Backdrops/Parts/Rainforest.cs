namespace Tovana.Stock;

/// <summary>What grows where it is always warm and wet, as those see it who live high up in the trees.</summary>
internal static class Rainforest
{
    private static readonly Crown[] s_crowns =
    [
        new((-128, -26, 66), (-74, 18, 80), (0, 40, 92), (76, 20, 80), (130, -24, 66), (0, -34, 120)),
        new((-118, -30, 72), (-52, 34, 84), (48, 30, 86), (122, -28, 70), (0, -38, 118)),
        new((-134, -34, 62), (-92, 10, 66), (-28, 44, 78), (48, 46, 76), (104, 8, 70), (134, -36, 60), (0, -40, 122)),
    ];

    private static readonly Crown s_umbrella = new((-190, -6, 58), (-118, 24, 72), (-30, 48, 84), (64, 42, 80), (144, 16, 66), (202, -10, 50));

    /// <summary>Treetop beside treetop, across the whole picture; all below them is leaves.</summary>
    /// <param name="y">How high they reach about.</param>
    /// <param name="size">Near ones are larger than those far away.</param>
    /// <param name="start">Another one for each row, so that no two look alike.</param>
    public static void Treetops(this Scenery s, float y, float size, int start = 0)
    {
        // A row ends as it has begun, so that its edges fit together.
        var count = 3 * Math.Max(2, (int)MathF.Round(3 / size));
        var step = Backdrop.Width / count;
        s.Fill(Shape.Box(Rect.FromEdges(Skies.All.Left, Skies.All.Bottom, Skies.All.Right, y - (100 * size))), s.Light.Leaves(1).Darker(0.2f));
        // Those behind come first, and stand in the gaps between the others.
        foreach (var (shift, lift) in new[] { (0.5f, 36f), (0, 0) })
            for (var i = -1; i <= count; i++)
            {
                var kind = ((i + start + count) % count) + (shift > 0 ? 1 : 0);
                s.At(Skies.All.Left + ((i + shift + 0.15f) * step), y + ((lift - 120 + (kind % 4 * 11)) * size), size, s => s_crowns[kind % 3].Draw(s, Green(s, kind)));
            }
    }

    /// <summary>Flowers that grow high up on the trees, where the light is.</summary>
    public static void Orchids(this Scenery s, Rect area, int count, int start = 0)
    {
        if (s.Light.IsWinter)
            return;
        Color[] colors = [Palette.Rose, Palette.White, Palette.Honey, Palette.Lilac];
        foreach (var (i, at) in Scatter.Over(area, count, start).Index())
            foreach (var (x, y, size) in new[] { (-15f, -7f, 0.85f), (16, -2, 0.8f), (0, 14, 1) })
                s.Blossom(at + new Vector2(x, y), colors[i % colors.Length], size);
    }

    /// <summary>A giant that grows above all others, with its branches spread like an umbrella.</summary>
    public static void Giant(this Scenery s, float x, float y, float size, int kind = 0) => s.At(x, y, size, s =>
    {
        var bark = Palette.Clay.Darker(0.12f);
        s.Fill(Shape.Draw(static o => o.Move(-34, -420).Curve(-20, -120, -18, 190).Line(18, 190).Curve(20, -120, 34, -420).Close()), bark);
        s.Fill(Shape.Draw(static o => o.Move(6, -420).Curve(8, -120, 6, 190).Line(18, 190).Curve(20, -120, 34, -420).Close()), bark.Lighter(0.18f));
        foreach (var (reach, lift) in new[] { (-150, 74), (140, 78), (-70, 120), (76, 118) })
            s.Line(bark, 15, Shape.Draw(o => o.Move(0, 130).Curve(reach * 0.45f, 150, reach, 160 + lift)));
        s.At(0, 250, 1, s => s_umbrella.Draw(s, Green(s, kind)));
        s.At(-104, 186, 0.42f, s => s_umbrella.Draw(s, Green(s, kind + 2)));
    });

    /// <summary>A climbing plant that hangs down from a branch.</summary>
    public static void Liana(this Scenery s, float x, float top, float length, float sway = 26)
    {
        var green = s.Light.Leaves(1).Darker(0.1f);
        Vector2 At(float share) => new(x + (sway * MathF.Sin(share * 5)), top - (length * share));
        s.Line(green, 8, [.. Enumerable.Range(0, 21).Select(i => At(i / 20f))]);
        for (var i = 1; i < length / 46; i++)
        {
            var side = i % 2 == 0 ? 1 : -1;
            s.At(Matrix3x2.CreateScale(side, 1) * Matrix3x2.CreateTranslation(At(i * 46 / length)), s =>
                s.Fill(Shape.Soft(new(0, 2), new(16, 13), new(36, 4), new(18, -11)), green.Lighter(i % 3 * 0.1f)));
        }
    }

    /// <summary>A mountain with a flat top, from which water falls.</summary>
    public static void TableMountain(this Scenery s, float x, float y, float size) => s.At(x, y, size, s =>
    {
        var rock = Palette.Sage.Darker(0.16f);
        var mountain = Shape.Rounded(34, new(-330, 0), new(-236, 250), new(-120, 282), new(150, 268), new(232, 226), new(340, 0));
        s.Fill(mountain, rock, rock.Lighter(0.4f));
        s.Within(mountain, s =>
        {
            foreach (var (left, width) in new[] { (-190f, 34f), (-88, 24), (96, 40), (176, 26) })
                s.Fill(Shape.Polygon(new(left, 280), new(left + width, 280), new(left + (width * 1.5f), 0), new(left - 12, 0)), rock.Lighter(0.14f));
            s.Box(-340, 238, 700, 60, 20, Palette.Leaf);
            s.Fill(Shape.Polygon(new(0, 262), new(26, 262), new(38, 0), new(-12, 0)), Palette.White);
        });
        s.Oval(12, 14, 130, 46, Palette.White.WithAlpha(0.7f));
    });

    /// <summary>A way of boards from tree to tree, with a rope behind it to hold on to.</summary>
    public static void Walkway(this Scenery s, float y)
    {
        const int Posts = 6, Boards = 2;
        const float Width = Backdrop.Width, Left = -Width / 2, Apart = Width / Posts, Rail = 96;
        var rope = Palette.Straw.Darker(0.12f);
        for (var i = -1; i < Posts; i++)
        {
            var x = Left + ((i + 0.5f) * Apart);
            foreach (var height in new[] { Rail, Rail * 0.5f })
                s.Line(rope, 8, Shape.Draw(o => o.Move(x, y + height).Curve(x + (Apart / 2), y + height - 26, x + Apart, y + height)));
        }
        for (var i = 0; i < Posts; i++)
            s.Box(Left + ((i + 0.5f) * Apart) - 13, y - 20, 26, Rail + 34, 8, Palette.Oak);

        var top = y;
        foreach (var (row, height) in new[] { 30f, 36, 43, 51 }.Index())
        {
            s.Fill(s.Ground(Shape.Box(Rect.FromEdges(Left, top - height, -Left, top))), Palette.Wood.Darker(0.1f));
            // Each board begins elsewhere than the one before it, and is nailed down at both ends.
            for (var i = -1; i < Boards; i++)
            {
                var (x, width) = (Left + ((i + ((row * 0.37f) % 1)) * Width / Boards), Width / Boards);
                s.Box(x + 1.5f, top - height + 3, width - 3, height - 3, 2, Palette.Wood.Lighter(0.1f + (row % 2 * 0.05f)));
                s.Box(x + 90, top - (height * 0.55f), width * 0.4f, 3, 1, Palette.Wood);
                s.Box(x + (width * 0.58f), top - (height * 0.4f), width * 0.32f, 3, 1, Palette.Wood);
                foreach (var nail in new[] { 16, width - 16 })
                    s.Circle(x + nail, top - (height * 0.5f), 4, Palette.Bark);
            }
            top -= height;
        }
        s.Box(Left, top - 24, Width, 24, 0, Palette.Bark);
    }

    private static Color Green(Scenery s, int kind) => s.Light.Leaves(kind % 3).Darker(kind % 2 * 0.06f);
}
