namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>The side of a piece of road; pieces that lie side by side join.</summary>
    public const float RoadSize = 240;

    /// <summary>A piece of road seen from above that leads to these sides: two make a way or a bend, three and four a crossing, one an end.</summary>
    public static Picture Road(Sides sides, Paving? paving = null) => Make(RoadSize + 2, RoadSize + 2, p =>
    {
        var (surface, edge, marks, _) = paving ?? Paving.Asphalt;
        // It is as wide as one car, so its lines run along both sides.
        const float Half = RoadSize / 2, Kerb = 176, Width = 148, Lines = 130, Lane = 120, Corner = 100;
        Vector2[] ends = [.. Ends(sides).Select(static end => end * Half)];
        var isBend = ends is [var a, var b] && a != -b;
        p.Within(Shape.Box(Rect.Around(Vector2.Zero, new(RoadSize + 2))), p =>
        {
            foreach (var (width, color) in new[] { (Kerb, edge), (Width, surface), (Lines, marks), (Lane, surface) })
            {
                // Where two ways meet, the kerb goes round the corner.
                foreach (var one in ends)
                    foreach (var other in ends.Where(end => !isBend && Vector2.Dot(one, end) == 0))
                    {
                        var corner = Vector2.Normalize(one + other) * MathF.Sqrt(2);
                        var inside = Corner - (width / 2);
                        p.Fill(Shape.Box(Rect.Around(corner * (Corner - (inside / 2)), new(inside + 2))).Cut(Shape.Circle(corner * Corner, inside)), color);
                    }
                if (isBend)
                    p.Stroke(Shape.Circle(ends[0] + ends[1], Half), color, width);
                else
                    // Both halves overlap in the middle: else one sees where they meet.
                    foreach (var end in ends)
                        p.Stroke(Shape.Draw(o => o.Move(end.X * -0.002f, end.Y * -0.002f).Line(end.X * 1.2f, end.Y * 1.2f)), color, width);
            }
        });
    }, $"{sides} {paving}");

    /// <summary>The same with the land beside it, as a piece that one can lay.</summary>
    public static Picture RoadPiece(Sides sides, Paving paving) => Make(RoadSize, RoadSize, p =>
    {
        var piece = Shape.Box(Rect.Around(default, new(RoadSize)), 34);
        p.Solid(piece, paving.Land, 8);
        p.Within(piece, p => p.Draw(Road(sides, paving), Rect.Around(default, new(RoadSize + 2))));
    }, $"{sides} {paving}");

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
