namespace Tovana.Modules.Solids;

/// <summary>The ring that holds a solid, on a foot like that of a globe, and its arrows that show which way to turn.</summary>
internal static class TurningRing
{
    public const float Radius = 190, Width = 30;

    private const float Reach = Radius + 60, FootHeight = 74;

    private static readonly Color s_wood = Color.Rgb(0xE9B872), s_arrow = Colors.Blue;

    private static readonly Picture s_ring = Picture.Draw("turning ring", 2 * (Radius + Width), 2 * (Radius + Width), static p =>
    {
        p.Fill(Shape.Circle(Radius), Color.White.WithAlpha(0.45f));
        p.Stroke(Shape.Circle(Radius), s_wood.Darker(0.2f), Width + 4);
        p.Stroke(Shape.Circle(Radius), s_wood, Width - 4);
        p.Stroke(Shape.Circle(Radius + 5), s_wood.Lighter(0.35f), 5);
    });

    private static readonly Picture s_foot = Picture.Draw("foot of the ring", 250, FootHeight, static p =>
    {
        p.Solid(Craft.Box(0, 10, 44, FootHeight - 20), s_wood.Darker(0.12f), 6);
        p.Solid(Craft.Box(0, -22, 230, 30, 14), s_wood.Darker(0.05f), 9);
    });

    private static readonly Dictionary<TurnWays, Picture> s_arrows = new()
    {
        [TurnWays.Up] = Arrows("up", static p => Heads(p, 90, Radius + 4, 90)),
        [TurnWays.Across] = Arrows("across", static p => Heads(p, 0, Radius + 4, 0)),
        [TurnWays.Round] = Arrows("round", static p =>
        {
            foreach (var start in new[] { 20, 200 })
                p.Stroke(Shape.Draw(arc => arc.Move(At(start).X, At(start).Y).Arc(Rect.Around(default, new(2 * Radius)), start, 120)), s_arrow, 16);
            Heads(p, 140, Radius, 230);
        }),
    };

    public static void Add(Node solid, int order)
    {
        solid.Picture(s_ring, default, order: order);
        solid.Picture(s_foot, new(0, -Radius - (Width / 2) - (FootHeight / 2) + 6), FootHeight, order - 1);
    }

    /// <summary>Arrows where only one way works; else none.</summary>
    public static Picture? ArrowsFor(TurnWays ways) => s_arrows.GetValueOrDefault(ways);

    private static Picture Arrows(string name, Action<Painter> draw) => Picture.Draw($"turning arrows {name}", 2 * Reach, 2 * Reach, draw);

    private static Vector2 At(float degrees) => Angles.Towards(degrees) * Radius;

    /// <summary>Two heads on opposite sides of the ring, which look in opposite directions.</summary>
    private static void Heads(Painter p, float place, float radius, float direction)
    {
        foreach (var half in new[] { 0, 180 })
        {
            var at = At(place + half) * (radius / Radius);
            p.At(Craft.Turned(at.X, at.Y, direction + half), static p =>
            {
                var head = Shape.Polygon(new(-14, -36), new(-14, 36), new(36, 0));
                p.Stroke(head, Color.White, 22);
                p.Fill(head, s_arrow);
                p.Stroke(head, s_arrow, 8);
            });
        }
    }
}
