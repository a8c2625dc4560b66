namespace Tovana.Contents.Exp.E1161;

/// <summary>Four lianas that cross each other on their way up, differently in every play.</summary>
internal static class Tangle
{
    private const float Apart = 225, RingSize = 120, Foot = -318, Top = 178, Bow = 8;
    private const int StepsPerBow = 14;

    /// <summary>Neighbours change places, in three rows: so never more than two cross at one place, and eyes can follow them.</summary>
    private static readonly int[] s_middle = [0, 2, 1, 3], s_sides = [1, 0, 3, 2], s_left = [1, 0, 2, 3], s_right = [0, 1, 3, 2];

    private static readonly int[][][] s_plaits =
    [
        [s_sides, s_middle, s_sides], [s_sides, s_middle, s_left], [s_sides, s_middle, s_right], [s_left, s_middle, s_sides], [s_right, s_middle, s_sides], [s_middle, s_sides, s_middle],
    ];

    private static readonly Color s_bark = Color.Rgb(0xA9743F);

    public static float ColumnAt(int column) => (column - 1.5f) * Apart;

    /// <summary>The lianas, and the column in which each ends.</summary>
    public static IReadOnlyList<(E1161_Liana Liana, int End)> Add(Node parent, int order)
    {
        var rows = Game.Current.Random.Pick(s_plaits);
        return [.. Enumerable.Range(0, 4).Select(i =>
        {
            int[] columns = [i, rows[0][i], rows[1][rows[0][i]], rows[2][rows[1][rows[0][i]]]];
            return (Add(parent, order + (i * 3), columns), columns[^1]);
        })];
    }

    private static E1161_Liana Add(Node parent, int order, int[] columns)
    {
        var way = Route.Straight([.. Enumerable.Range(1, (columns.Length - 1) * StepsPerBow).Select(step => At((float)step / StepsPerBow))]).From(At(0));
        var x = ColumnAt(columns[0]);
        var points = way.Between(0, way.Length);
        var line = Shape.Draw(o =>
        {
            o.Move(points[0].X, points[0].Y);
            foreach (var point in points)
                o.Line(point.X, point.Y);
        });
        var area = line.Bounds.Grow(40);
        parent.Picture(Picture.Draw("liana", area.Width, area.Height, p => p.At(-area.Center.X, -area.Center.Y, p => Draw(p, line, way))), area.Center, area.Height, order);
        var ring = parent.Picture(s_ring, new(x, Foot - (RingSize * 0.42f)), RingSize, order + 2).Node;
        ring.Area(new(RingSize + 20));
        return ring.Add<E1161_Liana>(liana => (liana.way, liana.glow) = (way, new Node("glow", parent).Add<LineRenderer>(glow =>
            (glow.StartWidth, glow.EndWidth, glow.Color, glow.SortingLayer, glow.SortingOrder) = (14, 14, Color.Rgb(0xFFE066), SortingLayers.Object, order + 1))));

        // It hangs down straight, and bows where it changes its column.
        Vector3 At(float row)
        {
            var before = Math.Min((int)row, columns.Length - 2);
            var share = row - before;
            var across = float.Lerp(ColumnAt(columns[before]), ColumnAt(columns[before + 1]), share * share * (3 - (2 * share)));
            return new(across + (Bow * MathF.Sin(row * MathF.PI)), float.Lerp(Foot, Top, row / (columns.Length - 1)), 0);
        }
    }

    /// <summary>A dark edge shows which one lies upon the other.</summary>
    private static void Draw(Painter p, Shape line, Track way)
    {
        for (var i = 1; i * 74 < way.Length - 40; i++)
        {
            var (place, heading) = way.At(i * 74);
            var side = i % 2 == 0 ? 1 : -1;
            p.At(Matrix3x2.CreateScale(1, side) * Matrix3x2.CreateRotation(MathF.Atan2(heading.Y, heading.X)) * Matrix3x2.CreateTranslation(place.X, place.Y), static p =>
                p.Solid(Shape.Soft(new(0, 6), new(14, 26), new(38, 30), new(26, 8)), Color.Rgb(0x4C9440), 3));
        }
        p.Stroke(line, Color.Rgb(0x4A2E1C), 30);
        p.Stroke(line, s_bark, 20);
        p.Stroke(line, s_bark.Lighter(0.35f), 6);
    }

    private static readonly Picture s_ring = Picture.Draw("ring of a liana", RingSize, RingSize, static p =>
    {
        var ring = Shape.Circle(42);
        p.Stroke(ring, Color.Rgb(0x4A2E1C), 30);
        p.Stroke(ring, Color.Rgb(0xE9B44C), 20);
        p.Stroke(Shape.Circle(new(-2, 3), 42), Color.Rgb(0xFFDD8A), 6);
    });
}
