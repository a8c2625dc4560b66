namespace Tovana.Contents.Exp.E0863;

/// <summary>What makes light and sound on the stage, and how it looks on the blocks.</summary>
internal static class ShowPictures
{
    private const int Columns = 11, Rows = 8, Pixel = 35;

    /// <summary>What the wall of lamps shows, one after the other.</summary>
    private static readonly (string Dots, Color Color)[] s_frames =
    [
        ("..##...##.." + ".####.####." + ".#########." + ".#########." + "..#######.." + "...#####..." + "....###...." + ".....#.....", Color.Rgb(0xFF5E8A)),
        (".....#....." + "....###...." + "....###...." + "###########" + ".#########." + "...#####..." + "..###.###.." + ".##.....##.", Color.Rgb(0xFFD84A)),
        ("....######." + "....######." + "....#....#." + "....#....#." + "....#....#." + "..###..###." + ".####.####." + "..##...##..", Color.Rgb(0x5FE3F2)),
    ];

    public static Vector2 WallSize { get; } = new(Columns * Pixel, Rows * Pixel);

    public static int Frames => s_frames.Length;

    /// <summary>The wall of lamps, without a number dark.</summary>
    public static Picture Wall(int? frame) => Picture.Draw($"wall of lamps {frame}", WallSize.X + 40, WallSize.Y + 40, p =>
    {
        p.Solid(Craft.Box(0, 0, WallSize.X + 32, WallSize.Y + 32, 26), Color.Rgb(0x221B44), 10);
        for (var i = 0; i < Columns * Rows; i++)
        {
            var at = new Vector2(((i % Columns) - ((Columns - 1) / 2f)) * Pixel, (((Rows - 1) / 2f) - (i / Columns)) * Pixel);
            var isLit = frame is { } number && s_frames[number].Dots[i] == '#';
            if (isLit)
                p.Fill(Shape.Circle(at, 17), s_frames[frame!.Value].Color.WithAlpha(0.35f));
            p.Fill(Shape.Circle(at, 12), isLit ? s_frames[frame!.Value].Color : Color.Rgb(0x3A3166));
        }
    });

    public static Picture Loudspeaker { get; } = Picture.Draw("loudspeaker", 170, 320, static p =>
    {
        p.Solid(Craft.Box(0, 0, 160, 310, 20), Color.Rgb(0x3B3457), 12);
        foreach (var (y, size) in new[] { (-62f, 62f), (78, 42) })
        {
            p.Fill(Shape.Circle(new(0, y), size), Color.Rgb(0x8C83B5));
            p.Fill(Shape.Circle(new(0, y), size - 9), Color.Rgb(0x2A2442));
            p.Fill(Shape.Circle(new(0, y), size * 0.36f), Color.Rgb(0x6E639C));
        }
    });

    public static Picture FireJet { get; } = Picture.Draw("fire jet", 130, 60, static p =>
    {
        p.Solid(Shape.Rounded(8, new(-58, -26), new(-36, 24), new(36, 24), new(58, -26)), Color.Rgb(0x4E5674), 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 20), new(66, 14))), Color.Rgb(0x20182E));
    });

    /// <summary>Flames shoot up.</summary>
    public static ParticleSettings Flames { get; } = new()
    {
        Looks = [Picture.Draw("flame", 90, 90, static p =>
        {
            for (var i = 0; i < 4; i++)
                p.Fill(Shape.Circle(42 - (i * 9)), Color.White.WithAlpha(0.35f));
        })],
        Colors = [Color.Rgb(0xFF7A1E), Color.Rgb(0xFFB52E), Color.Rgb(0xFFE05A), Color.Rgb(0xF2502A)],
        Duration = 0.8f,
        Rate = 110,
        Area = new(30, 0),
        Life = (0.35f, 0.6f),
        Size = (60, 120),
        Spread = 12,
        Speed = (620, 900),
        Growth = new Curve((0, 0.5f), (0.3f, 1), (1, 0)),
    };

    /// <summary>Stars twinkle all over the stage.</summary>
    public static ParticleSettings Starlight { get; } = Particles.Sparkle with { Loops = false, Duration = 2.2f, Rate = 55, Area = new(1300, 440), Size = (46, 110) };

    /// <summary>A lamp that shines down, as on its block.</summary>
    public static Picture Lamp(Color color) => Picture.Draw($"show lamp {color}", 200, 200, p =>
    {
        p.Fill(Shape.Polygon(new(-24, 20), new(24, 20), new(84, -92), new(-84, -92)), color.WithAlpha(0.55f));
        p.Solid(Shape.Rounded(10, new(-44, 14), new(-30, 86), new(30, 86), new(44, 14)), Color.Rgb(0x4E5674), 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 14), new(88, 30))), color);
    });

    public static Picture WallSign { get; } = Picture.Draw("sign of the wall of lamps", 200, 200, static p => p.Draw(Wall(0), Rect.Around(default, new(190, 144))));
}
