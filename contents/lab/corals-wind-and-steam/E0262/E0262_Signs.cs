namespace Tovana.Contents.Exp.E0262;

/// <summary>What the phone and the watch have noted at each film: whether the puppy liked it, and whether he watched it for long.</summary>
internal static class E0262_Signs
{
    private const float Cell = 84, Width = 620, Height = 640, Size = 130, Apart = 180, SignsY = -220;

    public static IReadOnlyList<(Picture Icon, Color Color, int Count)> All { get; } =
        [(Pictures.Get("red heart"), Colors.Red, 5), (Pictures.Get("angry face"), Colors.Orange, 2), (Pictures.Get("hourglass not done"), Colors.Blue, 3)];

    public static Picture Heart => All[0].Icon;

    public static Picture Anger => All[1].Icon;

    public static Picture Watch => All[2].Icon;

    /// <summary>Hangs up the full graph in a film. The signs at its foot are alive.</summary>
    public static void Hang(Storyboard story, Vector2 at, float height)
    {
        var scale = height / Height;
        story.Add(s_graph, at, height);
        foreach (var (i, (icon, _, _)) in All.Index())
            story.Add(icon, at + (new Vector2((i - 1) * Apart, SignsY) * scale), Size * scale, order: 1);
    }

    /// <summary>A film on a small card, with its sign in the corner.</summary>
    public static Picture Film(string about, Picture sign) => Picture.Draw($"film about {about} with {sign.Name}", 210, 190, p =>
    {
        var strip = Craft.Box(-8, 8, 180, 150, 18);
        p.Lift(strip);
        p.Solid(strip, Color.Rgb(0x3B3A5A), 6);
        foreach (var x in new[] { -84, 68 })
            for (var y = -50; y <= 66; y += 29)
                p.Fill(Craft.Box(x, y, 12, 16, 4), Color.White.WithAlpha(0.85f));
        p.Fill(Craft.Box(-8, 8, 130, 124, 10), Color.Rgb(0xCDEBFA));
        p.Draw(Pictures.Get(about), Rect.Around(new(-16, 18), new(96)));
        p.Fill(Shape.Circle(new(62, -48), 46), Color.White);
        p.Draw(sign, Rect.Around(new(62, -48), new(74)));
    });

    /// <summary>The full graph but for its signs.</summary>
    private static readonly Picture s_graph = Picture.Draw("graph of signs", Width, Height, static p =>
    {
        var board = Craft.Box(0, 0, Width, Height, 34);
        p.Solid(board, Colors.Wood.Sunny(0.25f), 10);
        p.Fill(Craft.Box(0, 2, Width - 28, Height - 30, 22), Color.Rgb(0xFFFDF6));
        foreach (var (i, (_, color, count)) in All.Index())
        {
            var x = (i - 1) * Apart;
            for (var cell = 0; cell < count; cell++)
                p.Solid(Craft.Box(x, -100 + (cell * Cell), Size, Cell - 8, 12), color, 6);
        }
        p.Fill(Craft.Box(0, -148, Width - 80, 7, 3), Colors.Wood);
    });
}
