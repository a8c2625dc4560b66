namespace Tovana.Modules.Drives;

/// <summary>What stands beside the road and answers when a car comes by.</summary>
internal static class BesideTheRoad
{
    private const float HouseHeight = 420, FlowerHeight = 230;

    /// <summary>A house for birds on a pole. Its bird is at home, and looks out or doesn't.</summary>
    public static Picture BirdHouse(bool looksOut) => Picture.Draw($"bird house {looksOut}", 200, HouseHeight, p =>
    {
        p.Fill(Shape.Box(new(-11, -HouseHeight / 2, 22, 250), 8), Colors.Wood.Darker(0.25f));
        p.Fill(Shape.Box(new(-70, 0, 140, 130), 12), Color.Rgb(0xF6C765));
        p.Fill(Shape.Polygon(new(-96, 118), new(0, 204), new(96, 118)), Colors.Red);
        p.Fill(Shape.Circle(new(0, 74), 36), Color.Rgb(0x6B4630));
        p.Fill(Shape.Box(new(-8, 14, 16, 12), 5), Colors.Wood.Darker(0.3f));
        if (!looksOut)
            return;
        p.Fill(Shape.Circle(new(0, 70), 32), Color.Rgb(0x5CB8F0));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 56), new(40, 26))), Color.Rgb(0xE8F6FF));
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Circle(new(side * 13, 80), 5), Colors.Ink);
        p.Fill(Shape.Polygon(new(-9, 72), new(9, 72), new(0, 56)), Colors.Orange);
    });

    /// <summary>A dandelion, with its ball of seeds or after they have flown off.</summary>
    public static Picture Dandelion(bool hasSeeds) => Picture.Draw($"dandelion {hasSeeds}", 170, FlowerHeight, p =>
    {
        const float Top = 50, Long = 56;
        p.Stroke(Shape.Draw(static o => o.Move(0, -FlowerHeight / 2).Curve(-14, -30, 0, Top)), Color.Rgb(0x6FB35A), 9);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Soft(new(0, -112), new(side * 30, -88), new(side * 68, -84), new(side * 34, -108)), Color.Rgb(0x5FA34B));
        for (var i = 0; hasSeeds && i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            var end = new Vector2(cos * Long, Top + (sin * Long));
            p.Stroke(Shape.Draw(o => o.Move(0, Top).Line(end.X, end.Y)), Color.Rgb(0xE4E8F0), 3);
            p.Fill(Shape.Circle(end, 9), Color.White.WithAlpha(0.92f));
        }
        p.Fill(Shape.Circle(new(0, Top), 12), Color.Rgb(0xB79A6A));
    });
}
