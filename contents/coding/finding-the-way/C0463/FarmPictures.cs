namespace Tovana.Contents.Coding.C0463;

/// <summary>What one can climb on a farm: a barn with an open loft, and bales of hay.</summary>
internal static class FarmPictures
{
    /// <summary>From the ground up to the floor of the loft, and to the top of the upper bale.</summary>
    public const float LoftHeight = 250, BalesHeight = 240;

    private static readonly Color s_red = Color.Rgb(0xD95F4E), s_inside = Color.Rgb(0x6B3B33), s_trim = Color.Rgb(0xFFF4DE), s_roof = Color.Rgb(0x7D4F37), s_hay = Color.Rgb(0xE9C877);

    public static Picture Barn { get; } = Picture.Draw("barn", 520, 600, static p => p.At(0, -290, static p =>
    {
        p.Fill(Shape.Rounded(8, new(-200, 0), new(-200, 370), new(-128, 500), new(0, 560), new(128, 500), new(200, 370), new(200, 0)), s_red);
        for (var x = -170; x <= 170; x += 34)
            p.Fill(Shape.Box(new(x, 0, 3, 420)), s_red.Darker(0.08f));
        // The stable below, and the loft above it.
        p.Fill(Shape.Box(new(-132, 0, 264, 206), 14), s_trim);
        p.Fill(Shape.Box(new(-118, 0, 236, 192), 8), s_inside);
        p.Fill(Shape.Rounded(14, new(-172, 246), new(-172, 372), new(-108, 470), new(108, 470), new(172, 372), new(172, 246)), s_trim);
        p.Fill(Shape.Rounded(10, new(-158, 246), new(-158, 368), new(-100, 456), new(100, 456), new(158, 368), new(158, 246)), s_inside);
        Heap(p, -70, 250, 150, 84);
        Heap(p, 92, 250, 120, 60);
        Heap(p, 40, 0, 180, 54);
        p.Solid(Shape.Box(new(-214, 224, 428, 28), 8), s_trim.Darker(0.04f), 8);
        foreach (var (color, width) in new[] { (s_roof, 30f), (s_roof.Lighter(0.16f), 12f) })
            p.Stroke(Shape.Draw(static o => o.Move(-226, 356).Line(-138, 508).Line(0, 572).Line(138, 508).Line(226, 356)), color, width);
    }));

    /// <summary>Two bales side by side, and a third one on the right one.</summary>
    public static Picture Bales { get; } = Picture.Draw("bales", 400, 262, static p => p.At(0, -121, static p =>
    {
        Bale(p, -92, 60);
        Bale(p, 92, 60);
        Bale(p, 92, 180);
    }));

    /// <summary>The cow on its way, and an arrow to where it goes.</summary>
    public static Picture Walk(bool isLeft)
    {
        var cow = BlockPictures.Pose(Animals.Get("cow"), "walk", 0.3f);
        return Picture.Draw($"walk {isLeft}", 300, 300, p =>
        {
            p.At(Matrix3x2.CreateScale(isLeft ? -1 : 1, 1), p => p.Draw(cow, Rect.Around(new(0, 46), new(240))));
            p.Draw(Things.Button(isLeft ? Symbol.Left : Symbol.Right, Colors.Blue, 120), Rect.Around(new(0, -92), new(120)));
        });
    }

    private static void Bale(Painter p, float x, float y)
    {
        p.Solid(Craft.Box(x, y, 180, 122, 16), s_hay, 12);
        p.Fill(Craft.Box(x, y + 46, 168, 18, 9), s_hay.Lighter(0.35f));
        foreach (var (dx, dy) in new[] { (-62f, 14f), (-24, -22), (16, 18), (52, -14), (-50, -40), (30, -44), (70, 30) })
            p.Fill(Craft.Box(x + dx, y + dy, 30, 5, 2), s_hay.Darker(0.13f));
        foreach (var dx in new[] { -44f, 44 })
            p.Fill(Craft.Box(x + dx, y, 8, 122), Colors.Red.Lighter(0.1f));
    }

    private static void Heap(Painter p, float x, float y, float width, float height) =>
        p.Fill(Shape.Soft(new(x - (width / 2), y), new(x - (width * 0.24f), y + (height * 0.8f)), new(x + (width * 0.05f), y + height), new(x + (width * 0.3f), y + (height * 0.7f)), new(x + (width / 2), y)), s_hay.Darker(0.06f));
}
