namespace Tovana.Contents.Coding.C0362;

/// <summary>What a lab at the North Pole has: a wall with a wide window, tools that hang from the ceiling, pots and ice.</summary>
internal static class LabPictures
{
    public const float PotHeight = 84, IceSize = 190, ToolHeight = 900;

    private static readonly Color s_wall = Color.Rgb(0xC7DDEA), s_frame = Color.Rgb(0x7F9DB8), s_ice = Color.Rgb(0xA9E0F7);

    /// <summary>One looks through it at what stands outside.</summary>
    public static Picture Wall { get; } = Picture.Draw("wall of the lab", 2400, 1080, static p =>
    {
        var window = Craft.Box(40, 150, 1300, 400, 110);
        p.Fill(Craft.Box(0, 0, 2400, 1080).Cut(window), s_wall);
        for (var x = -1100; x <= 1100; x += 200)
            p.Fill(Craft.Box(x, 0, 4, 1080).Cut(window), s_wall.Darker(0.07f));
        p.Fill(Craft.Box(0, -400, 2400, 300), Color.Rgb(0x9DB7C9));
        p.Stroke(window, s_frame, 26);
        p.Stroke(window, Color.White.WithAlpha(0.6f), 8);
        foreach (var x in new[] { -390, 470 })
            p.Fill(Craft.Box(x, 150, 16, 400), s_frame);
        foreach (var (picture, x, y, size) in new[] { ("thermometer", -800f, 220f, 130f), ("test-tube", 860, 60, 110), ("alembic", 970, 64, 120), ("microscope", -830, 68, 140), ("telescope", 900, 290, 130) })
            p.Draw(Pictures.Get(picture), Rect.Around(new(x, y), new(size)));
        foreach (var (x, y) in new[] { (-830, -6), (920, 0), (920, 220) })
            p.Solid(Craft.Box(x, y, 290, 18, 8), Color.White, 6);
    });

    public static Picture Pot { get; } = Picture.Draw("pot", 130, PotHeight, static p =>
    {
        p.Solid(Shape.Polygon([new(-46, 24), new(46, 24), new(34, -42), new(-34, -42)]), Color.Rgb(0xE58A5A), 8);
        p.Solid(Craft.Box(0, 28, 120, 26, 10), Color.Rgb(0xF09C6C), 6);
    });

    public static Picture Ice { get; } = Picture.Draw("ice", IceSize, IceSize, static p =>
    {
        var block = Craft.Box(0, 0, IceSize - 6, IceSize - 6, 30);
        p.Fill(block, s_ice.WithAlpha(0.42f));
        p.Stroke(block, Color.White.WithAlpha(0.85f), 8);
        p.Fill(Craft.Box(-56, 30, 16, 80, 8), Color.White.WithAlpha(0.75f));
        p.Fill(Craft.Box(-32, 52, 12, 36, 6), Color.White.WithAlpha(0.6f));
    });

    public static Picture Puddle { get; } = Picture.Draw("puddle", 230, 26, static p => p.Fill(Shape.Ellipse(new(-112, -12, 224, 24)), s_ice));

    public static Picture Icicles { get; } = Picture.Draw("icicles", IceSize + 20, 130, static p =>
    {
        p.Fill(Craft.Box(0, 52, IceSize + 16, 26, 12), Color.Rgb(0xE3F6FF));
        for (var i = 0; i < 6; i++)
        {
            var (x, tip) = ((i - 2.5f) * 33, i % 2 == 0 ? -58f : -14);
            p.Fill(Shape.Polygon([new(x - 15, 46), new(x + 15, 46), new(x, tip)]), i % 2 == 0 ? Color.Rgb(0xD2F0FF) : Color.Rgb(0xF1FBFF));
        }
    });

    /// <summary>A tap on a long pipe; water comes out at the middle of its lower edge.</summary>
    public static Picture Tap { get; } = Picture.Draw("tap of the lab", 190, ToolHeight, static p => p.At(0, -ToolHeight / 2, static p =>
    {
        p.Solid(Craft.Box(0, 520, 34, 760, 6), Colors.Steel, 0);
        p.Fill(Craft.Box(-8, 520, 8, 760, 4), Color.White.WithAlpha(0.5f));
        p.Solid(Craft.Box(0, 92, 86, 96, 24), Colors.Blue, 10);
        p.Solid(Craft.Box(0, 28, 52, 56, 10), Colors.Steel, 8);
        p.Fill(Craft.Box(58, 96, 40, 14, 5), Colors.Steel.Darker(0.2f));
        p.Solid(Craft.Box(80, 96, 24, 70, 12), Colors.Red, 6);
    }));

    /// <summary>A warm lamp on a long arm.</summary>
    public static Picture Lamp { get; } = Picture.Draw("warm lamp", 190, ToolHeight, static p => p.At(0, -ToolHeight / 2, static p =>
    {
        p.Solid(Craft.Box(0, 520, 34, 760, 6), Colors.Steel, 0);
        p.Fill(Craft.Box(-8, 520, 8, 760, 4), Color.White.WithAlpha(0.5f));
        p.Solid(Craft.Box(0, 118, 74, 60, 16), Colors.Orange.Darker(0.1f), 8);
        p.Solid(Shape.Polygon([new(-40, 100), new(40, 100), new(84, 26), new(-84, 26)]), Colors.Orange, 10);
        p.Fill(Craft.Box(0, 18, 150, 22, 11), Color.Rgb(0xFFF0A8));
    }));

    /// <summary>The light of the lamp, which ends on the belt.</summary>
    public static Picture Beam(float height) => Picture.Draw("warm light", 260, height, p =>
    {
        foreach (var (width, strength) in new[] { (1f, 0.28f), (0.72f, 0.3f), (0.44f, 0.34f) })
            p.Fill(Shape.Polygon([new(-66 * width, height / 2), new(66 * width, height / 2), new(126 * width, -height / 2), new(-126 * width, -height / 2)]), Color.Rgb(0xFFC531).WithAlpha(strength));
    });

    public static Picture Icon(ETool tool) => tool == ETool.Water ? Pictures.Get("droplet") : s_lampIcon;

    private static readonly Picture s_lampIcon = Picture.Draw("warm lamp icon", 200, 200, static p =>
    {
        p.Fill(Shape.Polygon([new(-44, 10), new(44, 10), new(84, -88), new(-84, -88)]), Color.Rgb(0xFFC531).WithAlpha(0.75f));
        p.Solid(Craft.Box(0, 76, 46, 40, 10), Colors.Orange.Darker(0.15f), 6);
        p.Solid(Shape.Polygon([new(-34, 66), new(34, 66), new(72, 8), new(-72, 8)]), Colors.Orange, 8);
    });
}
