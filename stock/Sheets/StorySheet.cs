namespace Tovana.Stock;

/// <summary>Pictures of stories, and what friends do for each other in them.</summary>
internal static class StorySheet
{
    private const float Cell = 450;

    private static readonly (string Name, Func<StoryPicture> Picture)[] s_moments =
    [
        ("sad, and comforted", static () => new StoryPicture(Colors.Green).Friend(Cast.Vezo, -80, Mood.Sad).Friend(Cast.Zerodavi, 80, Mood.Calm, "talk", looksLeft: true)),
        ("a hug", static () => new StoryPicture(Colors.Pink).Hug(Cast.Vezo, Cast.Zerodavi)),
        ("a hug of two large ones", static () => new StoryPicture(Colors.Blue).Hug(Cast.Dozo, Cast.Bimo)),
        ("a hug of children", static () => new StoryPicture(Colors.Yellow).Hug(Guests.Get("girl"), Guests.Get("boy"))),
        ("a fall", static () => new StoryPicture(Colors.Orange).Friend(Guests.Get("boy"), 0, Mood.Crying, "fall", 0.4f)),
        ("sitting there", static () => new StoryPicture(Colors.Orange).Friend(Guests.Get("boy"), 0, Mood.Crying, "fall", 0.99f)),
        ("helped up", static () => new StoryPicture(Colors.Orange).Friend(Guests.Get("boy"), -95, Mood.Sad, "rise", 0.4f).Friend(Cast.Bimo, 95, Mood.Calm, "give", 0.5f, looksLeft: true)),
        ("a gift", static () => new StoryPicture(Colors.Purple).Friend(Guests.Get("girl"), -90, Mood.Glad, "give", 0.5f, dress: static girl => girl.Hold(Pictures.Get("teddy bear"), 110)).Friend(Cast.Vovev, 90, Mood.Surprised, looksLeft: true)),
    ];

    public static Picture Draw(string[] words) => PictureSheet.Grid(
        [.. s_moments],
        static (p, moment, area) =>
        {
            var picture = moment.Picture().ToPicture();
            p.Draw(picture, Rect.Around(area.Center, picture.Size));
        },
        static moment => moment.Name,
        columns: 4,
        cell: Cell);
}
