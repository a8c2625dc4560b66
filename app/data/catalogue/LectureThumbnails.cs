using Tovana.Stock;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The card pictures of all lectures as assets, as a <see cref="ThumbnailLoader"/> asks for them.</summary>
public static class LectureThumbnails
{
    private const string Intro = "Intro";

    public static void AddTo(Game game)
    {
        foreach (var lecture in LectureCatalogue.Lectures)
            game.Assets.Add(ThumbnailLoader.GetAddressableKey(lecture.Code), () => new Sprite(lecture.Card));
        game.Assets.Add(ThumbnailLoader.GetAddressableKey(Intro), static () => new Sprite(Pictures.Get("waving hand")));
    }
}
