namespace Tovana.Contents.Exp.E0161;

/// <summary>The map of the woods around papa bear's house.</summary>
internal static class WoodsMap
{
    private static readonly Vector2 s_size = new(1640, 940);

    private static readonly Vector2[] s_trees =
    [
        new(-700, 60), new(-600, 150), new(-690, 330), new(-520, 370), new(10, 380), new(160, 330), new(-60, -330), new(-560, -20),
        new(690, 380), new(390, 360), new(330, -380), new(690, -130), new(700, -330), new(-720, -110),
    ];

    public static Picture Sheet { get; } = Picture.Draw("map of the woods", s_size.X, s_size.Y, static p =>
    {
        p.Fill(Craft.Box(0, 0, s_size.X, s_size.Y, 40), Color.Rgb(0xFBE9C6));
        p.Fill(Craft.Box(0, 0, s_size.X - 50, s_size.Y - 50, 30), Color.Rgb(0xCFE3A0));
        p.Fill(Shape.Ellipse(Rect.Around(new(335, 190), new(190, 95))), Color.Rgb(0x8CCBEB));
        foreach (var (i, tree) in s_trees.OrderByDescending(static tree => tree.Y).Index())
            p.Draw(Pictures.Get(i % 3 == 0 ? "deciduous tree" : "evergreen tree"), Rect.Around(tree, new(110)));
        p.Draw(Pictures.Get("house"), Rect.Around(new(650, 160), new(210)));
    });

    public static Picture Mud { get; } = Picture.Draw("mud", 180, 130, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -20), new(176, 80))), Color.Rgb(0x8A5B3C));
        p.Fill(Shape.Ellipse(Rect.Around(new(-14, -10), new(110, 40))), Color.Rgb(0xA87450));
        foreach (var (x, y) in new[] { (-50, 40), (0, 56), (46, 36) })
            p.Fill(Shape.Circle(new(x, y), 9), Color.Rgb(0x8A5B3C));
    });

    public static Picture Pin(Color color) => Picture.Draw($"pin {color}", 110, 150, p =>
    {
        p.Solid(Shape.Polygon(new(-36, 6), new(36, 6), new(0, -74)), color, 4);
        p.Solid(Shape.Circle(new(0, 24), 48), color, 6);
        p.Fill(Shape.Circle(new(0, 24), 20), Color.White);
    });
}
