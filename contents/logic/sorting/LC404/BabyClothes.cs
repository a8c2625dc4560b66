namespace Tovana.Contents.Logic.LC404;

/// <summary>What only babies wear.</summary>
internal static class BabyClothes
{
    private static readonly Color s_mint = Color.Rgb(0xA9E5CF), s_rose = Color.Rgb(0xFFC2D4), s_sky = Color.Rgb(0xBFE3F7);

    /// <summary>Arms, legs and feet in one.</summary>
    public static Picture Romper { get; } = Picture.Draw("romper", 200, 200, static p =>
    {
        var suit = Shape.Rounded(12, new(-34, 86), new(-88, 50), new(-72, 14), new(-46, 28), new(-50, -40), new(-62, -86), new(-14, -90), new(0, -46), new(14, -90), new(62, -86), new(50, -40), new(46, 28), new(72, 14), new(88, 50), new(34, 86));
        p.Solid(suit, s_mint, 9);
        p.Within(suit, static p => p.Fill(Shape.Circle(new(0, 92), 24), s_mint.Darker(0.3f)));
        foreach (var y in new[] { 44, 18, -8 })
            p.Fill(Shape.Circle(new(0, y), 6), Color.White);
        p.Draw(Pictures.Get("baby chick"), Rect.Around(new(26, 30), new(38)));
    });

    public static Picture Bib { get; } = Picture.Draw("bib", 200, 200, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(-34, 40).Curve(-52, 96, 52, 96, 34, 40)), s_rose.Darker(0.18f), 11);
        p.Solid(Shape.Circle(new(0, -18), 72), Color.White, 8);
        p.Fill(Shape.Circle(new(0, -14), 60), s_rose);
        p.Draw(Pictures.Get("teddy bear"), Rect.Around(new(0, -18), new(72)));
    });

    /// <summary>A cap with two ears.</summary>
    public static Picture Cap { get; } = Picture.Draw("baby cap", 200, 200, static p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Solid(Shape.Circle(new(side * 52, 50), 26), s_sky, 6);
            p.Fill(Shape.Circle(new(side * 52, 52), 13), s_rose);
            p.Stroke(Shape.Draw(o => o.Move(side * 66, -40).Curve(side * 72, -66, side * 50, -74, side * 44, -88)), s_sky.Darker(0.2f), 9);
        }
        p.Solid(Shape.Draw(static o => o.Move(-78, -38).Curve(-84, 74, 84, 74, 78, -38).Close()), s_sky, 8);
        p.Solid(Craft.Box(0, -38, 166, 28, 14), Color.White, 6);
    });
}
