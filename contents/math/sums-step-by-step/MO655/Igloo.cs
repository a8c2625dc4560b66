namespace Tovana.Contents.Math.MO655;

/// <summary>A house of snow that grows from the ground, and the sledge that brings the ice for it.</summary>
public static class Igloo
{
    private const int Layers = 6;
    private const float Radius = 205, Rise = 1.15f, LayerHeight = Radius * Rise / Layers, Joint = 6, Brick = 82;

    private static readonly Color s_ice = Color.Rgb(0xF4FBFF), s_joint = Color.Rgb(0x7DB6D8), s_inside = Color.Rgb(0x2F5F86);

    /// <summary>So many of its six layers stand.</summary>
    public static Picture Draw(int layers) => Picture.Draw($"igloo of {layers}", (2 * Radius) + 40, (Radius * Rise) + 50, p => p.At(0, -Radius * Rise / 2, p =>
    {
        var height = layers * LayerHeight;
        var built = Craft.Box(0, height / 2, (2 * Radius) + 40, height);
        var dome = Dome(2 * Radius).Common(built);
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new((2 * Radius) + 36, 44))), s_joint.WithAlpha(0.5f));
        p.Fill(dome, s_ice);
        p.Within(dome, p =>
        {
            for (var layer = 0; layer < layers; layer++)
            {
                var y = layer * LayerHeight;
                p.Fill(Craft.Box(0, y + LayerHeight, 2 * Radius, Joint), s_joint);
                for (var x = -Radius + (layer % 2 * Brick / 2); x < Radius; x += Brick)
                    p.Fill(Craft.Box(x, y + (LayerHeight / 2), Joint, LayerHeight), s_joint);
            }
        });
        p.Stroke(dome, s_joint, 9);
        p.Fill(Dome(160).Common(built), s_joint);
        p.Fill(Dome(122).Common(built), s_inside);
    }));

    /// <summary>Runners that bend up at the left end, for a box as wide as this.</summary>
    public static Picture Runners(float width) => Picture.Draw($"runners {width}", width + 190, 130, p =>
    {
        var (left, right) = (-width / 2, width / 2);
        foreach (var x in new[] { left + 70, right - 70 })
            p.Stroke(Shape.Draw(line => line.Move(x, 50).Line(x, -40)), Colors.Brown, 18);
        p.Stroke(Shape.Draw(line => line.Move(right + 20, -45).Line(left, -45).Curve(left - 75, -45, left - 70, 40)), Colors.Brown.Darker(0.15f), 20);
    });

    private static Shape Dome(float width) => Shape.Ellipse(Rect.Around(Vector2.Zero, new(width, width * Rise)));
}
