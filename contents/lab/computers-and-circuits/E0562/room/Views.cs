namespace Tovana.Contents.Exp.E0562;

/// <summary>What one sees from near in an open piece of furniture: a wall, and a board on which things lie.</summary>
internal static class Views
{
    /// <summary>How high the board is, seen from the middle.</summary>
    public const float Board = -190;

    private const float Width = 900, Height = 760, Wall = 40;

    /// <summary>Clothes hang on a rail.</summary>
    public static Picture Wardrobe { get; } = Draw("wardrobe", Color.Rgb(0x8EC5F0), static p =>
    {
        p.Fill(Craft.Box(0, 290, Width, 16, 8), Colors.Steel.Lighter(0.3f));
        foreach (var (i, name) in new[] { "dress", "t-shirt", "coat", "jeans", "kimono" }.Index())
        {
            var look = Pictures.Get(name);
            p.Faded(0.75f, p => p.Draw(look, Rect.Around(new((i - 2) * 165, 185), look.Size * (180 / look.Size.Y))));
        }
    });

    /// <summary>With a smaller drawer below it.</summary>
    public static Picture Drawer { get; } = Draw("drawer", Color.Rgb(0xD9A066), static p =>
    {
        foreach (var x in new[] { -300, 0, 300 })
            p.Fill(Craft.Box(x, 180, 270, 300, 20), Color.Rgb(0xC08A52));
    });

    /// <summary>White, and cold.</summary>
    public static Picture Fridge { get; } = Draw("fridge", Color.Rgb(0xCDE8F8), static p =>
    {
        p.Fill(Craft.Box(0, 90, Width, 12), Color.White.WithAlpha(0.9f));
        for (var i = -4; i <= 4; i++)
            p.Fill(Shape.Rounded(10, new((i * 98) - 26, 345), new((i * 98) + 26, 345), new(i * 98, 290 - (i * i * 37 % 50))), Color.White);
        foreach (var (x, y) in new[] { (-250, 190), (40, 230), (280, 170), (-90, 10), (210, -40) })
            p.Faded(0.7f, p => p.Draw(Pictures.Get("snowflake"), Rect.Around(new(x, y), new(54))));
    });

    /// <summary>Full of paper, so that nothing breaks.</summary>
    public static Picture Box { get; } = Draw("box", Color.Rgb(0xE9BE86), static p =>
    {
        for (var i = 0; i < 34; i++)
        {
            var (x, y) = (-430 + (i * 26), Board + 14 + (i * 47 % 44));
            p.Stroke(Shape.Draw(o => o.Move(x - 40, y - 26).Curve(x - 10, y + 30, x + 10, y).Curve(x + 24, y - 26, x + 50, y + 10)), i % 3 == 0 ? Color.White : Color.Rgb(0xFFE9B8), 12);
        }
    });

    /// <summary>The bright sheet on which a part introduces itself.</summary>
    public static Picture Sheet { get; } = Picture.Draw("sheet for a part of a computer", Width, Height, static p =>
    {
        var sheet = Craft.Box(0, 0, Width - Wall, Height - Wall, 48);
        p.Fill(sheet, Paint.Linear(new(0, 340), new(0, -340), Color.Rgb(0xEAF3FF), Color.Rgb(0xBFDDF7)));
        p.Within(sheet, static p =>
        {
            p.Fill(Shape.Circle(new(0, 20), 300), Color.White.WithAlpha(0.55f));
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -300), new(620, 110))), Color.Rgb(0x8CC3A8));
        });
    });

    /// <summary>Covers all that lies in there.</summary>
    public static Picture Shade { get; } = Picture.Draw("shade in furniture", Width, Height, static p => p.Fill(Room, Colors.Ink));

    private static Shape Room => Craft.Box(0, 6, Width - (2 * Wall), Height - (2 * Wall), 34);

    private static Picture Draw(string name, Color wall, Action<Painter> details) => Picture.Draw($"view into a {name}", Width + 60, Height + 60, p =>
    {
        p.Lift(Craft.Box(0, 0, Width, Height, 60), 20);
        p.Solid(Craft.Box(0, 0, Width, Height, 60), wall, 14);
        var room = Room;
        p.Fill(room, Paint.Linear(new(0, 340), new(0, -340), wall.Darker(0.26f), wall.Darker(0.1f)));
        p.Within(room, p =>
        {
            details(p);
            p.Fill(Craft.Box(0, Board - 10, Width, 44), wall.Lighter(0.3f));
            p.Fill(Craft.Box(0, Board - 46, Width, 28), wall.Darker(0.16f));
            p.Fill(Craft.Box(0, Board - 160, Width, 200), wall.Darker(0.3f));
        });
    });
}
