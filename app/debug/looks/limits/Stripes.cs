namespace Tovana.SchoolDebug.Looks;

/// <summary>Finds rows of light and dark stripes: those can bring on a seizure though nothing moves.</summary>
internal static class Stripes
{
    /// <summary>More than five pairs side by side count.</summary>
    private const int Edges = 11;

    private const float Contrast = 0.1f;

    /// <summary>A stripe is longer than these pixels, to both sides. What is shorter is a row of things, like trees.</summary>
    private const int Length = 10;

    /// <summary>How much of a picture is striped.</summary>
    public static float ShareOf(Texture picture)
    {
        var light = new SeenLight(picture.Width, picture.Height, 1);
        light.See(picture);
        var marks = new bool[picture.Width * picture.Height];
        for (var y = 0; y < picture.Height; y++)
            Mark(light, marks, y * picture.Width, 1, picture.Width, across: picture.Width);
        for (var x = 0; x < picture.Width; x++)
            Mark(light, marks, x, picture.Width, picture.Height, across: 1);
        return marks.Count(static mark => mark) / (float)marks.Length;
    }

    /// <summary>Follows a line of the picture from one edge to the next, and marks where stripes are about as wide as those before.</summary>
    private static void Mark(SeenLight light, bool[] marks, int start, int step, int length, int across)
    {
        var edges = new List<int>();
        var (last, isBrighter) = (start, false);
        for (var at = start; at < start + (step * length); at += step)
        {
            var change = light.Brightness[at] - light.Brightness[last];
            if (change > 0 == isBrighter && edges.Count > 0)
            {
                last = change == 0 ? last : at;
                continue;
            }
            if (MathF.Abs(change) < Contrast || !(light.IsNotBright[at] || light.IsNotBright[last]))
                continue;
            edges.Add(at);
            (last, isBrighter) = (at, change > 0);
        }
        for (var (first, i) = (0, 2); i <= edges.Count; i++)
        {
            if (i < edges.Count && IsAlike(edges[i] - edges[i - 1], edges[i - 1] - edges[i - 2], 3) && (i - first < 3 || IsAlike(edges[i] - edges[i - 2], edges[i - 1] - edges[i - 3], 1.5f)))
                continue;
            if (i - first >= Edges)
                for (var at = edges[first]; at < edges[i - 1]; at += step)
                    marks[at] |= GoesOn(light, at, across, step) && GoesOn(light, at, -across, step);
            first = i - 1;
        }
    }

    /// <summary>Follows it pixel by pixel, also where it leans.</summary>
    private static bool GoesOn(SeenLight light, int at, int across, int aside)
    {
        var now = at;
        for (var i = 0; i < Length; i++)
        {
            now += across;
            if (now < aside || now >= light.Brightness.Length - aside)
                return true;
            if (!IsLike(now) && !IsLike(now += aside) && !IsLike(now -= 2 * aside))
                return false;
        }
        return true;

        bool IsLike(int other) => MathF.Abs(light.Brightness[other] - light.Brightness[at]) < Contrast;
    }

    private static bool IsAlike(int width, int other, float most) => width <= most * other && other <= most * width;
}
