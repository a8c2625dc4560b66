using static Tovana.Contents.Math.MM401.EMM401_ObjectType;

namespace Tovana.Contents.Math.MM401;

/// <summary>What hangs in the trees, brighter than their crowns, and what else grows in spring.</summary>
internal static class SpringPictures
{
    private const float Size = 108;

    private static readonly Color s_leaf = Color.Rgb(0x6DBE4B);

    private static readonly Dictionary<EMM401_ObjectType, Picture> s_all = new()
    {
        [CherryBlossomFlower01] = Draw("pink cherry blossom", static p => Cherry(p, Color.Rgb(0xF56E9E), Color.Rgb(0xFFE27A))),
        [CherryBlossomFlower02] = Draw("white cherry blossom", static p => Cherry(p, Color.Rgb(0xFFF9FB), Color.Rgb(0xEE5B8C))),
        [MagnoliaFlower01] = Draw("purple magnolia blossom", static p => Magnolia(p, Color.Rgb(0xB44FC4))),
        [MagnoliaFlower02] = Draw("white magnolia blossom", static p => Magnolia(p, Color.Rgb(0xFFFDF6))),
        [ForsythiaFlower01] = Draw("forsythia blossom", static p => Forsythia(p, Color.Rgb(0xFFB60F), 1)),
        [ForsythiaFlower02] = Draw("twig of forsythia", Twig),
    };

    public static Picture Of(EMM401_ObjectType type) => s_all[type];

    public static bool IsBlossom(int type) => s_all.ContainsKey((EMM401_ObjectType)type);

    /// <summary>A yellow dandelion beside two that wait for the wind.</summary>
    public static Picture Dandelions { get; } = Picture.Draw("dandelions", 190, 170, static p =>
    {
        foreach (var (x, top) in new[] { (-52f, 20f), (4, 56), (56, 6) })
            p.Stroke(Shape.Draw(o => o.Move(x * 0.3f, -80).Curve(x * 0.5f, -20, x, top)), s_leaf.Darker(0.1f), 8);
        foreach (var turn in new[] { -62f, -24, 24, 62 })
            p.At(Craft.Turned(0, -80, turn), static p => p.Fill(Shape.Polygon(new(-9, 0), new(9, 0), new(4, 30), new(12, 36), new(0, 64), new(-12, 36), new(-4, 30)), s_leaf));
        foreach (var (x, y) in new[] { (4f, 56f), (56, 6) })
            Clock(p, new(x, y));
        for (var i = 0; i < 14; i++)
            p.At(Craft.Turned(-52, 22, i * 360 / 14f), static p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 18), new(11, 24))), Color.Rgb(0xFFC21E)));
        p.Fill(Shape.Circle(new(-52, 22), 14), Color.Rgb(0xF5A20B));
    });

    public static Picture BirdHouse { get; } = Picture.Draw("bird house", 170, 330, static p =>
    {
        p.Solid(Craft.Box(0, -80, 20, 170, 5), Colors.Wood.Darker(0.15f), 5);
        p.Solid(Shape.Polygon(new(-56, 0), new(56, 0), new(56, 90), new(0, 136), new(-56, 90)), Colors.Blue.Lighter(0.2f), 8);
        p.Fill(Shape.Circle(new(0, 58), 25), Color.Rgb(0x3B3355));
        p.Fill(Craft.Box(0, 20, 12, 22, 5), Colors.Wood);
        foreach (var side in new[] { -1, 1 })
            p.At(Craft.Turned(side * 36, 118, side * -40), static p => p.Solid(Craft.Box(0, 0, 110, 20, 8), Colors.Red, 6));
    });

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Size, Size, draw);

    private static void Clock(Painter p, Vector2 at)
    {
        p.Fill(Shape.Circle(at, 27), Color.White.WithAlpha(0.75f));
        for (var i = 0; i < 12; i++)
            p.At(Craft.Turned(at.X, at.Y, i * 30), static p =>
            {
                p.Fill(Craft.Box(0, 14, 2.5f, 26), Color.Rgb(0xB9C4D6));
                p.Fill(Shape.Circle(new(0, 27), 5), Color.White);
            });
        p.Fill(Shape.Circle(at, 6), Color.Rgb(0x9A8A6A));
    }

    private static void Cherry(Painter p, Color petals, Color heart)
    {
        p.At(Craft.Turned(0, 0, 160), static p => p.Fill(Shape.Ellipse(Rect.Around(new(0, 40), new(22, 34))), s_leaf));
        for (var i = 0; i < 5; i++)
            p.At(Craft.Turned(0, 0, i * 72), p =>
            {
                var petal = Shape.Draw(static o => o.Move(0, 4).Curve(-34, 16, -20, 46).Line(0, 36).Line(20, 46).Curve(34, 16, 0, 4).Close());
                p.Fill(petal, petals.Darker(i % 2 * 0.05f));
                p.Stroke(petal, petals.Darker(0.12f), 2);
            });
        p.Fill(Shape.Circle(11), heart);
        for (var i = 0; i < 5; i++)
            p.At(Craft.Turned(0, 0, 36 + (i * 72)), p => p.Fill(Shape.Circle(new(0, 17), 3.5f), heart));
    }

    /// <summary>A cup of broad petals.</summary>
    private static void Magnolia(Painter p, Color petals)
    {
        p.Fill(Craft.Box(0, -42, 12, 20, 5), Color.Rgb(0x7C8092));
        foreach (var (turn, shade) in new[] { (-46f, 0.14f), (46, 0.14f), (-22, 0.06f), (22, 0.06f), (0, 0) })
            p.At(Craft.Turned(0, -36, turn), p =>
            {
                var petal = Shape.Draw(static o => o.Move(0, 0).Curve(-30, 36, 0, 82).Curve(30, 36, 0, 0).Close());
                p.Fill(petal, petals.Darker(shade));
                p.Fill(Shape.Ellipse(Rect.Around(new(0, 16), new(10, 26))), Color.Rgb(0xD977C8).WithAlpha(0.6f));
            });
    }

    private static void Forsythia(Painter p, Color petals, float size)
    {
        for (var i = 0; i < 4; i++)
            p.At(Craft.Turned(0, 0, 45 + (i * 90), size), p => p.Fill(Shape.Draw(static o => o.Move(0, 2).Curve(-26, 26, 0, 50).Curve(26, 26, 0, 2).Close()), petals.Darker(i % 2 * 0.07f)));
        p.Fill(Shape.Circle(9 * size), Color.Rgb(0xE07A10));
    }

    private static void Twig(Painter p)
    {
        p.Stroke(Shape.Draw(static o => o.Move(-40, -44).Curve(-10, 0, 42, 44)), Color.Rgb(0x8A5F45), 8);
        foreach (var (x, y) in new[] { (-24f, -18f), (4, 6), (30, 28) })
            p.At(x, y, static p => Forsythia(p, Color.Rgb(0xFFC928), 0.52f));
    }
}
