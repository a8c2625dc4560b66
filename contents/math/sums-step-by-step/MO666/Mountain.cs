namespace Tovana.Contents.Math.MO666;

/// <summary>A mountain to come down from: its top, and the steps with railings that lead to the valley.</summary>
internal static class Mountain
{
    private const float Width = 420, Height = 1080, StepWidth = 170;
    private const int Count = 9;

    private static readonly Color s_rock = Color.Rgb(0x9A93A8);

    /// <summary>From where one comes to the first step.</summary>
    public static Vector2 Top { get; } = new(-205, 270);

    /// <summary>Where one stands on each step, from the summit down.</summary>
    public static Vector2[] Steps { get; } = [.. Enumerable.Range(0, Count).Select(static i => new Vector2(i % 2 == 0 ? -62 : 62, 312 - (i * 97)))];

    /// <summary>The way down.</summary>
    public static Picture Stairs(Season season) => Picture.Draw($"mountain stairs in {season}", Width, Height, p =>
    {
        var ground = Ground(season);
        var side = Shape.Draw(static o => o.Move(-210, -540).Line(-210, 250).Curve(-150, 300, -62, 292).Curve(60, 290, 120, 120).Curve(190, -120, 205, -540).Close());
        p.Fill(side, s_rock);
        p.Within(side, static p =>
        {
            foreach (var (x, y, size) in new[] { (-150, 130, 70), (110, -60, 60), (-140, -260, 80), (130, -330, 66), (20, 60, 50), (0, -180, 56) })
                p.Fill(Shape.Rounded(18, new(x - size, y - 14), new(x - (size * 0.3f), y + (size * 0.5f)), new(x + size, y + 6), new(x + (size * 0.4f), y - (size * 0.4f))), s_rock.Darker(0.07f));
        });
        p.Fill(Shape.Draw(static o => o.Move(-210, -540).Line(-210, -486).Curve(0, -462, 205, -500).Line(205, -540).Close()), ground);
        foreach (var step in Steps)
        {
            p.Solid(Craft.Box(step.X, step.Y - 14, StepWidth, 34, 15), s_rock.Lighter(0.2f), 10);
            p.Fill(Craft.Box(step.X, step.Y - 3, StepWidth, 14, 7), ground);
            foreach (var x in new[] { -74, 0, 74 })
                p.Fill(Craft.Box(step.X + x, step.Y + 34, 9, 68, 4), Colors.Wood.Darker(0.15f));
            p.Solid(Craft.Box(step.X, step.Y + 66, StepWidth - 6, 13, 6), Colors.Wood, 4);
        }
        p.At(Steps[0].X + 76, Steps[0].Y + 56, static p => p.Draw(Pictures.Get("triangular flag"), Rect.Around(Vector2.Zero, new(120))));
    });

    /// <summary>Its top, above the clouds.</summary>
    public static Picture Summit(Season season) => Picture.Draw($"mountain top in {season}", 1300, 480, p =>
    {
        var top = Shape.Draw(static o => o.Move(-650, -240).Curve(-520, 20, -400, 90).Curve(-200, 130, 0, 124).Curve(240, 130, 400, 90).Curve(540, 0, 650, -240).Close());
        p.Fill(top, s_rock);
        p.Within(top, p =>
        {
            foreach (var (x, y, size) in new[] { (-330, -60, 120), (60, -40, 140), (350, -110, 110), (-120, -170, 130) })
                p.Fill(Shape.Rounded(26, new(x - size, y - 20), new(x - (size * 0.3f), y + (size * 0.4f)), new(x + size, y + 8), new(x + (size * 0.4f), y - (size * 0.4f))), s_rock.Darker(0.07f));
            p.Fill(Shape.Draw(static o => o.Move(-660, 240).Line(-660, -60).Curve(-420, 70, -250, 62).Curve(-60, 94, 80, 60).Curve(300, 90, 420, 40).Curve(560, 20, 660, -80).Line(660, 240).Close()), Ground(season));
        });
        p.At(430, 150, static p => p.Draw(Pictures.Get("triangular flag"), Rect.Around(Vector2.Zero, new(180))));
    });

    private static Color Ground(Season season) => season switch
    {
        Season.Winter => Color.Rgb(0xF3F8FD),
        Season.Autumn => Color.Rgb(0xD9A24B),
        _ => Color.Rgb(0x7DBF5A),
    };
}
