namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>The side of a piece of road; pieces that lie side by side join.</summary>
    public const float RoadSize = 240;

    private static readonly Color s_asphalt = Color.Rgb(0x7C8296), s_kerb = Color.Rgb(0xE9E2D3), s_mark = Color.Rgb(0xFFF6DD);

    /// <summary>A piece of road seen from above that leads to these sides: two make a way or a bend, three and four a crossing, one an end.</summary>
    public static Picture Road(Sides sides) => Make(RoadSize + 2, RoadSize + 2, p =>
    {
        const float Half = RoadSize / 2, Kerb = 176, Width = 148;
        Vector2[] ends = [.. Ends(sides).Select(static end => end * Half)];
        var isBend = ends is [var a, var b] && a != -b;
        p.Within(Shape.Box(Rect.Around(Vector2.Zero, new(RoadSize + 2))), p =>
        {
            foreach (var (width, color) in new[] { (Kerb, s_kerb), (Width, s_asphalt) })
            {
                // Where two ways meet, the kerb goes round the corner.
                foreach (var one in ends)
                    foreach (var other in ends.Where(end => !isBend && Vector2.Dot(one, end) == 0))
                    {
                        var corner = Vector2.Normalize(one + other) * MathF.Sqrt(2);
                        p.Fill(Shape.Box(Rect.Around(corner * 86, new(28))).Cut(Shape.Circle(corner * 100, 100 - (width / 2))), color);
                    }
                if (isBend)
                    p.Stroke(Shape.Circle(ends[0] + ends[1], Half), color, width);
                else
                    foreach (var end in ends)
                        p.Stroke(Shape.Draw(o => o.Move(0, 0).Line(end.X * 1.2f, end.Y * 1.2f)), color, width);
            }
            if (isBend)
                for (var i = 0; i < 12; i++)
                    p.Stroke(Shape.Draw(o => o.Arc(Rect.Around(ends[0] + ends[1], new(RoadSize)), (i * 30) + 7, 16)), s_mark, 8);
            else
                foreach (var end in ends)
                    foreach (var (from, to) in ends.Length > 2 ? [(0.78f, 0.9f)] : new[] { (0.14f, 0.36f), (0.64f, 0.86f) })
                        p.Stroke(Shape.Draw(o => o.Move(end.X * from, end.Y * from).Line(end.X * to, end.Y * to)), s_mark, 8);
        });
    }, $"{sides}");

    private static IEnumerable<Vector2> Ends(Sides sides)
    {
        if (sides.HasFlag(Sides.Left))
            yield return new(-1, 0);
        if (sides.HasFlag(Sides.Up))
            yield return new(0, 1);
        if (sides.HasFlag(Sides.Right))
            yield return new(1, 0);
        if (sides.HasFlag(Sides.Down))
            yield return new(0, -1);
    }
}
