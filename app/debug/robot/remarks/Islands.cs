/*
 * Floods from each filled pixel still left over its four neighbours, so pixels that meet only at a
 * corner fall into different areas, and yields each area's bounding box lazily.
 */
namespace Tovana.SchoolDebug.Robot;

/// <summary>Finds what hangs together in a picture of filled and empty pixels.</summary>
internal static class Islands
{
    /// <summary>The areas that touch each other nowhere; edges count in pixels.</summary>
    public static IEnumerable<RectInt> Of(bool[] filled, int width)
    {
        // Visiting erases pixels, so a copy spares the caller's array.
        var rest = (bool[])filled.Clone();
        var open = new Stack<int>();
        for (var start = 0; start < rest.Length; start++)
        {
            if (!rest[start])
                continue;
            var (left, right, bottom, top) = (int.MaxValue, 0, int.MaxValue, 0);
            Visit(start);
            while (open.TryPop(out var pixel))
            {
                var (x, y) = (pixel % width, pixel / width);
                (left, right, bottom, top) = (Math.Min(left, x), Math.Max(right, x + 1), Math.Min(bottom, y), Math.Max(top, y + 1));
                // Without this check the index would wrap: at width 10, pixel 20 minus 1 is 19,
                // the end of another row.
                if (x > 0)
                    Visit(pixel - 1);
                if (x < width - 1)
                    Visit(pixel + 1);
                Visit(pixel - width);
                Visit(pixel + width);
            }
            yield return new RectInt(left, bottom, right - left, top - bottom);
        }

        void Visit(int pixel)
        {
            if (pixel < 0 || pixel >= rest.Length || !rest[pixel])
                return;
            // Cleared when pushed, not when popped, so no pixel is pushed twice.
            rest[pixel] = false;
            open.Push(pixel);
        }
    }
}
