namespace Tovana.Modules.Dots;

/// <summary>The line that a child draws from dot to dot: places at equal distances, so many from each dot to the next.</summary>
public static class DotWay
{
    /// <summary>How many places there are from a dot to the next.</summary>
    public const int StepsBetween = 8;

    /// <summary>Once round an outline, ending one step before its beginning.</summary>
    public static Vector2[] Around(IReadOnlyList<Vector2> outline, int dots) => Measure([.. outline, outline[0]], dots * StepsBetween, dots * StepsBetween);

    /// <summary>Along an open way, from its first place to its last.</summary>
    public static Vector2[] Along(IReadOnlyList<Vector2> way, int dots) => Measure(way, ((dots - 1) * StepsBetween) + 1, (dots - 1) * StepsBetween);

    private static Vector2[] Measure(IReadOnlyList<Vector2> way, int count, int steps)
    {
        var lengths = new float[way.Count];
        for (var i = 1; i < way.Count; i++)
            lengths[i] = lengths[i - 1] + Vector2.Distance(way[i - 1], way[i]);
        var (places, next) = (new Vector2[count], 1);
        for (var i = 0; i < count; i++)
        {
            var length = lengths[^1] * i / steps;
            while (next < way.Count - 1 && lengths[next] < length)
                next++;
            places[i] = Vector2.Lerp(way[next - 1], way[next], (length - lengths[next - 1]) / (lengths[next] - lengths[next - 1]));
        }
        return places;
    }
}
