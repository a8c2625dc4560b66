namespace Tovana.Contents.Exp.E1261;

/// <summary>What stands at a petrol station.</summary>
internal static class PetrolStation
{
    public const float PumpHeight = 430, RoofHeight = 190, DropSize = 70;

    public static Color Red { get; } = Color.Rgb(0xF0554A);

    /// <summary>What is on the screen of the pump, and where.</summary>
    public static Picture Drop => Pictures.Get("droplet").Tint(Color.Rgb(0xF2A93B));

    public static Vector2 DropPlace { get; } = new(-10, 118);

    /// <summary>A pump with a holder for its nozzle at the right.</summary>
    public static Picture Pump { get; } = Picture.Draw("petrol pump", 300, PumpHeight, static p =>
    {
        p.Solid(Craft.Box(-10, -198, 250, 30, 10), Colors.Steel, 7);
        p.Solid(Craft.Box(-10, 12, 210, 400, 30), Red, 14);
        p.Fill(Craft.Box(-10, 118, 164, 118, 18), Color.Rgb(0x3B3A5A));
        p.Fill(Craft.Box(-10, 118, 144, 98, 12), Color.Rgb(0xBFE9F7));
        p.Fill(Craft.Box(-10, -60, 150, 150, 18), Color.White.WithAlpha(0.9f));
        p.Draw(Pictures.Get("bus"), Rect.Around(new(-10, -60), new(110)));
        p.Solid(Craft.Box(112, 30, 44, 120, 14), Color.Rgb(0x3B3A5A), 6);
    });

    /// <summary>A roof on two posts.</summary>
    public static Picture Roof { get; } = Picture.Draw("roof of a petrol station", 860, 820, static p =>
    {
        foreach (var x in new[] { -330, 330 })
            p.Solid(Craft.Box(x, -60, 44, 700, 8), Color.Rgb(0xE8E4F0), 8);
        p.Solid(Craft.Box(0, 325, 840, 130, 24), Color.White, 14);
        p.Fill(Craft.Box(0, 318, 840, 42), Red);
        p.Draw(Pictures.Get("fuel pump"), Rect.Around(new(0, 326), new(104)));
    });

    /// <summary>The nozzle at the end of the hose; its mouth points to the right.</summary>
    public static Picture Nozzle { get; } = Picture.Draw("fuel nozzle", 190, 130, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(10, 34).Line(56, 34).Line(84, 14)), Colors.Steel, 18);
        p.Solid(Shape.Rounded(14, new(-76, 58), new(28, 58), new(28, 10), new(-30, 10), new(-46, -56), new(-84, -56)), Color.Rgb(0x3FA35B), 9);
        p.Stroke(Shape.Draw(static o => o.Move(0, 6).Curve(6, -30, -36, -36)), Color.Rgb(0x3B3A5A), 9);
    });

    /// <summary>The little door before the tank, and what is behind it.</summary>
    public static Picture Flap { get; } = Picture.Draw("little door of a tank", 100, 100, static p =>
    {
        p.Solid(Craft.Box(0, 0, 84, 84, 16), Colors.Orange, 8);
        p.Draw(Pictures.Get("droplet").Tint(Color.White), Rect.Around(new(0, 2), new(48)));
    });

    public static Picture Hole { get; } = Picture.Draw("neck of a tank", 100, 100, static p =>
    {
        p.Fill(Craft.Box(0, 0, 84, 84, 16), Color.Rgb(0x5B5F7D));
        p.Fill(Shape.Circle(24), Color.Rgb(0x2B2D4F));
    });

    /// <summary>The screen of the pump from near.</summary>
    public static Picture Screen { get; } = Picture.Draw("screen of a petrol pump", 960, 800, static p =>
    {
        var frame = Craft.Box(0, 0, 920, 760, 60);
        p.Lift(frame);
        p.Solid(frame, Red, 16);
        p.Fill(Craft.Box(0, 4, 850, 680, 40), Color.Rgb(0x3B3A5A));
        p.Fill(Craft.Box(0, 4, 820, 650, 30), Color.Rgb(0xE4F6FB));
    });

    /// <summary>A bar of a gauge, dark or lit.</summary>
    public static Picture Bar(float height, bool isLit) => Picture.Draw($"bar of a gauge {height} {isLit}", 92, height, p =>
    {
        if (isLit)
            p.Solid(Craft.Box(0, 0, 84, height - 4, 16), Color.Rgb(0xF2A93B), 7);
        else
            p.Fill(Craft.Box(0, 0, 84, height - 4, 16), Color.Rgb(0x3B3A5A, 0.16f));
    });
}
