namespace Tovana.Contents.Coding.C0564;

/// <summary>A rainbow that has lost its colours.</summary>
internal static class WhiteRainbow
{
    /// <summary>From the outside to the inside.</summary>
    public static readonly Color[] Colors = [Stock.Colors.Red, Stock.Colors.Orange, Stock.Colors.Yellow, Stock.Colors.Green, Stock.Colors.Blue, Stock.Colors.Purple];

    private const float Band = 46;

    /// <summary>How far its middle line is from the middle between its feet.</summary>
    public const float Radius = 520;

    public const float Width = 2 * (Radius + (Band * 3)), Height = Radius + (Band * 3);

    /// <summary>Without colours.</summary>
    public static Picture White { get; } = Draw("white rainbow", static (_, i) => Color.Lerp(Color.White, Color.Rgb(0xD5E3F2), i % 2));

    public static Picture Painted { get; } = Draw("painted rainbow", static (color, _) => color);

    /// <summary>On two clouds, as it is seen on a map.</summary>
    public static Picture OnMap { get; } = Picture.Draw("white rainbow on a map", 1500, 800, static p =>
    {
        p.Draw(White, Rect.Around(new(0, 20), new(Width, Height)));
        foreach (var x in new[] { -Radius, Radius })
            foreach (var (dx, dy, size) in new[] { (-110f, 0f, 80f), (100, -6, 90), (-20, 30, 110) })
                p.Fill(Shape.Circle(new(x + dx, dy - 290), size), Color.Rgb(0xF4F9FF));
    });

    private static Picture Draw(string name, Func<Color, int, Color> paint) => Picture.Draw(name, Width, Height, p =>
    {
        foreach (var (i, color) in Colors.Index())
        {
            var radius = Radius + ((2.5f - i) * Band);
            p.Stroke(Shape.Draw(o => o.Move(-radius, -Height / 2).Arc(Rect.Around(new(0, -Height / 2), new(2 * radius)), 180, -180)), paint(color, i), Band + 1);
        }
    });
}
