namespace Tovana.Stock;

/// <summary>All places on one sheet, or one of them large, in the light that is named: "backdrops meadow night".</summary>
internal static class BackdropSheet
{
    public static Picture Draw(string[] words)
    {
        var light = words.Select(static word => typeof(Light).GetProperty(char.ToUpperInvariant(word[0]) + word[1..])?.GetValue(null) as Light).FirstOrDefault(static found => found is not null);
        if (Backdrops.Find(string.Join(' ', words.Where(static word => typeof(Light).GetProperty(char.ToUpperInvariant(word[0]) + word[1..]) is null))) is { } place)
            return (light is null ? place : place.In(light)).ToPicture();
        return PictureSheet.Grid(
            [.. Backdrops.All],
            (p, place, area) => p.Within(Shape.Box(area), p => p.Draw((light is null ? place : place.In(light)).ToPicture(), area)),
            static place => place.Name,
            columns: 3,
            cell: 760,
            shape: 0.45f);
    }
}
