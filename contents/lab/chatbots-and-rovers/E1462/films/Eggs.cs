namespace Tovana.Contents.Exp.E1462;

/// <summary>What is dropped first, because it breaks so easily.</summary>
internal static class Eggs
{
    public const float ClipLength = 280;

    private static readonly Color s_shell = Color.Rgb(0xFFF1DC);

    public static Picture Whole { get; } = Picture.Draw("egg", 90, 112, static p =>
    {
        var egg = Shape.Draw(static o => o.Move(0, 54).Curve(26, 54, 42, 8, 42, -14).Curve(42, -40, 22, -54, 0, -54).Curve(-22, -54, -42, -40, -42, -14).Curve(-42, 8, -26, 54, 0, 54).Close());
        p.Solid(egg, s_shell, 9);
        p.Fill(Shape.Ellipse(Rect.Around(new(-14, 20), new(14, 26))), Color.White);
    });

    /// <summary>Hangs from above, and holds an egg until it is dropped.</summary>
    public static Picture Clip { get; } = Picture.Draw("hook for an egg", 70, ClipLength, static p =>
    {
        p.Fill(Craft.Box(0, 36, 7, ClipLength - 70), Colors.Ink.Lighter(0.3f));
        p.Stroke(Shape.Draw(static o => o.Move(-24, -136).Curve(-30, -90, 0, -84).Curve(30, -90, 24, -136)), Colors.Steel.Darker(0.3f), 9);
        p.Solid(Craft.Box(0, -78, 40, 26, 8), Colors.Red, 6);
    });

    public static Picture Broken { get; } = Picture.Draw("broken egg", 190, 90, static p =>
    {
        p.Fill(Shape.Soft(new(-86, -26), new(-40, -8), new(0, -14), new(50, -4), new(88, -28), new(40, -42), new(-30, -42)), Color.White);
        p.Fill(Shape.Ellipse(Rect.Around(new(4, -16), new(56, 34))), Colors.Yellow);
        foreach (var side in new[] { -1, 1 })
            p.Solid(Shape.Rounded(3, new(side * 46, 12), new(side * 54, -2), new(side * 64, 14), new(side * 74, 0), new(side * 84, 12), new(side * 80, -24), new(side * 56, -30), new(side * 44, -18)), s_shell, 6);
    });
}
