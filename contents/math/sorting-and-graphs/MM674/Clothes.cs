namespace Tovana.Contents.Math.MM674;

/// <summary>What a witch wears, in any colour.</summary>
internal static class Clothes
{
    public const float Size = 200;

    private static readonly Color s_gold = Color.Rgb(0xFFD257);

    public static Picture Hat(Color color) => Picture.Draw($"hat {color}", Size, Size, p =>
    {
        p.Solid(Shape.Ellipse(Rect.Around(new(0, -62), new(192, 52))), color.Darker(0.12f), 6);
        p.Solid(Shape.Rounded(10, new(-62, -58), new(-26, 40), new(34, 94), new(30, 40), new(62, -58)), color, 6);
        p.Fill(Shape.Rounded(4, new(-60, -54), new(-50, -24), new(50, -24), new(60, -54)), s_gold);
        p.Fill(Craft.Box(0, -39, 34, 34, 6), Color.White);
        p.Fill(Craft.Box(0, -39, 18, 18, 3), s_gold);
    });

    public static Picture Dress(Color color) => Picture.Draw($"dress {color}", Size, Size, p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Rounded(9, new(side * 24, 84), new(side * 84, 30), new(side * 62, 8), new(side * 24, 40)), color.Lighter(0.15f), 5);
        p.Solid(Shape.Rounded(12, new(-32, 90), new(32, 90), new(28, 10), new(84, -90), new(-84, -90), new(-28, 10)), color, 7);
        p.Fill(Craft.Box(0, 6, 64, 16, 5), s_gold);
        foreach (var (x, y) in new[] { (-34, -58), (0, -34), (36, -62) })
            p.Fill(Shape.Star(5, 13, 6).Move(x, y), s_gold);
        p.Fill(Shape.Pie(new(0, 92), 20, 180, 180), color.Darker(0.3f));
    });

    public static Picture Shoe(Color color) => Picture.Draw($"shoe {color}", Size, Size, p =>
    {
        p.Fill(Craft.Box(-52, -76, 42, 30, 4), color.Darker(0.4f));
        p.Solid(Shape.Rounded(14, new(-78, 70), new(0, 70), new(4, 0), new(52, -22), new(96, 10), new(84, -66), new(-78, -66)), color, 7);
        p.Fill(Craft.Box(-38, 62, 88, 24, 10), color.Lighter(0.35f));
        p.Fill(Craft.Box(8, -20, 40, 34, 7), s_gold);
        p.Fill(Craft.Box(8, -20, 20, 15, 3), color);
    });
}
