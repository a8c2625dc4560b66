namespace Tovana.Contents.Logic.LR609;

/// <summary>A stage on wheels, with lights above, that can stand anywhere.</summary>
internal static class ShowStage
{
    public const float Width = 1380, Height = 640, FloorHeight = 150;

    private static readonly Color[] s_lights = [Colors.Yellow, Colors.Pink, Colors.Blue, Colors.Green, Colors.Orange, Colors.Purple];

    public static Picture Draw(Color color) => Picture.Draw($"show stage {color}", Width, Height, p =>
    {
        var (top, floor) = ((Height / 2) - 30, -(Height / 2) + FloorHeight);
        p.Fill(Craft.Box(0, (top + floor) / 2, Width - 100, top - floor), color.Darker(0.45f).WithAlpha(0.82f));
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * (Width - 60) / 2, 0, 36, Height - 20, 12), Color.Rgb(0x8FA3B8), 4);
        p.Solid(Craft.Box(0, top, Width - 20, 40, 14), Color.Rgb(0x8FA3B8), 8);
        for (var i = 0; i < 6; i++)
            Spotlight(p, new((i - 2.5f) * 200, top - 20), floor, s_lights[i]);
    });

    /// <summary>Its floor from the front. Whoever comes from behind is hidden by it.</summary>
    public static Picture Floor(Color color) => Picture.Draw($"floor of a show stage {color}", Width, FloorHeight, p =>
    {
        const float Top = FloorHeight / 2;
        p.Solid(Craft.Box(0, 0, Width, FloorHeight, 18), color, 14);
        p.Fill(Craft.Box(0, Top - 10, Width, 24, 12), color.Lighter(0.4f));
        for (var i = 0; i < 12; i++)
            p.Fill(Shape.Circle(new((i - 5.5f) * 112, Top - 82), 22), s_lights[i % 6].Lighter(0.2f));
    });

    /// <summary>What lies below somebody's feet.</summary>
    public static Picture Shadow { get; } = Picture.Draw("shadow of a dancer", 170, 40, static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(170, 40))), Color.Black.WithAlpha(0.35f)));

    /// <summary>On which those wait who want to dance, too.</summary>
    public static Picture Rug(float width, Color color) => Picture.Draw($"rug {width} {color}", width, 70, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(width, 70))), color.Darker(0.1f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 4), new(width - 30, 48))), color.Lighter(0.35f));
    });

    private static void Spotlight(Painter p, Vector2 at, float floor, Color color)
    {
        p.Fill(Shape.Polygon(at + new Vector2(-14, -20), at + new Vector2(14, -20), new(at.X + 92, floor), new(at.X - 92, floor)), color.Lighter(0.3f).WithAlpha(0.2f));
        p.Solid(Craft.Box(at.X, at.Y - 12, 46, 40, 10), Color.Rgb(0x4A4260), 4);
        p.Fill(Shape.Ellipse(Rect.Around(at + new Vector2(0, -32), new(40, 14))), color.Lighter(0.3f));
    }
}
