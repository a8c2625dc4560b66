namespace Tovana.Contents.Math.MN445;

/// <summary>The building with two floors, on which ten cars can stand.</summary>
internal static class ParkingDeck
{
    public const int Places = 10;
    public const float Height = 440, PlaceHeight = 132;

    /// <summary>The middle of each place, seen from that of the building.</summary>
    public static IReadOnlyList<Vector2> Middles { get; } = Arrange.Rows(Places, 2, new(262, 170));

    public static Picture Building { get; } = Picture.Draw("parking deck", 1460, Height, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(1460, 430)), 30), Color.Rgb(0xB9BECD));
        p.Fill(Shape.Box(Rect.Around(new(0, 196), new(1460, 40)), 18), Color.Rgb(0xF08A3C));
        foreach (var y in new[] { -14, -190 })
            p.Fill(Shape.Box(Rect.Around(new(0, y), new(1460, 20))), Color.Rgb(0x8A90A4));
    });

    public static Picture Place { get; } = Bay("parking place", Color.Rgb(0x6F7488));

    /// <summary>The same, lit up.</summary>
    public static Picture LitPlace { get; } = Bay("lit parking place", Color.Rgb(0xFFD24A));

    private static Picture Bay(string name, Color floor) => Picture.Draw(name, 250, 140, p =>
    {
        p.Fill(Shape.Box(Rect.Around(default, new(246, 136)), 14), floor);
        p.Stroke(Shape.Box(Rect.Around(default, new(232, 122)), 10), Color.White.WithAlpha(0.8f), 7);
    });
}
