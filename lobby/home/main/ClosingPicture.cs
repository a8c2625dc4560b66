namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Stands where the day's games were, once all days are played: all friends dance.</summary>
internal sealed class ClosingPicture : Component, IUiPart
{
    private const float PlaceScale = 0.55f, Step = 196, Feet = 24, FriendScale = 0.5f;

    private const int Dancers = 5;

    private static readonly SkeletonData[] s_friends = [Cast.Vezez, Cast.Zerodavi, Cast.Bimo, Cast.Dozo, Cast.Vezo, Cast.Vovev];

    public UiRect Rect => Node.Rect!;

    /// <summary>Makes it.</summary>
    /// <param name="parent">Where it is.</param>
    /// <param name="beside">The friend who dances beside it already.</param>
    public static ClosingPicture Create(Component parent, SkeletonData beside)
    {
        var ground = parent.Panel(Color.Clear, name: nameof(ClosingPicture)).Masked();
        ground.Image(new Sprite(Backdrops.FairyLand.ToPicture()), "Place").Place(Corner.Middle, new(0, 60), new Vector2(2400, 1080) * PlaceScale).IsTarget = false;
        foreach (var (i, friend) in s_friends.Where(friend => friend != beside).Take(Dancers).Index())
            TouchedFriend.Create(ground, friend, Corner.Bottom, new((i - ((Dancers - 1) / 2f)) * Step, Feet), FriendScale, DayPlace.Glad);
        return ground.Node.Add<ClosingPicture>();
    }
}
