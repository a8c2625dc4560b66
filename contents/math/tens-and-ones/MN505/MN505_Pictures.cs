namespace Tovana.Contents.Math.MN505;

/// <summary>What is drawn for the village.</summary>
internal static class MN505_Pictures
{
    private static readonly Vector2 s_square = new(-150, -40);

    private static readonly (float X, float Y, string Plant)[] s_plants =
    [
        (-880, 330, "deciduous-tree"), (-700, 390, "evergreen-tree"), (-380, 400, "deciduous-tree"), (-330, 60, "tulip"), (-20, 90, "deciduous-tree"), (350, 370, "evergreen-tree"),
        (330, 20, "sunflower"), (800, 330, "deciduous-tree"), (720, -60, "evergreen-tree"), (-760, -120, "evergreen-tree"), (-820, -400, "deciduous-tree"), (-240, -330, "deciduous-tree"),
        (-60, -430, "tulip"), (280, -400, "evergreen-tree"), (830, -380, "deciduous-tree"), (-1050, 80, "deciduous-tree"), (1050, 90, "evergreen-tree"),
    ];

    /// <summary>The village from above: ways lead from its square to the doors.</summary>
    public static Picture Map(IReadOnlyList<Vector2> houses) => Picture.Draw("map of a village", 2400, 1080, p =>
    {
        p.Fill(Shape.Box(new(-1200, -540, 2400, 1080)), Color.Rgb(0xA9DB7C));
        foreach (var (x, y, width) in new[] { (-700, 230, 700), (620, -260, 800), (100, 420, 900) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(width, width * 0.4f))), Color.Rgb(0xB8E48C));
        foreach (var (color, width) in new[] { (Color.Rgb(0xD9BE86), 72f), (Color.Rgb(0xF3E1B5), 56f) })
        {
            foreach (var house in houses)
            {
                var door = house - new Vector2(0, 100);
                p.Stroke(Shape.Draw(o => o.Move(s_square.X, s_square.Y).Curve((s_square.X + door.X) / 2, door.Y - 30, door.X, door.Y)), color, width);
            }
            p.Fill(Shape.Ellipse(Rect.Around(s_square, new(180 + width, 90 + width))), color);
        }
        p.Draw(Pictures.Get("fountain"), Rect.Around(s_square + new Vector2(0, 40), new(150)));
        foreach (var (x, y, plant) in s_plants)
            p.Draw(Pictures.Get(plant), Rect.Around(new(x, y), new(plant is "tulip" or "sunflower" ? 70 : 130)));
    });

    /// <summary>A wooden sign on a post.</summary>
    public static Picture Sign(int number) => Picture.Draw($"village sign {number}", 250, 200, p =>
    {
        p.Fill(Craft.Box(0, -40, 24, 118, 6), Colors.Wood.Darker(0.2f));
        p.Solid(Craft.Box(0, 24, 244, 146, 28), Colors.Wood, 10);
        p.Fill(Craft.Box(0, 28, 212, 114, 18), Color.Rgb(0xFFF6DF));
        p.Text($"{number}", Rect.Around(new(0, 28), new(200, 114)), new TextStyle { Font = Fonts.Letters, Size = 112, Color = Colors.Ink, Align = new(0.5f) });
    });
}
