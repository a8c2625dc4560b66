namespace Tovana.Contents.Math.MM406;

/// <summary>Pictures of the seasons, the line on which they hang, and the easel for one of them.</summary>
internal static class SeasonCards
{
    public const float Width = 300, Height = 250;

    private const float Paper = 220, Margin = 10;

    private static readonly Dictionary<Season, (string Name, float X, float Size)[]> s_signs = new()
    {
        [Season.Spring] = [("tulip", -78, 106), ("tulip", 0, 130), ("tulip", 78, 106)],
        [Season.Summer] = [("sunflower", -64, 146), ("soft ice cream", 64, 122)],
        [Season.Autumn] = [("maple leaf", -70, 108), ("mushroom", 56, 124)],
        [Season.Winter] = [("snowman", 0, 154)],
    };

    /// <summary>The middle of a card on the easel, seen from the easel's middle.</summary>
    public static Vector2 OnEasel { get; } = new(0, 48);

    public static Picture Line { get; } = Picture.Draw("washing line", 1800, 60, static p =>
        p.Stroke(Shape.Draw(static o => o.Move(-900, 26).Curve(-450, -14, 450, -14, 900, 26)), Color.Rgb(0xF3E3C3), 7));

    public static Picture Easel { get; } = Picture.Draw("easel", 420, 430, static p =>
    {
        var wood = Color.Rgb(0xC98A54);
        p.Stroke(Shape.Draw(static o => o.Move(0, 190).Line(0, -170)), wood.Darker(0.3f), 20);
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 34, 200).Line(side * 150, -205)), wood, 22);
        p.Solid(Craft.Box(0, OnEasel.Y, 350, 256, 14), Color.Rgb(0xFFFBF0), 10);
        p.Solid(Craft.Box(0, OnEasel.Y - 140, 390, 30, 12), wood.Sunny(0.2f), 8);
    });

    public static Picture Of(Season season) => Picture.Draw($"card of {season}", Width, Height, p =>
    {
        var sheet = Craft.Box(0, (Paper - Height) / 2, Width - 8, Paper, 16);
        p.Lift(sheet, 5);
        p.Fill(sheet, Color.White);
        var view = Rect.Around(new(0, (Paper - Height) / 2), new(Width - 8 - (2 * Margin), Paper - (2 * Margin)));
        p.Within(Shape.Box(view, 10), p =>
        {
            // A part of the meadow with one of its trees.
            var land = Backdrops.Meadow.In(season).ToPicture();
            p.Draw(land, Rect.Around(view.Center + new Vector2(180, 26), new(Backdrop.Width * 0.3f, Backdrop.Height * 0.3f)));
            foreach (var (name, x, size) in s_signs[season])
                p.Draw(Pictures.Get(name), Rect.Around(new(x, view.Bottom + 8 + (size / 2)), new(size)));
        });
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 100, (Height / 2) - 22, 16, 42, 6), Colors.Yellow, 4);
    });
}
