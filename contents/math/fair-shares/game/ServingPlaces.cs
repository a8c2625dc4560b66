namespace Tovana.Contents.Math.FairShares;

/// <summary>What things lie on: trays at the lower edge of the screen, and what stands before each friend. All can be counted on.</summary>
public static class ServingPlaces
{
    private static readonly Vector2 s_tray = new(1460, 330);

    /// <summary>A tray of coloured wood.</summary>
    public static Picture Tray(Color color) => Draw($"tray in {color}", s_tray, p =>
    {
        var tray = Craft.Box(0, -12, 1430, 310, 50);
        p.Lift(tray, 12);
        p.Fill(tray, Color.Lerp(color, Colors.Wood, 0.35f));
        p.Fill(Craft.Box(0, -8, 1394, 280, 38), Color.Lerp(color, Color.White, 0.62f));
    });

    /// <summary>A bank of snow.</summary>
    public static Picture Snow(Color color) => Draw($"snow in {color}", s_tray, p =>
    {
        var bank = Shape.Draw(static o => o.Move(-715, -170).Line(-715, 60).Curve(-700, 140, -600, 136).Curve(-430, 165, -260, 138).Curve(-60, 165, 140, 140).Curve(340, 166, 520, 136).Curve(690, 150, 715, 60).Line(715, -170).Close());
        p.Lift(bank, 14);
        p.Solid(bank, Color.Rgb(0xF6FBFF), 14);
        p.Fill(Craft.Box(0, -22, 1390, 260, 60), Color.Lerp(color, Color.White, 0.72f));
    });

    /// <summary>A table of steel with rivets and a coloured mat.</summary>
    public static Picture Steel(Color color) => Draw($"steel in {color}", s_tray, p =>
    {
        var table = Craft.Box(0, -12, 1430, 310, 26);
        p.Lift(table, 12);
        p.Solid(table, Color.Rgb(0x9AA6C4), 14);
        p.Fill(Craft.Box(0, -8, 1372, 262, 18), Color.Lerp(color, Color.Rgb(0x2F3358), 0.45f));
        foreach (var (x, y) in new[] { (-700, 128), (700, 128), (-700, -150), (700, -150) })
            p.Fill(Shape.Circle(new(x, y), 8), Color.Rgb(0x5F6A8A));
    });

    /// <summary>Logs that float.</summary>
    public static Picture Raft { get; } = Draw("raft", s_tray, static p =>
    {
        for (var i = 0; i < 6; i++)
        {
            var (y, wood) = (108 - (i * 54), Colors.Wood.Sunny(i % 2 == 0 ? 0.42f : 0.34f));
            p.Solid(Craft.Box(i % 2 == 0 ? 6 : -6, y, 1424, 52, 24), wood, 10);
            p.Fill(Shape.Ellipse(Rect.Around(new(i % 2 == 0 ? -694 : -706, y + 2), new(26, 40))), wood.Lighter(0.4f));
        }
        foreach (var x in new[] { -600, 600 })
            p.Fill(Craft.Box(x, -20, 22, 320, 10), Color.Rgb(0xF3E2B5));
    });

    /// <summary>How high a table is, from its legs' feet to its top.</summary>
    public const float TableHeight = 520;

    /// <summary>A table that is seen from the side.</summary>
    public static Picture Table(float width) => Draw($"table {width}", new(width, TableHeight), p =>
    {
        var (half, top, wood) = (width / 2, TableHeight / 2, Colors.Wood);
        foreach (var x in new[] { -half + 80, half - 80 })
            p.Solid(Craft.Box(x, -30, 44, TableHeight - 60, 12), wood.Darker(0.12f), 8);
        p.Fill(Craft.Box(0, top - 74, width - 110, 46), wood.Darker(0.18f));
        p.Solid(Craft.Box(0, top - 30, width - 8, 56, 20), wood.Lighter(0.1f), 12);
    });

    /// <summary>A flat plate.</summary>
    public static Picture Plate(Vector2 size, Color color) => Draw($"plate {size} {color}", size + new Vector2(30, 40), p =>
    {
        var plate = Craft.Box(0, 6, size.X, size.Y, MathF.Min(44, size.Y / 2));
        p.Lift(plate);
        p.Solid(plate, color, 10);
        p.Fill(Craft.Box(0, 10, size.X - 22, size.Y - 26, 32), Color.Lerp(color, Color.White, 0.65f));
    });

    /// <summary>A bowl for dogs, with something to smell on its rim.</summary>
    public static Picture DogBowl(Vector2 size, Color color) => Draw($"dog bowl {size} {color}", size + new Vector2(70, 110), p =>
    {
        var (half, low) = ((size.X / 2) + 8, -(size.Y / 2) - 40);
        p.Lift(Craft.Box(0, low + 20, size.X + 40, 50, 20), 10);
        p.Solid(Shape.Rounded(26, new(-half, size.Y / 2), new(half, size.Y / 2), new(half + 24, low), new(-half - 24, low)), color, 12);
        p.Fill(Craft.Box(0, 6, size.X, size.Y, MathF.Min(44, size.Y / 2)), color.Darker(0.28f));
        p.Fill(Craft.Box(0, 1, size.X - 12, size.Y - 18, 34), Color.Lerp(color, Color.White, 0.5f));
        p.Draw(Pictures.Get("bone"), Rect.Around(new(0, low + 22), new(46)));
    });

    /// <summary>The side of a boat with an open deck.</summary>
    public static Picture Boat(Vector2 size, Color color) => Draw($"boat {size} {color}", size + new Vector2(60, 130), p =>
    {
        var (half, top, low) = ((size.X / 2) + 10, (size.Y / 2) + 14, -(size.Y / 2) - 56);
        // Bow and stern are higher than the deck.
        p.Solid(Shape.Draw(o => o.Move(-half - 18, top + 24).Curve(0, top - 26, half + 18, top + 24).Curve(half + 14, low, half - 44, low).Line(-half + 44, low).Curve(-half - 14, low, -half - 18, top + 24).Close()), color, 12);
        p.Fill(Craft.Box(0, -4, size.X - 14, size.Y - 14, 36), Color.Lerp(color, Color.White, 0.72f));
        for (var x = -half; x <= half; x += 44)
            p.Fill(Shape.Ellipse(Rect.Around(new(x + 8, low + 2), new(52, 22))), Color.White.WithAlpha(0.75f));
    });

    private static Picture Draw(string name, Vector2 size, Action<Painter> draw) => Picture.Draw(name, size.X, size.Y, draw);
}
