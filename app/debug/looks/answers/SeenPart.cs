namespace Tovana.SchoolDebug.Looks;

/// <summary>A point at which one sees a thing.</summary>
/// <param name="Name">Which part of the thing that is: its middle, or an edge.</param>
internal sealed record SeenPart(string Name, Vector2 OnScreen)
{
    /// <summary>A point of these small pictures is 10 units wide: smaller parts no finger meets.</summary>
    private const int PictureHeight = 108, LeastPoints = 12;

    private const string Middle = "middle";

    public bool IsMiddle => Name == Middle;

    /// <summary>Where one sees the thing, whatever covers it. The middle comes first.</summary>
    public static IEnumerable<SeenPart> Of(Node thing, Game game)
    {
        using var all = game.Screen.TakePicture(PictureHeight);
        var (own, width) = (OwnPoints.Of(game, all, thing.FindAll<IColored>(Among.Active)), all.Width);
        // A finger aims into it, and not at its outline.
        Vector2[] seen = [.. Enumerable.Range(0, own.Length).Where(i => IsOwn(i) && IsOwn(i - 1) && IsOwn(i + 1) && IsOwn(i - width) && IsOwn(i + width)).Select(i => new Vector2((i % width) + 0.5f, (i / width) + 0.5f))];
        if (seen.Length < LeastPoints)
            return [];
        var (middle, scale) = (seen.Aggregate(static (sum, point) => sum + point) / seen.Length, game.Screen.Size.Y / PictureHeight);
        return new[]
        {
            (Middle, middle),
            ("left edge", middle with { X = seen.Min(static point => point.X) }),
            ("right edge", middle with { X = seen.Max(static point => point.X) }),
            ("upper edge", middle with { Y = seen.Max(static point => point.Y) }),
            ("lower edge", middle with { Y = seen.Min(static point => point.Y) }),
        }.Select(wanted => new SeenPart(wanted.Item1, seen.MinBy(point => Vector2.Distance(point, wanted.Item2)) * scale));

        bool IsOwn(int i) => i >= 0 && i < own.Length && own[i];
    }
}
