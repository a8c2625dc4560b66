namespace Tovana.Contents.Exp.E1263;

/// <summary>Where the band plays, and what its songs are written on.</summary>
internal static class BandStand
{
    /// <summary>Where one stands on it.</summary>
    public const float Floor = -62;

    /// <summary>The distance from one box to the next, and where the first one is.</summary>
    public const float CellWidth = 132.5f, FirstCell = -420;

    public static Picture Stage { get; } = Picture.Draw("stage on a beach", 1700, 540, static p =>
    {
        var wood = Color.Rgb(0xC98A5E);
        p.Solid(Craft.Box(0, 0, 1690, 530, 30), wood.Darker(0.2f), 10);
        p.Solid(Craft.Box(0, 226, 1690, 78, 22), wood.Lighter(0.12f), 12);
        for (var x = -780; x < 840; x += 130)
            p.Fill(Craft.Box(x, 226, 5, 66), wood.Darker(0.12f));
        Color[] flags = [Colors.Red, Colors.Yellow, Colors.Green, Colors.Blue];
        for (var i = 0; i < 14; i++)
            p.Fill(Shape.Polygon(new(-826 + (i * 118), 180), new(-726 + (i * 118), 180), new(-776 + (i * 118), 80)), flags[i % flags.Length].Lighter(0.15f));
    });

    /// <summary>The sheet of one turtle, in its colour.</summary>
    public static Picture Sheet(Color color) => Picture.Draw($"sheet for a song {color}", 1330, 190, p =>
    {
        var sheet = Craft.Box(0, 0, 1310, 170, 44);
        p.Lift(sheet);
        p.Solid(sheet, color, 12);
        p.Fill(Craft.Box((FirstCell + (CellWidth * 3.5f)), 4, (CellWidth * 8) + 6, 140, 28), Color.Rgb(0xFFFDF6));
        for (var cell = 0; cell < E1263Turtle.Slots; cell++)
            p.Fill(Craft.Box(FirstCell + (CellWidth * cell), 4, CellWidth - 14, 122, 22), color.WithAlpha(cell % 2 == 0 ? 0.28f : 0.16f));
    });

    /// <summary>The arrow that wanders over the boxes.</summary>
    public static Picture Bar { get; } = Picture.Draw("play bar", 100, 260, static p =>
    {
        var ink = Color.Rgb(0x4A3B8F);
        var arrow = Shape.Rounded(8, new(-40, 124), new(40, 124), new(0, 62)).Add(Craft.Box(0, -10, 14, 170, 7));
        p.Stroke(arrow, Color.White, 12);
        p.Fill(arrow, ink);
    });
}
