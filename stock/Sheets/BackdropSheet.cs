namespace Tovana.Stock;

/// <summary>All places on one sheet, or one of them large: "backdrops", "backdrops winter", "backdrops farm yard night places".</summary>
internal static class BackdropSheet
{
    public static Picture Draw(string[] words)
    {
        var seasons = Read<Season>(ref words);
        var daytimes = Read<Daytime>(ref words);
        var marks = words.Contains("places");
        var code = words.FirstOrDefault(static word => word.Any(char.IsDigit)) ?? "";
        var name = string.Join(' ', words.Where(word => word != "places" && word != code));
        if (Backdrops.Find(name) is { } place)
            return marks ? Mark(Light(place)) : Light(place).ToPicture();
        return PictureSheet.Grid(
            [.. Backdrops.All],
            (p, place, area) => p.Within(Shape.Box(area), p => p.Draw(Light(place).ToPicture(), area)),
            static place => place.Name,
            columns: 5,
            cell: 560,
            shape: 0.45f);

        Backdrop Light(Backdrop place)
        {
            foreach (var season in seasons)
                place = place.In(season);
            foreach (var daytime in daytimes)
                place = place.At(daytime);
            return code == "" ? place : place.As(Character.Of(code));
        }
    }

    /// <summary>The place with all that scenes can ask it for.</summary>
    private static Picture Mark(Backdrop backdrop) => Picture.Draw(backdrop.Name, Backdrop.Width, Backdrop.Height, painter =>
    {
        painter.Draw(backdrop.ToPicture(), Skies.All);
        foreach (var place in Enum.GetValues<Place>().Where(backdrop.Has))
        {
            var area = backdrop.Where(place);
            painter.Fill(Shape.Box(area, 20), Palette.Navy.WithAlpha(0.12f));
            painter.Fill(Shape.Box(new(area.X, area.Y - 3, area.Width, 6)), Palette.Navy);
            // Each name has a height of its own, since places overlap.
            painter.Text(place.ToString(), area with { Y = area.Y + 10 + ((int)place % 4 * 34), Height = 34 }, new TextStyle { Size = 30, Color = Palette.Navy });
        }
    });

    /// <summary>Takes the words that name a value out of the others.</summary>
    private static T[] Read<T>(ref string[] words) where T : struct, Enum
    {
        var found = words.Where(static word => Enum.TryParse<T>(word, true, out _)).ToArray();
        words = [.. words.Except(found)];
        return Array.ConvertAll(found, static word => Enum.Parse<T>(word, true));
    }
}
