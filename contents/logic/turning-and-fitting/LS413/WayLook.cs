namespace Tovana.Contents.Logic.LS413;

/// <summary>What a way is made of.</summary>
/// <param name="Surface">Draws what wheels or wings touch, from one distance on the track to another.</param>
/// <param name="Below">Draws what carries the missing part, along its points.</param>
/// <param name="Ground">Draws the land on both sides, up to the first dot and from the last one on.</param>
public sealed record WayLook(Action<Painter, Track, float, float> Surface, Action<Painter, IReadOnlyList<Vector2>>? Below = null, Action<Painter, Vector2, Vector2>? Ground = null)
{
    private const float Deep = -620;

    /// <summary>Rails on cliffs, and a bridge of stone.</summary>
    public static WayLook Bridge { get; } = new(Rails, static (p, points) =>
    {
        var stone = Color.Rgb(0xD9B48F);
        var (from, to) = (points[0], points[^1]);
        var arch = Shape.Ellipse(Rect.FromEdges(from.X + 90, -900, to.X - 90, points.Max(static point => point.Y) - 70));
        var body = Body(points, -470).Cut(arch);
        p.Solid(body, stone, 8);
        p.Within(body, p =>
        {
            for (var (row, y) = (0, 200f); y > -480; (row, y) = (row + 1, y - 44))
            {
                p.Fill(Craft.Box(0, y, 1200, 5), stone.Darker(0.14f));
                for (var x = -600 + (row % 2 * 44); x < 600; x += 88)
                    p.Fill(Craft.Box(x, y - 22, 5, 44), stone.Darker(0.14f));
            }
        });
    }, static (p, left, right) =>
    {
        foreach (var (edge, side) in new[] { (left, -1), (right, 1) })
        {
            var (x, y) = (edge.X, edge.Y);
            var cliff = Shape.Draw(o => o.Move(x - (side * 6), y).Curve(x + (side * 30), y - 160, x - (side * 10), y - 260, x + (side * 24), Deep).Line(side * 1300, Deep).Line(side * 1300, y).Close());
            p.Solid(cliff, Color.Rgb(0xB98B62), 10);
            p.Within(cliff, p => p.Fill(Craft.Box(side * 800, y - 16, 1100, 60), Color.Rgb(0x7CC95E)));
        }
    });

    /// <summary>A ribbon of small clouds.</summary>
    public static WayLook Clouds { get; } = new(static (p, track, start, end) =>
    {
        foreach (var (drop, color) in new[] { (34f, Color.Rgb(0xD3E6F7)), (22, Color.White) })
            for (var at = start; at <= end; at += 38)
                p.Fill(Shape.Circle(track.At(at).Place.AsVector2() - new Vector2(0, drop), 24 + (8 * MathF.Sin(at / 23))), color);
    });

    /// <summary>A road, and a hill with a cave.</summary>
    public static WayLook Hill { get; } = new(Road, static (p, points) =>
    {
        var (middle, floor) = ((points[0].X + points[^1].X) / 2, points[0].Y - 20);
        var hill = Body(points, floor);
        p.Solid(hill, Color.Rgb(0x8CC965), 10);
        p.Within(hill, p =>
        {
            for (var i = 0; i < 24; i++)
                p.Fill(Shape.Circle(new(-440 + (i * 38), floor + 60 + (i * 97 % 230)), 7), Color.Rgb(0xFFE36B));
        });
        p.Fill(Shape.Ellipse(Rect.FromEdges(middle - 205, floor - 200, middle + 205, floor + 205)).Common(hill), Color.Rgb(0x6D4C3A));
    });

    private static void Rails(Painter p, Track track, float start, float end)
    {
        for (var at = start + 12; at < end; at += 36)
        {
            var (place, heading) = track.At(at);
            p.At(Craft.Turned(place.X, place.Y - 16, MathF.Atan2(heading.Y, heading.X) * 180 / MathF.PI), static p => p.Fill(Craft.Box(0, 0, 20, 18, 4), Colors.Brown));
        }
        Stroke(p, track, start, end, -5, Color.Rgb(0x6E7891), 11);
    }

    private static void Road(Painter p, Track track, float start, float end)
    {
        Stroke(p, track, start, end, -20, Color.Rgb(0x6E7891), 44);
        for (var at = start + 20; at < end - 40; at += 90)
            Stroke(p, track, at, at + 44, -20, Color.White, 7);
    }

    private static void Stroke(Painter p, Track track, float start, float end, float lift, Color color, float width)
    {
        var points = track.Between(start, end);
        p.Stroke(Shape.Draw(o =>
        {
            o.Move(points[0].X, points[0].Y + lift);
            foreach (var point in points.Skip(1))
                o.Line(point.X, point.Y + lift);
        }), color, width);
    }

    private static Shape Body(IReadOnlyList<Vector2> points, float foot) => Shape.Polygon([new(points[0].X, foot), .. points, new(points[^1].X, foot)]);
}
