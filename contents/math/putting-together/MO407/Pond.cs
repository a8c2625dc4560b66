namespace Tovana.Contents.Math.MO407;

/// <summary>What is seen at a pond when it rains.</summary>
internal static class Pond
{
    /// <summary>The water with its bank, along the bottom of the screen.</summary>
    public static Picture Water(Color grass) => Picture.Draw($"pond {grass}", 2400, 640, p =>
    {
        var (water, reed) = (Color.Rgb(0x5DB7E8), Color.Rgb(0x4C9A4A));
        p.Fill(Shape.Draw(static o => o.Move(-1200, -320).Line(-1200, 230).Curve(-600, 320, 500, 330, 1200, 240).Line(1200, -320).Close()), grass);
        var pond = Shape.Ellipse(new(-1120, -700, 2240, 870));
        p.Fill(pond.Move(0, 10), Color.Rgb(0xC9A26B));
        p.Fill(pond, water.Lighter(0.35f));
        p.Fill(pond.Move(0, -14), water);
        foreach (var (x, y, width) in new[] { (-700f, -60f, 130f), (-20, 60, 150), (640, -20, 120), (-60, -230, 190), (-820, -220, 90), (780, -210, 110), (-350, 100, 90), (340, 110, 80) })
            p.Fill(Shape.Box(new(x - (width / 2), y, width, 9), 4.5f), Color.White.WithAlpha(0.45f));
        foreach (var (x, y) in new[] { (-880f, 20f), (-820, 60), (-765, 82), (790, 78), (850, 44), (905, 8) })
        {
            p.Stroke(Shape.Draw(o => o.Move(x, y).Curve(x, y + 80, x + 14, y + 150)), reed, 10);
            p.Stroke(Shape.Draw(o => o.Move(x + 20, y - 6).Curve(x + 22, y + 50, x + 44, y + 96)), reed.Lighter(0.15f), 10);
            p.Fill(Shape.Box(Rect.Around(new(x + 14, y + 160), new(24, 66)), 12), Color.Rgb(0x8A5A33));
        }
    });

    /// <summary>Rain over the whole picture. Its place is the middle of the upper edge.</summary>
    public static ParticleSettings Rain { get; } = new()
    {
        Looks = [Picture.Draw("drop of rain", 8, 64, static p => p.Fill(Shape.Box(Rect.Around(default, new(6, 62)), 3), Color.White))],
        Colors = [Color.Rgb(0xE3F4FF, 0.85f), Color.Rgb(0xA9D8F5, 0.85f)],
        Loops = true,
        Rate = 85,
        Area = new Vector2(2400, 0),
        Direction = -90,
        Spread = 0,
        Life = (0.75f, 1),
        Size = (44, 70),
        Speed = (1000, 1250),
    };
}
