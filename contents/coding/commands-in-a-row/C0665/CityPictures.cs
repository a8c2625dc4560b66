namespace Tovana.Contents.Coding.C0665;

/// <summary>What stands on the blocks and buttons of the show, and the searchlights.</summary>
internal static class CityPictures
{
    public const float BeamLength = 1100;

    private static readonly Color s_beam = Color.Rgb(0xFFF3B0);

    /// <summary>Once round, to the right or to the left.</summary>
    public static Picture Turn(bool clockwise) => Picture.Draw($"turn {clockwise}", 200, 200, p => p.At(Matrix3x2.CreateScale(clockwise ? 1 : -1, 1), static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Arc(Rect.Around(default, new(124)), 130, -280)), Colors.Blue, 24);
        p.Fill(Shape.Rounded(6, new(-78, -24), new(-10, -30), new(-46, -88)), Colors.Blue);
        p.Draw(Pictures.Star, Rect.Around(default, new(64)));
    }));

    /// <summary>A star that becomes larger, or smaller.</summary>
    public static Picture Size(bool grows) => Picture.Draw($"size {grows}", 200, 200, p =>
    {
        p.Draw(Pictures.Star, Rect.Around(new(-22, 14), new(grows ? 150 : 84)));
        p.Draw(Things.Button(grows ? Symbol.Plus : Symbol.Minus, grows ? Colors.Orange : Colors.Pink, 80), Rect.Around(new(52, -52), new(84)));
    });

    /// <summary>Stars that pass by.</summary>
    public static Picture Flow { get; } = Picture.Draw("flow", 200, 200, static p =>
    {
        foreach (var (y, shift) in new[] { (46f, 0f), (-46, 24) })
        {
            p.Stroke(Shape.Draw(o => o.Move(84 - shift, y).Line(-20 - shift, y)), Colors.Green, 18);
            p.Draw(Pictures.Star, Rect.Around(new(-48 - shift, y), new(72)));
        }
    });

    /// <summary>A lit window on a button.</summary>
    public static Picture Window { get; } = Picture.Draw("lit window", 100, 100, static p =>
    {
        p.Solid(Craft.Box(0, 0, 84, 84, 12), Color.White, 5);
        foreach (var (x, y) in new[] { (-18f, 18f), (18, 18), (-18, -16), (18, -16) })
            p.Fill(Craft.Box(x, y, 30, 28, 4), Color.Rgb(0xFFD34D));
    });

    /// <summary>Two beams on a button.</summary>
    public static Picture Beams { get; } = Picture.Draw("searchlights", 100, 100, static p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Polygon(new(side * 26, -38), new(side * -34, 46), new(side * -2, 48)), s_beam);
            p.Fill(Shape.Circle(new(side * 26, -36), 12), Color.White);
        }
    });

    /// <summary>From its foot in the middle of the lower edge into the sky.</summary>
    public static Picture Beam { get; } = Picture.Draw("beam into the sky", 420, BeamLength, static p => p.Fill(
        Shape.Polygon(new(-12, -BeamLength / 2), new(12, -BeamLength / 2), new(200, BeamLength / 2), new(-200, BeamLength / 2)),
        Paint.Linear(new(0, -BeamLength / 2), new(0, BeamLength / 2), s_beam.WithAlpha(0.75f), s_beam.WithAlpha(0))));

    /// <summary>Paved ground before the buildings.</summary>
    public static Picture Square { get; } = Picture.Draw("city square", 1500, 150, static p =>
    {
        var square = Shape.Ellipse(Rect.Around(default, new(1480, 130)));
        p.Fill(square, Color.Rgb(0x6E6C9C));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 6), new(1420, 108))), Color.Rgb(0x807EB0));
    });
}
