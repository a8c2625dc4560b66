namespace Tovana.Contents.Coding.C0064;

/// <summary>The path in the evening, what lies on it, and what Vezo can do.</summary>
internal static class WayPictures
{
    private static readonly Color s_water = Color.Rgb(0x62B4E8), s_leaf = Color.Rgb(0x4C9E45);

    public static Picture Path { get; } = Picture.Draw("evening path", Backdrop.Width, 120, static p =>
    {
        p.Fill(Shape.Soft(new(-1260, 20), new(-820, 44), new(-300, 34), new(240, 46), new(760, 36), new(1260, 44), new(1260, -50), new(600, -56), new(0, -48), new(-640, -56), new(-1260, -46)), Color.Rgb(0xE3B583));
        for (var x = -1140; x < 1200; x += 130)
            p.Fill(Shape.Ellipse(Rect.Around(new(x, (x * 7 % 40) - 8), new(26 + (x % 3 * 6), 11))), Color.Rgb(0xC99663));
    });

    /// <summary>Vezo's house, with a door that he fits through.</summary>
    public static Picture Home { get; } = Picture.Draw("house of a bird", 440, 510, static p =>
    {
        p.Solid(Craft.Box(112, 190, 50, 110, 8), Color.Rgb(0xC9785F), 0);
        p.Fill(Craft.Box(0, -80, 350, 350, 14), Color.Rgb(0xFFD56B));
        p.Fill(Craft.Box(0, -246, 366, 18, 6), Color.Rgb(0xB9B2AA));
        p.Solid(Shape.Rounded(16, new(0, 250), new(216, 72), new(-216, 72)), Colors.Red, 12);
        // The light is on.
        p.Fill(Shape.Circle(new(0, 132), 40), Color.White);
        p.Fill(Shape.Circle(new(0, 132), 31), Color.Rgb(0xFFF3B0));
        var door = Shape.Box(new(-92, -245, 184, 290), 88).Add(Craft.Box(0, -190, 184, 110));
        p.Fill(door, Color.White);
        p.Fill(Shape.Box(new(-78, -245, 156, 276), 76).Add(Craft.Box(0, -195, 156, 100)), Colors.Blue);
        p.Fill(Shape.Circle(new(50, -120), 11), Color.Rgb(0xFFE07A));
    });

    /// <summary>The evening sky is seen in it.</summary>
    public static Picture Puddle { get; } = Picture.Draw("puddle", 230, 84, static p =>
    {
        var water = Shape.Soft(new(-108, 2), new(-56, 30), new(12, 25), new(76, 32), new(110, -2), new(58, -32), new(-12, -27), new(-74, -33));
        p.Fill(water, s_water.Darker(0.2f));
        p.Within(water, static p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(0, -8), new(214, 62))), s_water);
            p.Fill(Shape.Ellipse(Rect.Around(new(-28, 5), new(66, 10))), Color.White.WithAlpha(0.6f));
            p.Fill(Shape.Ellipse(Rect.Around(new(38, -8), new(38, 8))), Color.White.WithAlpha(0.45f));
        });
    });

    public static Picture Leaves { get; } = Picture.Draw("strawberry leaves", 170, 100, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -40), new(150, 18))), Colors.Shadow);
        foreach (var (x, y, turn, size) in new[] { (-48f, -10f, 38f, 1f), (48, -10, -38, 1), (-24, 16, 16, 0.9f), (24, 16, -16, 0.9f) })
            p.At(Craft.Turned(x, y, turn, size), static p =>
            {
                p.Solid(Shape.Soft(new(0, 38), new(28, 8), new(18, -30), new(0, -38), new(-18, -30), new(-28, 8)), s_leaf, 6);
                p.Stroke(Shape.Draw(static o => o.Move(0, -30).Line(0, 22)), s_leaf.Lighter(0.3f), 4);
            });
    });

    /// <summary>How the puddle looks on a block.</summary>
    public static Picture PuddleSign { get; } = Picture.Draw("puddle sign", 190, 190, static p => p.Draw(Puddle, Rect.Around(default, new(190, 104))));

    /// <summary>Up in the air, and down again on the other side.</summary>
    public static Picture Jump { get; } = Picture.Draw("jump over it", 200, 200, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(-80, -72).Curve(-60, 20, 44, 20, 66, -46)), Colors.Green, 15);
        p.Fill(Shape.Rounded(4, new(32, -44), new(96, -52), new(70, -94)), Colors.Green);
        p.Draw(BlockPictures.Pose(Cast.Vezo, "jump", 0.45f), Rect.Around(new(0, 34), new(168)));
    });
}
