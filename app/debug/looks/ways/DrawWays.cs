namespace Tovana.SchoolDebug.Looks;

/// <summary>A line is drawn from its end, or only to its middle, and then its rest; what is to be rubbed is stroked once.</summary>
internal static class DrawWays
{
    private const float PenStep = 25, Edge = 0.2f;

    public static void Partly(WayChild child)
    {
        if (child.Sight.Next().FirstOrDefault() is not Move.Trace { Way: { Count: > 1 } way })
        {
            child.On(child.Sight.RightThing(), "stroked once", right => child.Game.Input.Drag(new(right.Area.Left + (right.Area.Width * Edge), right.Area.Center.Y), new(right.Area.Right - (right.Area.Width * Edge), right.Area.Center.Y)));
            return;
        }
        Vector2[] points = [.. way.Select(child.Hands.OnScreen)];
        if (points is [var start, var end])
            points = [start, (start + end) / 2, end];
        var half = points.Length / 2;
        if (Draw("drawn from its end", [.. points.Reverse()]) && Draw("drawn half", points[..(half + 1)]))
            Draw("drawn half, and then the rest", points[half..]);

        // Whether the task goes on.
        bool Draw(string way, Vector2[] line)
        {
            if (Outcome.IsRight(child.Do(way, () => child.Game.Input.Draw(line, PenStep))))
                return false;
            child.Settle();
            return child.IsOpen;
        }
    }
}
