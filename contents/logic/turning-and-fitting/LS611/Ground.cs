namespace Tovana.Contents.Logic.LS611;

/// <summary>The ground as one sees it from above.</summary>
internal static class Ground
{
    public static (Color, Color, GroundMarks) Sand { get; } = (Color.Rgb(0xF9E0A6), Color.Rgb(0xE9C57E), GroundMarks.Dots);

    public static (Color, Color, GroundMarks) Grass { get; } = (Color.Rgb(0x9BD672), Color.Rgb(0x7CC05A), GroundMarks.Flowers);

    public static (Color, Color, GroundMarks) Earth { get; } = (Color.Rgb(0xC99A6B), Color.Rgb(0xB5855A), GroundMarks.Furrows);

    public static (Color, Color, GroundMarks) Snow { get; } = (Color.Rgb(0xE9F4FB), Color.Rgb(0xCFE4F2), GroundMarks.Dots);

    public static (Color, Color, GroundMarks) Tiles { get; } = (Color.Rgb(0xD3EEE6), Color.Rgb(0xB7DDD3), GroundMarks.Tiles);

    public static Picture Draw((Color Color, Color Marks, GroundMarks Kind) look) => Picture.Draw($"ground {look.Color}", Backdrop.Width, Backdrop.Height, p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), look.Color);
        switch (look.Kind)
        {
            case GroundMarks.Furrows:
                for (var y = -500; y < 540; y += 90)
                {
                    p.Fill(Craft.Box(0, y, Backdrop.Width, 34, 17), look.Marks);
                    for (var x = -1150 + (y & 63); x < 1200; x += 170)
                        Seedling(p, new(x, y + 45));
                }
                break;
            case GroundMarks.Tiles:
                for (var x = -1200; x <= 1200; x += 160)
                    p.Fill(Craft.Box(x, 0, 9, Backdrop.Height), look.Marks);
                for (var y = -480; y <= 480; y += 160)
                    p.Fill(Craft.Box(0, y, Backdrop.Width, 9), look.Marks);
                break;
            default:
                for (var i = 0; i < 90; i++)
                    Mark(p, new((i * 577 % 2400) - 1200, (i * 331 % 1080) - 540), look, i);
                break;
        }
    });

    private static void Seedling(Painter p, Vector2 at)
    {
        foreach (var turn in new[] { 0, 90 })
            p.At(Craft.Turned(at.X, at.Y, turn + 20), static p => p.Fill(Shape.Ellipse(Rect.Around(default, new(40, 14))), Colors.Green));
    }

    private static void Mark(Painter p, Vector2 at, (Color Color, Color Marks, GroundMarks Kind) look, int i)
    {
        p.Fill(Shape.Ellipse(Rect.Around(at, new Vector2(2, 1.3f) * (9 + (i % 4 * 4)))), look.Marks);
        if (look.Kind != GroundMarks.Flowers || i % 3 > 0)
            return;
        for (var petal = 0; petal < 5; petal++)
        {
            var (sin, cos) = MathF.SinCos(petal * MathF.Tau / 5);
            p.Fill(Shape.Circle(at + (new Vector2(cos, sin) * 11), 8), i % 2 == 0 ? Color.White : Color.Rgb(0xFFB3CF));
        }
        p.Fill(Shape.Circle(at, 7), Colors.Yellow);
    }
}
