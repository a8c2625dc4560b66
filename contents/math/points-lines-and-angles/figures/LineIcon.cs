namespace Tovana.Contents.Math.PointsLinesAndAngles;

/// <summary>A short picture of each kind of line: dots where it ends, heads where it goes on.</summary>
internal static class LineIcon
{
    private const float Width = 170, Height = 70, Reach = 66;

    public static Picture Of(LineKind kind, Color color) => Picture.Draw($"line icon {kind} {color}", Width, Height, p =>
    {
        p.Fill(Craft.Box(0, 0, 2 * Reach, 14, 5), color);
        foreach (var side in new[] { -1, 1 })
            if (kind == LineKind.Segment || (kind == LineKind.Ray && side < 0))
                p.Fill(Shape.Circle(new(side * Reach, 0), 16), color);
            else
                p.Fill(Shape.Rounded(4, new(side * (Reach + 14), 0), new(side * (Reach - 22), 24), new(side * (Reach - 22), -24)), color);
    });
}
