namespace Tovana.Modules.Ulvi.Contents;

/// <summary>Cuts pictures into pieces that hold on to each other.</summary>
public static class Jigsaw
{
    /// <summary>The size of a knob, as a share of the shorter side of a piece.</summary>
    private const float KnobSize = 0.2f;

    /// <summary>Half a knob one unit large, from the edge to its tip: points of two curves.</summary>
    private static readonly Vector2[] s_knob = [new(-0.38f, 0), new(-0.2f, 0.25f), new(-0.62f, 0.3f), new(-0.62f, 0.62f), new(-0.62f, 0.92f), new(-0.34f, 1.05f), new(0, 1.05f)];

    /// <summary>The pieces of a picture of this size, seen from its middle: from left to right, and from the upper row to the lower one.</summary>
    public static IReadOnlyList<Shape> Cut(Vector2 size, int columns, int rows)
    {
        var cell = size / new Vector2(columns, rows);
        var knob = MathF.Min(cell.X, cell.Y) * KnobSize;
        return [.. from row in Enumerable.Range(0, rows) from column in Enumerable.Range(0, columns) select Shape.Draw(outline => Piece(outline, column, row))];

        Vector2 Corner(int column, int row) => new((column * cell.X) - (size.X / 2), (size.Y / 2) - (row * cell.Y));

        void Piece(Outline outline, int column, int row)
        {
            // What is a knob here is a hole next door.
            var turn = (column + row) % 2 == 0 ? knob : -knob;
            var (upperLeft, upperRight, lowerRight, lowerLeft) = (Corner(column, row), Corner(column + 1, row), Corner(column + 1, row + 1), Corner(column, row + 1));
            outline.Move(upperLeft.X, upperLeft.Y);
            Side(outline, upperLeft, upperRight, row == 0 ? 0 : turn);
            Side(outline, upperRight, lowerRight, column == columns - 1 ? 0 : -turn);
            Side(outline, lowerRight, lowerLeft, row == rows - 1 ? 0 : turn);
            Side(outline, lowerLeft, upperLeft, column == 0 ? 0 : -turn);
            outline.Close();
        }
    }

    /// <summary>The same of a thing that is no rectangle: its outer pieces end where it ends.</summary>
    public static IReadOnlyList<Shape> Cut(Picture thing, int columns, int rows)
    {
        var outline = Shape.Polygon(Silhouette.Of(thing));
        return [.. Cut(thing.Size, columns, rows).Select(outline.Common)];
    }

    /// <summary>Goes along one side, clockwise, with a knob outwards, a hole inwards, or neither.</summary>
    private static void Side(Outline outline, Vector2 from, Vector2 to, float knob)
    {
        if (knob != 0)
        {
            var along = Vector2.Normalize(to - from);
            var outwards = new Vector2(-along.Y, along.X);
            Vector2[] half = [.. s_knob, .. s_knob.Reverse().Skip(1).Select(static point => point with { X = -point.X })];
            var points = Array.ConvertAll(half, point => ((from + to) / 2) + (along * point.X * MathF.Abs(knob)) + (outwards * point.Y * knob));
            outline.Line(points[0].X, points[0].Y);
            for (var i = 1; i < points.Length; i += 3)
                outline.Curve(points[i].X, points[i].Y, points[i + 1].X, points[i + 1].Y, points[i + 2].X, points[i + 2].Y);
        }
        outline.Line(to.X, to.Y);
    }
}
