namespace Tovana.Stock;

/// <summary>Sheets on which one can judge the stock at a glance, by the name that one asks for.</summary>
public static class Sheets
{
    private static readonly Dictionary<string, Func<string[], Picture>> s_sheets = new(StringComparer.OrdinalIgnoreCase)
    {
        ["particles"] = ParticleStills.Draw,
        ["letters"] = LetterSheet.Draw,
        ["controls"] = ControlSheet.Draw,
        ["writing"] = WritingSheet.Draw,
        ["layers"] = LayerSheet.Draw,
        ["variants"] = VariantSheet.Draw,
        ["garments"] = CastSheet.DrawGarments,
        ["things"] = ThingSheet.Draw,
        ["solids"] = SolidSheet.Draw,
        ["pictures"] = PictureSheet.Draw,
        ["cast"] = CastSheet.Draw,
        ["guests"] = CastSheet.DrawGuests,
        ["moods"] = MoodSheet.Draw,
        ["rigs"] = RigSheet.Draw,
        ["animals"] = StripSheet.DrawAnimals,
        ["vehicles"] = StripSheet.DrawVehicles,
        ["meetings"] = MeetingSheet.Draw,
        ["stories"] = StorySheet.Draw,
        ["backdrops"] = BackdropSheet.Draw,
        ["sounds"] = SoundSheet.Draw,
    };

    public static IEnumerable<string> Names => s_sheets.Keys;

    /// <summary>Draws a sheet, with further words to choose what is on it; null when there is none of this name.</summary>
    public static Picture? Draw(string name, params string[] words) => s_sheets.GetValueOrDefault(name)?.Invoke(words);

    /// <summary>What a game shows now, as a sheet of this height.</summary>
    internal static Picture Photograph(Game game, string name, int height = (int)Screen.Height)
    {
        var photo = new Sprite(game.Screen.TakePicture(height));
        return Picture.Draw(name, photo.Size.X, photo.Size.Y, painter => painter.Draw(photo, Rect.Around(Vector2.Zero, photo.Size)));
    }
}
