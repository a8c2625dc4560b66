namespace Tovana.Contents.Coding.C0166;

internal static class EggPictures
{
    /// <summary>A large egg with spots, each family has its colour.</summary>
    public static Picture Egg(Color color) => Picture.Draw($"egg {color}", 170, 220, p =>
    {
        var egg = Shape.Draw(static o => o.Move(0, 104).Curve(52, 104, 80, 20, 80, -24).Curve(80, -74, 46, -104, 0, -104).Curve(-46, -104, -80, -74, -80, -24).Curve(-80, 20, -52, 104, 0, 104).Close());
        p.Solid(egg, color.Lighter(0.55f), 12);
        p.Within(egg, p =>
        {
            foreach (var (x, y, size) in new[] { (-44f, -30f, 22f), (12, 16, 17), (48, -46, 24), (-10, -84, 20), (-26, 58, 13), (44, 44, 12) })
                p.Fill(Shape.Circle(new(x, y), size), color);
        });
        p.Glint(new(-42, 30, 22, 42));
    });

    public static Picture Nest { get; } = Picture.Draw("nest", 260, 110, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -36), new(250, 36))), Colors.Shadow);
        p.Solid(Shape.Soft(new(-122, 34), new(-96, -34), new(0, -48), new(96, -34), new(122, 34), new(0, 8)), Color.Rgb(0xB98650), 10);
        for (var i = 0; i < 9; i++)
            p.Stroke(Shape.Draw(o => o.Move(-108 + (i * 24), 14 - (i % 3 * 14)).Line(-76 + (i * 24), 4 - (i % 2 * 22))), i % 2 == 0 ? Color.Rgb(0xE2B97C) : Color.Rgb(0x93683C), 6);
    });
}
