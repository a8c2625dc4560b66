namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Stands where a row has nothing to show yet: what will be there, and a friend who wonders about it.</summary>
internal sealed class EmptyRow : Component, IUiPart
{
    private const float Radius = 48, PictureSize = 150, FriendScale = 0.62f;

    private Image? _login;

    public UiRect Rect => Node.Rect!;

    public static EmptyRow Create(Component parent, string picture, SkeletonData friend)
    {
        var ground = parent.Panel(Color.White.WithAlpha(0.55f), Radius, "Empty").Masked(Radius);
        var sign = ground.Image(new Sprite(Pictures.Get(picture))).Place(Corner.Middle, new(90, 0), new(PictureSize));
        sign.TouchButton(() => sign.Node.PunchTurn()).GivesWay = false;
        TouchedFriend.Create(ground, friend, Corner.Bottom, new(-110, 18), FriendScale, "curious");
        return ground.Node.Add<EmptyRow>();
    }

    /// <summary>Whoever has no login yet finds the way to one here: without it nothing is kept.</summary>
    public void OfferLogin(bool isOffered, Action login)
    {
        if (isOffered)
            _login ??= this.PillButton(Game.Locales.Text("Login"), Palette.Violet, 0, login);
        if (_login is null)
            return;
        _login.Place(Corner.Right, new(-60 - (_login.Rect.Size.X / 2), 0));
        _login.Node.IsSwitchedOn = isOffered;
    }
}
