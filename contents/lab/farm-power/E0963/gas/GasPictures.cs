namespace Tovana.Contents.Exp.E0963;

/// <summary>What comes out of dung, and what blows it away.</summary>
internal static class GasPictures
{
    private static readonly Color s_gas = Color.Rgb(0xC6D85F), s_fan = Colors.Blue;

    /// <summary>Around its origin.</summary>
    public static ShapeFriend Cloud { get; } = new("gas cloud", s_gas, Cloudy())
    {
        Marks = static p =>
        {
            foreach (var (x, y, size) in new[] { (-96f, -20f, 22f), (104, -8, 18), (62, 62, 14) })
                p.Stroke(Shape.Pie(new(x, y), size, 20, 250), s_gas.Darker(0.13f), 8);
        },
    };

    public static Picture Fan { get; } = Picture.Draw("fan for the hand", 230, 350, static p =>
    {
        p.Solid(Craft.Box(0, -92, 50, 150, 24), s_fan, 10);
        p.Solid(Shape.Circle(new(0, -58), 11), Colors.Red, 4);
        p.Solid(Shape.Circle(new(0, 70), 102), s_fan, 10);
        p.Fill(Shape.Circle(new(0, 70), 86), Color.Rgb(0xE4F4FF));
    });

    public static Picture Blades { get; } = Picture.Draw("blades of a fan", 170, 170, static p =>
    {
        for (var i = 0; i < 3; i++)
            p.At(Craft.Turned(0, 0, i * 120), static p => p.Solid(Shape.Soft(new(-8, 4), new(-34, 44), new(-12, 76), new(26, 66), new(16, 16)), Colors.Orange, 6));
    });

    /// <summary>Before the blades, so that no finger gets in.</summary>
    public static Picture Grid { get; } = Picture.Draw("grid of a fan", 210, 210, static p =>
    {
        foreach (var radius in new[] { 34f, 60, 88 })
            p.Stroke(Shape.Circle(radius), Color.White.WithAlpha(0.75f), 5);
        p.Solid(Shape.Circle(16), Color.White, 4);
    });

    private static Shape Cloudy()
    {
        var cloud = Craft.Box(0, -34, 250, 92, 46);
        foreach (var (x, y, size) in new[] { (-84f, -6f, 56f), (-22, 30, 72), (58, 18, 64), (104, -20, 42) })
            cloud = cloud.Add(Shape.Circle(new(x, y), size));
        return cloud;
    }
}
