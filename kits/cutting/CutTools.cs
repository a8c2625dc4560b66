namespace Tovana.Modules.Cutting;

/// <summary>What cuts. Each looks to the right, and is held by its grip, which is in the middle of the picture.</summary>
public static class CutTools
{
    /// <summary>How far before the grip the edge touches the thing.</summary>
    internal const float Ahead = 170;

    private const float Width = 480, Height = 130;

    private static readonly Color s_steel = Color.Rgb(0xDCE3EC), s_glint = Color.Rgb(0xF8FBFF);

    public static Picture Knife { get; } = Draw("knife", static p =>
    {
        Grip(p, -225, 110, Color.Rgb(0xB5633C));
        var blade = Shape.Draw(static o => o.Move(-118, 24).Line(10, 24).Curve(52, 20, 64, -4).Line(50, -26).Line(-118, -26).Close());
        p.Solid(blade, s_steel, 12);
        p.Fill(Craft.Box(-40, 12, 120, 6, 3), s_glint);
    });

    public static Picture PizzaWheel { get; } = Draw("pizza wheel", static p =>
    {
        Grip(p, -225, 100, Colors.Red);
        p.Solid(Craft.Box(-78, 0, 110, 24, 10), Color.Rgb(0x8C97A8), 8);
        p.Solid(Shape.Circle(60), s_steel, 8);
        p.Stroke(Shape.Circle(44), s_glint, 5);
        p.Fill(Shape.Circle(16), Color.Rgb(0x8C97A8));
    });

    /// <summary>For wood and ice.</summary>
    public static Picture Saw { get; } = Draw("saw", static p =>
    {
        Vector2[] teeth = [.. Enumerable.Range(0, 23).Select(static i => new Vector2(64 - (i * 8.2f), i % 2 == 0 ? -30 : -16))];
        p.Solid(Shape.Polygon([new(-116, 34), new(64, 10), .. teeth]), s_steel, 8);
        p.Fill(Shape.Polygon(new(-110, 26), new(50, 5), new(50, 0), new(-110, 18)), s_glint);
        p.Solid(Shape.Box(new(-225, -42, 116, 92), 34).Cut(Shape.Box(new(-196, -12, 56, 34), 16)), Colors.Orange, 10);
    });

    /// <summary>For robots, and wherever no crumbs may fly about.</summary>
    public static Picture Laser { get; } = Draw("laser", static p =>
    {
        p.Fill(Shape.Circle(44), Color.Rgb(0x7CF5E0, 0.35f));
        p.Fill(Shape.Circle(24), Color.Rgb(0xD8FFF6));
        p.Solid(Craft.Box(-62, 0, 70, 34, 10), s_steel, 8);
        p.Solid(Craft.Box(-150, 0, 130, 66, 24), Colors.Purple, 12);
        p.Fill(Shape.Circle(new(-122, 4), 11), Colors.Yellow);
        p.Fill(Craft.Box(-172, 6, 36, 14, 7), Colors.Purple.Lighter(0.5f));
    });

    private static void Grip(Painter p, float x, float length, Color color)
    {
        p.Solid(Shape.Box(new(x, -24, length, 48), 22), color, 12);
        foreach (var rivet in new[] { 0.3f, 0.7f })
            p.Fill(Shape.Circle(new(x + (length * rivet), 2), 6), color.Lighter(0.5f));
    }

    private static Picture Draw(string name, Action<Painter> draw) => Picture.Draw(name, Width, Height, p => p.At(Ahead, 0, draw));
}
