namespace Tovana.Contents.Math.MO665;

/// <summary>The clock tower of the town, and the little clouds of dirt that have sat down on it.</summary>
internal static class ClockTower
{
    private const float Width = 420, Height = 1080;

    /// <summary>Where the clouds sit.</summary>
    public static Vector2[] Places { get; } = [new(-70, 236), new(74, 150), new(-72, 60), new(72, -26), new(-70, -116), new(74, -204)];

    public static SkeletonData Dirt { get; } = Rigs.Prop(Picture.Draw("cloud of dirt", 270, 170, static p =>
    {
        var dust = Color.Rgb(0x8F8BA3);
        p.Fill(Craft.Box(0, -44, 240, 64, 32), dust);
        foreach (var (x, y, radius) in new[] { (-66, -10, 48), (4, 16, 62), (70, -6, 46) })
            p.Fill(Shape.Circle(new(x, y), radius), dust);
        foreach (var (x, y, radius) in new[] { (-74, 4, 20), (-6, 44, 24), (74, 8, 18) })
            p.Fill(Shape.Circle(new(x, y), radius), dust.Lighter(0.2f));
        foreach (var (x, y) in new[] { (-102, -52), (96, -58), (44, -62), (-44, -64) })
            p.Fill(Shape.Circle(new(x, y), 6), dust.Darker(0.25f));
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Shape.Circle(new(32 * side, -6), 18), Color.White);
            p.Fill(Shape.Circle(new(29 * side, -8), 10), Colors.Ink);
        }
        p.Stroke(Shape.Draw(static o => o.Move(-16, -36).Curve(-6, -46, 0, -46).Curve(6, -46, 16, -36)), Colors.Ink, 6);
    }), height: 96);

    public static Picture Tower { get; } = Picture.Draw("clock tower", Width, Height, static p =>
    {
        var (wall, roof, edge) = (Color.Rgb(0xFFF1D6), Color.Rgb(0xE0645A), Color.Rgb(0xE9CFA0));
        p.Solid(Craft.Box(0, -110, 330, 900, 10), wall, 14);
        foreach (var y in new[] { 330, 300 - 610 })
            p.Fill(Craft.Box(0, y, 360, 26, 8), edge);
        p.Fill(Shape.Rounded(14, new(-200, 344), new(0, 560), new(200, 344)), roof);
        p.Fill(Shape.Rounded(14, new(0, 560), new(200, 344), new(60, 344)), roof.Darker(0.1f));
        p.At(Craft.Turned(0, 420, 0, 0.42f), static p => p.Draw(Things.Clock(3), Rect.Around(Vector2.Zero, new(300))));
        foreach (var (x, y) in new[] { (74, 252), (-72, 150), (74, 60), (-72, -30), (74, -116), (-72, -206) })
        {
            p.Fill(Craft.Box(x, y, 84, 72, 30), edge);
            p.Fill(Craft.Box(x, y, 64, 54, 22), Color.Rgb(0x9AD5F6));
        }
        p.Fill(Craft.Box(0, -450, 130, 220, 60), edge.Darker(0.25f));
    });
}
