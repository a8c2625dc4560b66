namespace Tovana.Contents.Coding.C0061;

/// <summary>What Vezo walks on, and what he jumps into.</summary>
public static class WalkPictures
{
    /// <summary>A flat stone for one step.</summary>
    public static Picture Stone(Color color) => Picture.Draw($"stone {color}", 140, 140, p =>
    {
        var stone = Shape.Soft(new(-56, 30), new(-38, 56), new(12, 60), new(54, 42), new(60, -8), new(42, -50), new(-10, -58), new(-54, -40));
        p.Lift(stone, 5);
        p.Solid(stone, color, 9);
        p.Within(stone, p =>
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(-14, 26), new(76, 34))), color.Lighter(0.35f));
            foreach (var (x, y, size) in new[] { (30f, -14f, 6f), (-30, -18, 5), (8, -34, 4), (38, 18, 4) })
                p.Fill(Shape.Circle(new(x, y), size), color.Darker(0.14f));
        });
    });

    public static Picture Puddle { get; } = Picture.Draw("puddle", 150, 96, static p =>
    {
        var water = Shape.Soft(new(-70, 4), new(-44, 34), new(4, 28), new(46, 38), new(72, 6), new(50, -30), new(0, -38), new(-48, -30));
        p.Fill(water, Color.Rgb(0x4FA6D8));
        p.Fill(water.Cut(water.Move(0, 7)), Color.Rgb(0x3C86B4));
        p.Glint(new(-44, 6, 40, 10), 0.6f);
        p.Glint(new(14, -16, 26, 8), 0.5f);
    });
}
