namespace Tovana.SchoolDebug.Looks;

/// <summary>Finds rows of light and dark stripes: those can bring on a seizure though nothing moves.</summary>
internal static class Stripes
{
    /// <summary>More than five pairs side by side count.</summary>
    private const int Edges = 11;

    private const float Contrast = 0.1f;

    /// <summary>How much of a picture is striped.</summary>
    public static float ShareOf(Texture picture)
    {
        var light = new SeenLight(picture.Width, picture.Height, 1);
        light.See(picture);
        var marks = new bool[picture.Width * picture.Height];
        for (var y = 0; y < picture.Height; y++)
            Mark(light, marks, y * picture.Width, 1, picture.Width);
        for (var x = 0; x < picture.Width; x++)
            Mark(light, marks, x, picture.Width, picture.Height);
        return marks.Count(static mark => mark) / (float)marks.Length;
    }

    /// <summary>Follows a line of the picture from one edge to the next, and marks where each stripe is about as wide as the one before.</summary>
    private static void Mark(SeenLight light, bool[] marks, int start, int step, int length)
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
            if (i < edges.Count && (i - first < 3 || IsAlike(edges[i] - edges[i - 2], edges[i - 1] - edges[i - 3])))
                continue;
            if (i - first >= Edges)
                for (var at = edges[first]; at < edges[i - 1]; at += step)
                    marks[at] = true;
            first = i - 1;
        }
    }

    private static bool IsAlike(int pair, int other) => pair <= 1.5f * other && other <= 1.5f * pair;
}
