namespace Tovana.Contents.Logic.LR614;

/// <summary>What the machine is built of. All places are seen from the middle of its floor.</summary>
internal static class MachineParts
{
    public const float Width = 1390, Height = 560, DoorWidth = 170, DoorHeight = 400, CabinX = 335, CabinFloor = 46, PaperWidth = 560, PaperHeight = 330;

    /// <summary>The upper edge of the paper, where it comes out.</summary>
    public static readonly Vector2 Slot = new(-310, 470);

    private static readonly Color s_dark = Color.Rgb(0x3C4160), s_steel = Color.Rgb(0xB9C4D2);

    /// <summary>With a hole in which one sees the cabin.</summary>
    public static Picture Body(Color color) => Picture.Draw($"machine {color}", Width, Height, p => p.At(0, -Height / 2, p =>
    {
        var body = Shape.Box(new(-Width / 2, 0, Width, Height), 46).Cut(Cabin);
        p.Solid(body, color, 16);
        p.Stroke(Cabin, color.Darker(0.3f), 14);
        p.Fill(Shape.Box(new((-Width / 2) + 24, Height - 44, Width - 48, 20), 10), color.Lighter(0.35f));
        p.Fill(Craft.Box(Slot.X, Slot.Y, PaperWidth + 40, 30, 15), s_dark);
        foreach (var x in new[] { (-Width / 2) + 34, 66, (Width / 2) - 34 })
            foreach (var y in new[] { 44, Height - 74 })
                p.Solid(Shape.Circle(new(x, y), 12), s_steel, 4);
    }));

    public static Picture Inside { get; } = Picture.Draw("cabin", 2 * DoorWidth, DoorHeight, static p =>
    {
        var wall = Color.Rgb(0xBFD3E6);
        p.Fill(Craft.Box(0, 0, 2 * DoorWidth, DoorHeight), wall);
        // A round lamp and its light, for the cabin shall be a friendly one.
        p.Fill(Shape.Circle(new(0, DoorHeight / 2), 150), Color.Rgb(0xFFF3C4, 0.55f));
        p.Fill(Shape.Circle(new(0, DoorHeight / 2), 46), Color.Rgb(0xFFE27A));
        p.Fill(Craft.Box(0, (-DoorHeight / 2) + 24, 2 * DoorWidth, 48), wall.Darker(0.25f));
    });

    /// <summary>One of two doors; the other one is its mirror image.</summary>
    public static Picture Door(Color color) => Picture.Draw($"door {color}", DoorWidth, DoorHeight, p =>
    {
        p.Fill(Craft.Box(0, 0, DoorWidth, DoorHeight), color.Lighter(0.45f));
        p.Fill(Craft.Box((DoorWidth / 2) - 5, 0, 10, DoorHeight), color.Darker(0.2f));
        p.Solid(Craft.Box(0, 60, 92, 120, 46), s_dark, 6);
        for (var i = 0; i < 4; i++)
            p.Fill(Craft.Box(0, -70 - (i * 26), 110, 12, 6), color.Lighter(0.15f));
    });

    /// <summary>Shines when somebody has been changed.</summary>
    public static Picture Lamp(bool isOn) => Picture.Draw($"lamp {isOn}", 150, 130, p =>
    {
        if (isOn)
            p.Shadow(Shape.Circle(new(0, 6), 46), Color.Rgb(0xFFE45C), 22);
        p.Fill(Shape.Pie(new(0, -24), 44, 0, 180), isOn ? Color.Rgb(0xFFE45C) : Color.Rgb(0x8C93AB));
        p.Fill(Shape.Ellipse(Rect.Around(new(-14, 0), new(18, 22))), Color.White.WithAlpha(0.6f));
        p.Solid(Craft.Box(0, -34, 112, 26, 10), s_steel, 6);
    });

    public static Picture Gear(Color color) => Picture.Draw($"gear {color}", 190, 190, p =>
    {
        for (var i = 0; i < 8; i++)
            p.At(Craft.Turned(0, 0, i * 45), p => p.Fill(Craft.Box(0, 74, 34, 38, 8), color));
        p.Fill(Shape.Circle(74), color);
        p.Fill(Shape.Circle(40), color.Lighter(0.4f));
        p.Fill(Shape.Circle(16), s_dark);
    });

    /// <summary>The card: a white thing goes in, and comes out like this.</summary>
    public static Picture Card(Ware ware, Look look) => Picture.Draw($"card {ware.Name}", PaperWidth, PaperHeight, p =>
    {
        p.Solid(Craft.Box(0, 0, PaperWidth, PaperHeight, 10), Color.Rgb(0xFFF6DC), 8);
        p.At(Craft.Turned(-160, 8, 0, 1.15f), p => ware.Draw(p, Look.White.Color, ShapePattern.Plain));
        p.At(Craft.Turned(160, 8, 0, 1.15f), p => ware.Draw(p, look.Color, look.Pattern));
        p.Fill(Shape.Polygon(new(-32, 18), new(4, 18), new(4, 44), new(44, 4), new(4, -36), new(4, -10), new(-32, -10)), s_dark.Lighter(0.3f));
    });

    /// <summary>The panel with the buttons.</summary>
    public static Picture Panel(Color color) => Picture.Draw($"panel {color}", Width, 210, p =>
    {
        p.Solid(Craft.Box(0, 0, Width, 204, 40), s_dark, 12);
        p.Stroke(Craft.Box(0, 4, Width - 36, 166, 28), color, 8);
    });

    private static Shape Cabin => Shape.Box(new(CabinX - DoorWidth, CabinFloor, 2 * DoorWidth, DoorHeight), 8);
}
