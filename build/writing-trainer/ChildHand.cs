namespace Tovana.Build;

/// <summary>Writes as children do: large and small, shaky, slanted, with a thick or a thin pen, open where it should be closed.</summary>
internal sealed class ChildHand(Random random)
{
    private const int Side = 48;
    private const float MirrorsOften = 0.12f, TaughtOften = 0.4f, MostNeck = 0.7f, Step = 0.04f, ScribblesMirrored = 0.3f;
    private const string OnlyOneWay = "24569";

    private readonly ChildForms _forms = new(random);

    /// <summary>A sheet with one sign.</summary>
    public (float[] Ink, int Width) Write(char sign, bool isMirrored = false)
    {
        var bend = Matrix3x2.CreateScale(Range(0.6f, 1.25f), 1) * Matrix3x2.CreateSkew(Range(-0.35f, 0.35f), Range(-0.12f, 0.12f)) * Matrix3x2.CreateRotation(Range(-0.2f, 0.2f));
        // Many children write 3 and 7 the wrong way round, and the net knows them either way.
        if (isMirrored || (sign is '3' or '7' && random.NextSingle() < MirrorsOften))
            bend *= Matrix3x2.CreateScale(-1, 1);
        var strokes = random.NextSingle() < TaughtOften ? DigitStrokes.Of(sign) : _forms.Of(sign);
        var neck = sign is '6' && !isMirrored ? MathF.Exp(Range(-MostNeck, MostNeck)) : 1;
        return Draw([.. strokes.Select(stroke => Shake([.. Divide(stroke).Select(point => Vector2.Transform(Raise(point, neck), bend))]))]);
    }

    /// <summary>A stroke with points all along it, also where it is straight.</summary>
    private static IEnumerable<Vector2> Divide(IReadOnlyList<Vector2> stroke)
    {
        foreach (var (from, to) in stroke.Zip(stroke.Skip(1)))
        {
            var parts = 1 + (int)(Vector2.Distance(from, to) / Step);
            for (var i = 0; i < parts; i++)
                yield return Vector2.Lerp(from, to, i / (float)parts);
        }
        yield return stroke[^1];
    }

    /// <summary>Makes the belly of a sign smaller and its neck longer, or the other way round.</summary>
    private static Vector2 Raise(Vector2 point, float neck) => point with { Y = MathF.Pow(MathF.Max(0, point.Y + 0.5f), neck) - 0.5f };

    /// <summary>A sheet with something that is no sign: scribbles, dots, rings and hooks, or a digit that looks the other way.</summary>
    public (float[] Ink, int Width) Scribble()
    {
        if (random.NextSingle() < ScribblesMirrored)
            return Write(OnlyOneWay[random.Next(OnlyOneWay.Length)], isMirrored: true);
        var strokes = new List<Vector2[]>();
        for (var i = random.Next(1, 4); i > 0; i--)
        {
            var (place, way, turn) = (new Vector2(Range(-0.4f, 0.4f), Range(-0.4f, 0.4f)), Range(0, MathF.Tau), Range(-0.5f, 0.5f));
            var stroke = new Vector2[random.Next(12, 60)];
            for (var step = 0; step < stroke.Length; step++)
            {
                turn += Range(-0.25f, 0.25f);
                way += turn;
                stroke[step] = place = Vector2.Clamp(place + (0.09f * new Vector2(MathF.Cos(way), MathF.Sin(way))), new(-0.5f), new(0.5f));
            }
            strokes.Add(stroke);
        }
        return Draw(strokes);
    }

    /// <summary>No line is where it was meant to be, and it often begins late or ends early.</summary>
    private Vector2[] Shake(Vector2[] stroke)
    {
        var (first, last) = ((int)Range(0, stroke.Length * 0.06f), stroke.Length - (int)Range(0, stroke.Length * 0.08f));
        var shift = new Vector2(Range(-0.05f, 0.05f), Range(-0.05f, 0.05f));
        Vector2 wave = new(Range(2, 7), Range(2, 7)), phase = new(Range(0, 6), Range(0, 6)), size = new(Range(0, 0.05f), Range(0, 0.05f));
        return [.. stroke[first..last].Select((point, i) => point + shift + (size * new Vector2(MathF.Sin((wave.X * point.Y) + phase.X), MathF.Sin((wave.Y * point.X) + phase.Y))) + new Vector2(Range(-0.01f, 0.01f), Range(-0.01f, 0.01f)))];
    }

    private (float[] Ink, int Width) Draw(List<Vector2[]> strokes)
    {
        var pen = Range(0.03f, 0.11f);
        var corner = strokes.SelectMany(stroke => stroke).Aggregate(Vector2.Min) - new Vector2(pen);
        var size = strokes.SelectMany(stroke => stroke).Aggregate(Vector2.Max) + new Vector2(pen) - corner;
        var unit = MathF.Max(size.X, size.Y) / Side;
        var (width, height) = (Math.Max(1, (int)MathF.Ceiling(size.X / unit)), Math.Max(1, (int)MathF.Ceiling(size.Y / unit)));
        var ink = new float[width * height];
        foreach (var stroke in strokes)
            for (var i = 1; i < stroke.Length; i++)
                Mark(ink, width, (stroke[i - 1] - corner) / unit, (stroke[i] - corner) / unit, pen / unit);
        return (ink, width);
    }

    private static void Mark(float[] ink, int width, Vector2 from, Vector2 to, float pen)
    {
        var (low, high) = (Vector2.Min(from, to) - new Vector2(pen + 1), Vector2.Max(from, to) + new Vector2(pen + 1));
        var way = to - from;
        for (var y = Math.Max(0, (int)low.Y); y < Math.Min(ink.Length / width, high.Y); y++)
            for (var x = Math.Max(0, (int)low.X); x < Math.Min(width, high.X); x++)
            {
                var point = new Vector2(x + 0.5f, y + 0.5f) - from;
                var share = Math.Clamp(Vector2.Dot(point, way) / MathF.Max(way.LengthSquared(), 1e-6f), 0, 1);
                ink[(y * width) + x] = MathF.Max(ink[(y * width) + x], Math.Clamp(pen - (point - (way * share)).Length() + 0.5f, 0, 1));
            }
    }

    private float Range(float from, float to) => from + ((to - from) * random.NextSingle());
}
