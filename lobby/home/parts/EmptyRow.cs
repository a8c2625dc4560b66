namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Stands where a row has nothing to show yet: what will be there, and a friend who wonders about it.</summary>
internal sealed class EmptyRow : Component, IUiPart
{
    private const float Radius = 48, PictureSize = 150, FriendScale = 0.62f;

    public UiRect Rect => Node.Rect!;

    public static EmptyRow Create(Component parent, string picture, SkeletonData friend)
    {
        var ground = parent.Panel(Color.White.WithAlpha(0.55f), Radius, "Empty").Masked(Radius);
        ground.Image(new Sprite(Pictures.Get(picture))).Place(Corner.Middle, new(90, 0), new(PictureSize)).IsTarget = false;
        TouchedFriend.Create(ground, friend, Corner.Bottom, new(-110, 18), FriendScale, "curious");
        return ground.Node.Add<EmptyRow>();
    }
}
