namespace Tovana.Stock;

/// <summary>Reads what a child has written: digits, or one of &lt;, &gt; and =. What it isn't sure of it doesn't read at all.</summary>
public static class WritingReader
{
    private const string Signs = "<>=", Digits = "0123456789", CurvedDigits = "023456789";
    private const float Sure = 0.6f, SureOfWanted = 0.03f, SureOfDigit = 0.9f, LeastShare = 0.04f, CommonShare = 0.35f, WidestDigit = 1.05f, LeastBow = 0.06f, MostGaps = 0.15f, LeftOfMirrored = 0.38f, RingHeight = 0.6f, RingWidth = 0.4f, MostKinks = 0.1f, MostNeck = 0.1f;

    // Where two digits that touch each other may part.
    private static readonly float[] s_cuts = [0.3f, 0.36f, 0.42f, 0.46f, 0.5f, 0.54f, 0.58f, 0.64f, 0.7f];

    private static readonly Lazy<ReadingNet> s_net = new(ReadingNet.Load);

    /// <summary>The digits on a picture, from left to right; nothing when one of them can't be read.</summary>
    public static string ReadNumber(Texture picture) => Read(picture, static (ink, _, _) => ReadDigits(ink));

    /// <summary>The same where one number is waited for: a shaky digit is taken for the one that it should be, if it looks more like that than like any other.</summary>
    public static string ReadNumber(Texture picture, string wanted) => Read(picture, (ink, place, count) =>
        ReadDigits(ink) is { Length: > 0 } read ? read
        : count == wanted.Length && BestDigit(ink) is var (digit, likely) && digit == wanted[place] && likely > SureOfWanted ? $"{digit}"
        : "");

    /// <summary>The same where some of them look the other way, as many children write them.</summary>
    public static string ReadMirrored(Texture picture) => Read(picture, static (ink, _, _) => ReadDigits(ink) is { Length: > 0 } read ? read : ReadDigits(ink.Mirror()));

    /// <summary>The sign between two numbers: &lt;, &gt; or =. Of several it is the last one, and two lines side by side mean the same as two above each other.</summary>
    public static string ReadSign(Texture picture)
    {
        var signs = string.Concat(Parts(picture, static (ink, _, _) =>
            Best(ink, Signs) is var (sign, likely) && likely > Sure ? $"{sign}"
            : ReadBow(ink) is { Length: > 0 } bow ? bow
            : BestDigit(ink) is ('1', > Sure) ? "1" : " ")).Replace("11", "=", StringComparison.Ordinal);
        return signs.LastIndexOfAny([.. Signs]) is >= 0 and var last ? $"{signs[last]}" : "";
    }

    /// <summary>How many strokes, dots or signs stand there without touching each other.</summary>
    public static int MarksOn(Texture picture) => StrokesOn(Ink.Find(picture)).Count;

    /// <summary>Nothing where one of them can't be read.</summary>
    private static string Read(Texture picture, Func<Ink, int, int, string> read) => Parts(picture, read) is var parts && parts.Contains("") ? "" : string.Concat(parts);

    /// <param name="read">Reads one sign; told which one it is, and how many there are.</param>
    private static List<string> Parts(Texture picture, Func<Ink, int, int, string> read)
    {
        var ink = Ink.Find(picture);
        var signs = SignsOn(ink);
        return [.. signs.Select((points, i) => read(ink.Cut(points), i, signs.Count))];
    }

    /// <summary>Many children write &lt; and &gt; without a corner, like a bracket.</summary>
    private static string ReadBow(Ink ink)
    {
        if (ink.Width > ink.Height || Best(ink, CurvedDigits).Likely > SureOfDigit)
            return "";
        int[][] rows = [.. Enumerable.Range(0, ink.Height).Select(y => Enumerable.Range(0, ink.Width).Where(x => ink.Strength[(y * ink.Width) + x] >= Ink.Faint).ToArray()).Where(static row => row.Length > 0)];
        // It is a single stroke from the top to the bottom.
        if (rows.Count(static row => row[^1] - row[0] >= row.Length) > rows.Length * MostGaps)
            return "";
        var thirds = rows.Chunk(Math.Max(1, (rows.Length + 2) / 3)).Select(static third => third.Average(static row => row.Average())).ToArray();
        if (thirds is not [var low, var middle, var high])
            return "";
        var bow = ink.Height * LeastBow;
        return middle < Math.Min(low, high) - bow ? "<" : middle > Math.Max(low, high) + bow ? ">" : "";
    }

    /// <summary>One digit, or two that touch each other.</summary>
    private static string ReadDigits(Ink ink)
    {
        var (digit, likely) = BestDigit(ink);
        if (likely > Sure || ink.Width < ink.Height * WidestDigit)
            return likely > Sure ? $"{digit}" : "";
        var (left, right) = s_cuts.Select(share => Halves(ink, share)).MaxBy(static halves => MathF.Min(halves.Left.Likely, halves.Right.Likely));
        return MathF.Min(left.Likely, right.Likely) > Sure ? $"{left.Sign}{right.Sign}" : "";
    }

    /// <summary>What is read left and right of a cut.</summary>
    private static ((char Sign, float Likely) Left, (char Sign, float Likely) Right) Halves(Ink ink, float share)
    {
        var written = Enumerable.Range(0, ink.Strength.Length).Where(point => ink.Strength[point] > 0).ToLookup(point => point % ink.Width < ink.Width * share);
        return (BestDigit(ink.Cut([.. written[true]])), BestDigit(ink.Cut([.. written[false]])));
    }

    /// <summary>A 3 and a 7 look much like themselves in a mirror, so the net knows them either way: those that look the other way are no digits here.</summary>
    private static (char Sign, float Likely) BestDigit(Ink ink)
    {
        if (IsRing(ink))
            return ('0', 1);
        var (digit, likely) = Best(ink, Digits);
        if (LooksAway(ink, digit))
            likely = 0;
        // Nobody can write a zero or an eight the wrong way round, and a one is a one on either side of its flag.
        if (likely <= Sure && Best(ink.Mirror(), Digits) is { Sign: '0' or '1' or '8', Likely: > Sure } same)
            return same;
        return (digit, likely);
    }

    /// <summary>
    /// Whatever goes once around nothing is a zero, also with corners: across and down one meets its line twice almost everywhere. What stands out at one end
    /// is the neck of a six or a nine.
    /// </summary>
    private static bool IsRing(Ink ink)
    {
        return IsCrossedTwice(ink.Height, ink.Width, ink.Width, 1, RingHeight) && IsCrossedTwice(ink.Width, ink.Height, 1, ink.Width, RingWidth);

        bool IsCrossedTwice(int lines, int length, int nextLine, int nextPoint, float least)
        {
            var crossings = Enumerable.Range(0, lines).Select(line => Enumerable.Range(0, length).Count(i => IsInk(line, i) && (i == 0 || !IsInk(line, i - 1)))).ToArray();
            var neck = Math.Abs(Array.IndexOf(crossings, 2) - (lines - 1 - Array.LastIndexOf(crossings, 2)));
            return crossings.Count(static count => count == 2) > lines * least && crossings.Count(static count => count > 2) < lines * MostKinks && neck < lines * MostNeck;

            bool IsInk(int line, int i) => ink.Strength[(line * nextLine) + (i * nextPoint)] >= Ink.Faint;
        }
    }

    /// <summary>Between its ends and its middle a 3 is only on the right, and so is a 7 below its bar. What isn't clearly on the left looks as it should.</summary>
    private static bool LooksAway(Ink ink, char digit)
    {
        (float From, float To)[] bands = digit switch { '3' => [(0.2f, 0.36f), (0.64f, 0.8f)], '7' => [(0.55f, 0.8f)], _ => [] };
        var written = Enumerable.Range(0, ink.Strength.Length)
            .Where(point => ink.Strength[point] >= Ink.Faint && Array.Exists(bands, band => (point / ink.Width) + 0.5f is var y && y > band.From * ink.Height && y < band.To * ink.Height))
            .Select(point => point % ink.Width);
        return written.DefaultIfEmpty(ink.Width).Average() < LeftOfMirrored * ink.Width;
    }

    private static (char Sign, float Likely) Best(Ink ink, string among)
    {
        var answers = s_net.Value.Read(WrittenSign.Fit(ink.Strength, ink.Width));
        // Whoever is asked for a digit needn't wonder whether it is a sign, but it may still be nothing at all.
        var possible = among.Sum(sign => answers[ReadingNet.Signs.IndexOf(sign)]) + answers[^1];
        var best = among.MaxBy(sign => answers[ReadingNet.Signs.IndexOf(sign)]);
        return (best, answers[ReadingNet.Signs.IndexOf(best)] / possible);
    }

    /// <summary>The points of each sign, from left to right. Strokes that stand above each other belong together.</summary>
    private static List<List<int>> SignsOn(Ink ink)
    {
        var strokes = StrokesOn(ink);
        var largest = strokes.Select(stroke => stroke.Count).DefaultIfEmpty().Max();
        var signs = new List<(List<int> Points, int Left, int Right)>();
        foreach (var stroke in strokes.Where(stroke => stroke.Count > largest * LeastShare))
        {
            var (points, left, right) = (stroke, stroke.Min(point => point % ink.Width), stroke.Max(point => point % ink.Width));
            foreach (var other in signs.Where(sign => Math.Min(right, sign.Right) - Math.Max(left, sign.Left) > CommonShare * Math.Min(right - left, sign.Right - sign.Left)).ToList())
            {
                signs.Remove(other);
                (points, left, right) = ([.. points, .. other.Points], Math.Min(left, other.Left), Math.Max(right, other.Right));
            }
            signs.Add((points, left, right));
        }
        return [.. signs.OrderBy(sign => sign.Left + sign.Right).Select(sign => sign.Points)];
    }

    /// <summary>Points that touch each other.</summary>
    private static List<List<int>> StrokesOn(Ink ink)
    {
        var (strokes, seen) = (new List<List<int>>(), new bool[ink.Strength.Length]);
        for (var start = 0; start < seen.Length; start++)
        {
            if (seen[start] || ink.Strength[start] < Ink.Faint)
                continue;
            var stroke = new List<int> { start };
            seen[start] = true;
            for (var i = 0; i < stroke.Count; i++)
                for (var y = Math.Max(0, (stroke[i] / ink.Width) - 1); y <= Math.Min(ink.Height - 1, (stroke[i] / ink.Width) + 1); y++)
                    for (var x = Math.Max(0, (stroke[i] % ink.Width) - 1); x <= Math.Min(ink.Width - 1, (stroke[i] % ink.Width) + 1); x++)
                        if (!seen[(y * ink.Width) + x] && ink.Strength[(y * ink.Width) + x] >= Ink.Faint)
                        {
                            seen[(y * ink.Width) + x] = true;
                            stroke.Add((y * ink.Width) + x);
                        }
            strokes.Add(stroke);
        }
        return strokes;
    }
}
