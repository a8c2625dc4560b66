namespace Tovana.Build;

/// <summary>Other forms of a sign than the one that the app shows: what children see at home, in print and from each other.</summary>
internal sealed class ChildForms(Random random)
{
    private static readonly Dictionary<char, Vector2[][][]> s_guides = new()
    {
        // A single stroke, as most write it; and as in print.
        ['1'] =
        [
            [[new(0, 0.5f), new(0, 0), new(0, -0.5f)]],
            [[new(0, 0.5f), new(0, 0), new(0, -0.5f)]],
            [[new(-0.2f, 0.3f), new(0.02f, 0.5f), new(0.02f, 0.5f), new(0.02f, -0.5f)], [new(-0.2f, -0.5f), new(0.24f, -0.5f)]],
        ],
        // With a loop, and like a Z.
        ['2'] =
        [
            [[new(-0.28f, 0.25f), new(-0.25f, 0.52f), new(0.3f, 0.55f), new(0.3f, 0.1f), new(-0.1f, -0.42f), new(-0.36f, -0.58f), new(-0.34f, -0.2f), new(0, -0.34f), new(0.2f, -0.56f), new(0.36f, -0.4f)]],
            [[new(-0.28f, 0.42f), new(0, 0.54f), new(0.26f, 0.44f), new(0.26f, 0.44f), new(-0.28f, -0.5f), new(-0.28f, -0.5f), new(0.3f, -0.5f)]],
        ],
        ['3'] = [[[new(-0.26f, 0.5f), new(0.26f, 0.5f), new(0.26f, 0.5f), new(-0.06f, 0.1f), new(-0.06f, 0.1f), new(0.34f, 0.1f), new(0.34f, -0.52f), new(-0.1f, -0.52f), new(-0.28f, -0.34f)]]],
        // Closed at the top, and with a step like a chair.
        ['4'] =
        [
            [[new(0.12f, 0.5f), new(-0.3f, -0.14f), new(-0.3f, -0.14f), new(0.32f, -0.14f)], [new(0.12f, 0.5f), new(0.12f, -0.5f)]],
            [[new(-0.28f, 0.5f), new(-0.28f, 0), new(-0.28f, 0), new(0.26f, 0)], [new(0.22f, 0.5f), new(0.22f, -0.5f)]],
        ],
        // In one stroke, with a corner and without.
        ['5'] =
        [
            [[new(0.26f, 0.48f), new(-0.2f, 0.48f), new(-0.2f, 0.48f), new(-0.24f, 0.08f), new(-0.24f, 0.08f), new(0.3f, 0.24f), new(0.36f, -0.5f), new(-0.06f, -0.54f), new(-0.28f, -0.36f)]],
            [[new(0.26f, 0.48f), new(-0.26f, 0.56f), new(-0.3f, 0.06f), new(0.3f, 0.1f), new(0.34f, -0.52f), new(-0.06f, -0.54f), new(-0.28f, -0.4f)]],
        ],
        // Its neck bends back at the top.
        ['6'] = [[[new(0.3f, 0.34f), new(0.2f, 0.54f), new(-0.14f, 0.5f), new(-0.31f, 0.06f), new(-0.31f, -0.34f), new(-0.13f, -0.53f), new(0.13f, -0.53f), new(0.31f, -0.34f), new(0.31f, -0.1f), new(0.13f, 0.06f), new(-0.13f, 0.06f), new(-0.31f, -0.1f)]]],
        ['7'] =
        [
            [[new(-0.28f, 0.48f), new(0.28f, 0.48f), new(0.28f, 0.48f), new(0.06f, 0), new(-0.06f, -0.5f)], [new(-0.14f, 0), new(0.24f, 0)]],
            [[new(-0.28f, 0.3f), new(-0.28f, 0.48f), new(-0.28f, 0.48f), new(0.28f, 0.48f), new(0.28f, 0.48f), new(-0.06f, -0.5f)]],
        ],
    };

    /// <summary>The strokes of one of them.</summary>
    public IReadOnlyList<IReadOnlyList<Vector2>> Of(char sign) => sign switch
    {
        '0' => DigitStrokes.Of(sign),
        '8' => Eight(),
        '9' => Nine(),
        '<' or '>' or '=' => Stretch(DigitStrokes.Of(sign)),
        _ => [.. s_guides[sign][random.Next(s_guides[sign].Length)].Select(DigitStrokes.Bend)],
    };

    /// <summary>A sign such as &lt; may be much wider than high.</summary>
    private IReadOnlyList<IReadOnlyList<Vector2>> Stretch(IReadOnlyList<IReadOnlyList<Vector2>> strokes)
    {
        var width = new Vector2(Range(0.8f, 1.9f), 1);
        return [.. strokes.Select(stroke => (IReadOnlyList<Vector2>)[.. stroke.Select(point => point * width)])];
    }

    /// <summary>Two rings, as for a snowman.</summary>
    private IReadOnlyList<IReadOnlyList<Vector2>> Eight()
    {
        var (head, belly) = (Range(0.18f, 0.26f), Range(0.22f, 0.3f));
        return [Ring(new(0, 0.5f - head), new(head * Range(0.8f, 1.1f), head), Range(0, MathF.Tau), 0), Ring(new(0, belly - 0.5f), new(belly * Range(0.8f, 1.1f), belly), Range(0, MathF.Tau), 0)];
    }

    /// <summary>A round head, closed or not quite, and a stem in the same stroke or in another one: straight, or with a foot like that of the letter g.</summary>
    private IReadOnlyList<IReadOnlyList<Vector2>> Nine()
    {
        var size = new Vector2(Range(0.18f, 0.3f), Range(0.16f, 0.32f));
        var head = Ring(new(0, 0.5f - size.Y), size, Range(0.1f, 0.9f), Range(-0.3f, 1));
        var (right, foot) = (size.X + Range(-0.03f, 0.04f), MathF.Max(0, Range(-0.15f, 0.6f)));
        var stem = DigitStrokes.Bend([new(right, 0.5f - Range(0, size.Y)), new(right, 0), new(right, -0.5f), new(right - foot, -0.5f - (foot * 0.15f)), new(right - (foot * 1.2f), -0.5f + (foot * Range(0, 0.6f)))]);
        return random.Next(2) == 0 ? [head, stem] : [[.. head, .. stem]];
    }

    /// <summary>A ring that begins at an angle, and ends before it is closed or after.</summary>
    private static Vector2[] Ring(Vector2 middle, Vector2 size, float from, float gap) =>
        [.. Enumerable.Range(0, 25).Select(i => from + ((MathF.Tau - gap) * i / 24)).Select(angle => middle + (size * new Vector2(MathF.Cos(angle), MathF.Sin(angle))))];

    private float Range(float from, float to) => from + ((to - from) * random.NextSingle());
}
