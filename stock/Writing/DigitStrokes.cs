namespace Tovana.Stock;

/// <summary>
/// How digits, &lt;, &gt; and = are written by hand: stroke after stroke, in the direction in which children learn them.
/// A sign is 1 high and stands around its middle.
/// </summary>
public static class DigitStrokes
{
    /// <summary>The room for one sign, compared to its height.</summary>
    public const float Width = 0.75f;

    private const int PointsPerBend = 6;

    // Each stroke as Bend takes it.
    private static readonly Dictionary<char, Vector2[][]> s_guides = new()
    {
        ['0'] = [[new(0, 0.5f), new(-0.14f, 0.5f), new(-0.32f, 0.2f), new(-0.32f, -0.24f), new(-0.14f, -0.54f), new(0.14f, -0.54f), new(0.32f, -0.24f), new(0.32f, 0.2f), new(0.14f, 0.5f), new(0, 0.5f)]],
        ['1'] = [[new(-0.18f, 0.3f), new(0.04f, 0.5f), new(0.04f, 0.5f), new(0.04f, -0.5f)]],
        ['2'] = [[new(-0.28f, 0.25f), new(-0.25f, 0.52f), new(0.3f, 0.55f), new(0.3f, 0.15f), new(-0.28f, -0.5f), new(-0.28f, -0.5f), new(0.3f, -0.5f)]],
        ['3'] = [[new(-0.26f, 0.38f), new(-0.1f, 0.52f), new(0.3f, 0.5f), new(0.28f, 0.05f), new(-0.08f, 0.04f), new(-0.08f, 0.04f), new(0.34f, 0.04f), new(0.34f, -0.52f), new(-0.1f, -0.52f), new(-0.28f, -0.34f)]],
        ['4'] = [[new(0.02f, 0.5f), new(-0.3f, -0.14f), new(-0.3f, -0.14f), new(0.3f, -0.14f)], [new(0.14f, 0.12f), new(0.14f, -0.5f)]],
        ['5'] = [[new(-0.2f, 0.48f), new(-0.24f, 0.08f), new(-0.24f, 0.08f), new(0.3f, 0.24f), new(0.36f, -0.5f), new(-0.06f, -0.54f), new(-0.28f, -0.36f)], [new(-0.2f, 0.48f), new(0.24f, 0.48f)]],
        ['6'] = [[new(0.16f, 0.5f), new(-0.18f, 0.36f), new(-0.31f, -0.06f), new(-0.31f, -0.34f), new(-0.13f, -0.53f), new(0.13f, -0.53f), new(0.31f, -0.34f), new(0.31f, -0.06f), new(0.13f, 0.13f), new(-0.13f, 0.13f), new(-0.31f, -0.06f), new(-0.31f, -0.2f)]],
        ['7'] = [[new(-0.28f, 0.48f), new(0.28f, 0.48f), new(0.28f, 0.48f), new(0.06f, 0), new(-0.06f, -0.5f)]],
        ['8'] = [[new(0.22f, 0.34f), new(0.16f, 0.5f), new(-0.02f, 0.55f), new(-0.21f, 0.47f), new(-0.25f, 0.28f), new(-0.15f, 0.11f), new(0, 0.03f), new(0.2f, -0.07f), new(0.31f, -0.25f), new(0.24f, -0.46f), new(0, -0.55f), new(-0.24f, -0.46f), new(-0.31f, -0.25f), new(-0.2f, -0.07f), new(0, 0.03f), new(0.15f, 0.11f), new(0.24f, 0.25f), new(0.22f, 0.34f)]],
        ['9'] = [[new(0.26f, 0.23f), new(0.26f, 0.35f), new(0.09f, 0.53f), new(-0.15f, 0.53f), new(-0.32f, 0.35f), new(-0.32f, 0.11f), new(-0.15f, -0.07f), new(0.09f, -0.07f), new(0.26f, 0.11f), new(0.26f, 0.23f), new(0.26f, 0.23f), new(0.25f, -0.1f), new(0.1f, -0.5f)]],
        ['<'] = [[new(0.26f, 0.3f), new(-0.26f, 0), new(-0.26f, 0), new(0.26f, -0.3f)]],
        ['>'] = [[new(-0.26f, 0.3f), new(0.26f, 0), new(0.26f, 0), new(-0.26f, -0.3f)]],
        ['='] = [[new(-0.26f, 0.14f), new(0.26f, 0.14f)], [new(-0.26f, -0.14f), new(0.26f, -0.14f)]],
    };

    /// <summary>The strokes of one sign.</summary>
    public static IReadOnlyList<IReadOnlyList<Vector2>> Of(char sign) => [.. s_guides[sign].Select(Bend)];

    /// <summary>The strokes of several signs side by side, as large as this room allows.</summary>
    public static IReadOnlyList<IReadOnlyList<Vector2>> Of(string signs, Rect room)
    {
        var height = MathF.Min(room.Height, room.Width / (Width * signs.Length));
        return
        [
            .. signs.SelectMany((sign, i) =>
            {
                var middle = room.Center + new Vector2((i - ((signs.Length - 1) / 2f)) * Width * height, 0);
                return Of(sign).Select(stroke => (IReadOnlyList<Vector2>)[.. stroke.Select(point => middle + (point * height))]);
            }),
        ];
    }

    /// <summary>A line that bends towards each point and passes the middles between them; at a point that stands twice it has a corner.</summary>
    public static IReadOnlyList<Vector2> Bend(Vector2[] guide)
    {
        var line = new List<Vector2> { guide[0] };
        for (var i = 1; i < guide.Length - 1; i++)
        {
            var (from, to) = ((guide[i - 1] + guide[i]) / 2, (guide[i] + guide[i + 1]) / 2);
            for (var step = 0; step <= PointsPerBend; step++)
            {
                var share = step / (float)PointsPerBend;
                line.Add(Vector2.Lerp(Vector2.Lerp(from, guide[i], share), Vector2.Lerp(guide[i], to, share), share));
            }
        }
        line.Add(guide[^1]);
        return line;
    }
}
