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
