namespace Tovana.Contents.Social.SE405;

/// <summary>What stands in the room, and toys and shoes that no package has.</summary>
internal static class SE405_Furniture
{
    /// <summary>Two of the same shoe, side by side.</summary>
    public static Picture Pair(string shoe) => Picture.Draw($"pair of {shoe}", 300, 200, p =>
    {
        p.Draw(Pictures.Get(shoe), Rect.Around(new(40, 14), new(172, 172)));
        p.Draw(Pictures.Get(shoe), Rect.Around(new(-40, -14), new(172, 172)));
    });

    /// <summary>A board on a stick, which tells what belongs on the shelf below it.</summary>
    public static Picture Sign(Picture what) => Picture.Draw($"sign with {what.Name}", 120, 120, p =>
    {
        p.Fill(Craft.Box(0, -46, 12, 28, 4), Colors.Wood.Darker(0.2f));
        p.Solid(Craft.Box(0, 10, 112, 92, 18), Colors.Wood, 6);
        p.Fill(Craft.Box(0, 12, 96, 74, 12), Colors.Cream);
        p.Draw(what, Rect.Around(new(0, 12), new(62, 62)));
    });

    public static Picture Rack { get; } = Picture.Draw("shoe rack", 360, 56, static p =>
    {
        foreach (var x in new[] { -160, 160 })
            p.Fill(Craft.Box(x, -8, 18, 38, 4), Colors.Wood.Darker(0.25f));
        p.Solid(Craft.Box(0, 14, 356, 24, 10), Colors.Wood, 8);
    });

    public static Picture Rail { get; } = Picture.Draw("clothes rail", 236, 270, static p =>
    {
        foreach (var x in new[] { -108, 108 })
        {
            p.Fill(Craft.Box(x, 0, 12, 256, 6), Colors.Steel.Darker(0.1f));
            p.Fill(Craft.Box(x, -126, 48, 14, 7), Colors.Steel.Darker(0.25f));
        }
        p.Solid(Craft.Box(0, 122, 232, 16, 8), Colors.Steel.Lighter(0.2f), 5);
    });

    /// <summary>Wooden blocks to build with.</summary>
    public static Picture[] Blocks { get; } =
    [
        Block("cube", Colors.Red, Craft.Box(0, 0, 150, 150, 14), Shape.Star(5, 50, 25)),
        Block("arch", Colors.Blue, Craft.Box(0, 0, 180, 130, 12).Cut(Shape.Circle(new(0, -65), 48))),
        Block("roof", Colors.Green, Shape.Rounded(12, new(-96, -62), new(0, 70), new(96, -62))),
    ];

    /// <summary>What one can build with them.</summary>
    public static Picture Tower { get; } = Picture.Draw("tower of blocks", 200, 200, static p =>
    {
        p.Draw(Blocks[1], Rect.Around(new(0, -52), new(170, 136)));
        p.Draw(Blocks[2], Rect.Around(new(0, 54), new(150, 120)));
    });

    private static Picture Block(string name, Color color, Shape shape, Shape? emblem = null) => Picture.Draw($"{name} block", 200, 160, p =>
    {
        p.Solid(shape, color, 14);
        p.Within(shape, p => p.Fill(shape.Cut(shape.Move(8, -10)), Color.White.WithAlpha(0.35f)));
        if (emblem is not null)
            p.Fill(emblem, Colors.Cream);
    });
}
