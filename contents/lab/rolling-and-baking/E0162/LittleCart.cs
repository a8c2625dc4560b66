namespace Tovana.Contents.Exp.E0162;

/// <summary>A plank with two wheels. It carries a child, but no papa bear.</summary>
internal static class LittleCart
{
    public const float Size = 0.75f;

    public static OpenVehicle Look => OpenVehicles.Cart(2, Color.Rgb(0xE0B070));

    /// <summary>A piece of a tree, on which the plank lies until it has its wheels.</summary>
    public static Picture Stump { get; } = Picture.Draw("tree stump", 130, 190, static p =>
    {
        var bark = Color.Rgb(0x9A6A44);
        p.Solid(Shape.Draw(static o => o.Move(-48, 80).Line(-50, -60).Curve(-54, -86, -64, -92).Line(64, -92).Curve(54, -86, 50, -60).Line(48, 80).Close()), bark, 8);
        foreach (var x in new[] { -24, 4, 28 })
            p.Fill(Craft.Box(x, -16 + (x / 2), 7, 70, 3), bark.Darker(0.2f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 80), new(100, 28))), Color.Rgb(0xE7C08E));
        p.Stroke(Shape.Ellipse(Rect.Around(new(0, 80), new(54, 14))), Color.Rgb(0xC9985F), 4);
    });
}
