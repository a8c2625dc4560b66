namespace Tovana.Modules.LostNumbers;

/// <summary>Coloured light bulbs, no two neighbours alike.</summary>
public static class Bulbs
{
    private const float Cap = 62;

    public static Picture Get(int number)
    {
        var color = Colors.Eight[number % Colors.Eight.Count];
        return Picture.Draw($"bulb {color}", 190, 200, p =>
        {
            p.Fill(Shape.Box(Rect.Around(new(0, 80), new(56, 40)), 8), Color.Rgb(0x5A5678));
            p.Shadow(Shape.Circle(new(0, -10), 70), color.WithAlpha(0.8f), 30);
            p.Fill(Shape.Circle(new(0, -10), 78), color);
            p.Fill(Shape.Ellipse(Rect.Around(new(-32, 20), new(30, 44))), Color.White.WithAlpha(0.45f));
        });
    }

    /// <summary>The wire on which bulbs hang that are 150 high.</summary>
    /// <param name="lights">Their middles, in a row.</param>
    public static void Wire(Painter painter, IReadOnlyList<Vector2> lights, Color color) => painter.Stroke(Shape.Draw(wire =>
    {
        wire.Move(lights[0].X, lights[0].Y + Cap);
        foreach (var (from, to) in lights.Zip(lights.Skip(1)))
            wire.Curve((from.X + to.X) / 2, MathF.Min(from.Y, to.Y) + Cap - 6, to.X, to.Y + Cap);
    }), color, 8);
}
