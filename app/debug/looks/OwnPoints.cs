namespace Tovana.SchoolDebug.Looks;

/// <summary>Finds out what of the screen is really a thing's own, whatever stands before it or is empty in its picture.</summary>
internal static class OwnPoints
{
    /// <summary>For each point of a picture of the screen, whether it looks different without the thing.</summary>
    public static bool[] Of(Game game, Texture all, params IEnumerable<IColored> thing)
    {
        (IColored Part, Color Color)[] parts = [.. thing.Select(static part => (part, part.Color))];
        Array.ForEach(parts, static one => one.Part.Color = one.Color.WithAlpha(0));
        using var others = game.Screen.TakePicture(all.Height);
        Array.ForEach(parts, static one => one.Part.Color = one.Color);
        return [.. all.GetPixels().Zip(others.GetPixels(), static (with, without) => with != without)];
    }
}
