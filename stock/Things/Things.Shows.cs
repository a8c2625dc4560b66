namespace Tovana.Stock;

/// <content>What belongs to a show.</content>
public static partial class Things
{
    /// <summary>How high above its middle the light begins, and how far below it falls onto the floor.</summary>
    public const float BeamTop = 500, BeamFoot = 430;

    /// <summary>A beam that falls from above.</summary>
    public static Picture LightBeam(Color color) => Make(760, 1000, p =>
    {
        p.Fill(Shape.Polygon(new(-40, BeamTop), new(40, BeamTop), new(330, -BeamFoot), new(-330, -BeamFoot)), color.WithAlpha(0.28f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -BeamFoot), new(660, 120))), color.WithAlpha(0.4f));
    }, $"{color}");

    /// <summary>Lies over all that isn't lit.</summary>
    public static Picture Darkness() => Make(2600, 1200, static p => p.Fill(Craft.Box(0, 0, 2600, 1200), Color.Rgb(0x1B1436)), "");

    /// <summary>The light of a hot day, for an evening or a morning that gets warmer and warmer.</summary>
    public static Picture HotLight() => Make(2600, 1200, static p => p.Fill(Craft.Box(0, 0, 2600, 1200), Paint.Radial(new(640, 360), 1500, Color.Rgb(0xFFF2C4, 0.75f), Color.Rgb(0xFFE7A8, 0.2f))), "");

    /// <summary>A low stage on the stage: its front, and the boards above it.</summary>
    public static Picture Podium() => Make(1500, 300, static p =>
    {
        var boards = Shape.Ellipse(Rect.Around(new(0, 60), new(1480, 170)));
        p.Fill(boards.Move(0, -110).Add(Craft.Box(0, 5, 1480, 110)), Color.Rgb(0x8E4A86));
        for (var i = -6; i <= 6; i++)
            p.Fill(Shape.Circle(new(i * 108, -22 - (MathF.Sqrt(1 - (i * i / 49f)) * 62)), 11), Bulb);
        p.Fill(boards, Color.Rgb(0xC97BB8));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 62), new(1420, 148))), Color.Rgb(0xDB95C9));
    }, "");

    /// <summary>A stage seen from above, with bulbs all around.</summary>
    public static Picture Platform(Vector2 size, Color color) => Make(size.X, size.Y, p =>
    {
        const float Edge = 30, Depth = 26, Apart = 84;
        var boards = Craft.Box(0, Depth / 2, size.X - 8, size.Y - Depth - 8, 70);
        p.Fill(boards.Move(0, -Depth), color.Darker(0.38f));
        p.Fill(boards, color.Darker(0.14f));
        var inner = new Vector2(size.X - 8 - (Edge * 2), size.Y - Depth - 8 - (Edge * 2));
        p.Fill(Craft.Box(0, Depth / 2, inner.X, inner.Y, 48), color);
        for (var x = (-inner.X / 2) + 50; x < (inner.X / 2) - 40; x += Apart)
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Circle(new(x, (Depth / 2) + (side * ((inner.Y / 2) + (Edge / 2)))), 9), Bulb);
        for (var y = (-inner.Y / 2) + 60; y < (inner.Y / 2) - 40; y += Apart)
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Circle(new(side * ((inner.X / 2) + (Edge / 2)), y + (Depth / 2)), 9), Bulb);
    }, $"{color}");

    private static Color Bulb => Color.Rgb(0xFFE45C);
}
