namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Who the page belongs to: the child's face and name, and its friends beside it.</summary>
internal sealed class MyPageView_Profile : Component
{
    public const float Height = 216;

    private const float Radius = 60, FaceSize = 150, Rim = 10, FaceX = 124, NameSize = 58, PillHeight = 96, Longest = 400, PlaceScale = 0.64f;

    private UiRect _child = null!;

    public static MyPageView_Profile Create(Component parent)
    {
        var ground = parent.Panel(Color.White, Radius, "Profile").Masked(Radius);
        ground.Image(new Sprite(Backdrops.Park.ToPicture()), "Place").Place(Corner.Middle, new(0, 76), new Vector2(2400, 1080) * PlaceScale).IsTarget = false;
        var profile = ground.Node.Add<MyPageView_Profile>();
        profile._child = ground.Box("Child").Fill();
        return profile;
    }

    /// <summary>Shows the child who plays; whoever isn't known yet finds the way to a login.</summary>
    public void SetUpProfile(UserDataInfo user, Action login)
    {
        _child.Node.DestroyChildrenNow();
        if (GameDataManager.Instance.IsNotLoginUser())
            AddLogin(login);
        else
            AddName(user.nickname ?? "");
        var face = _child.RingedPortrait(user.profile, FaceSize, Rim, "Face").Place(Corner.Left, new(FaceX, 0));
        face.TouchButton(() =>
        {
            face.Node.PunchTurn();
            this.Say("CoachYou").Forget();
        }).GivesWay = false;
        TouchedFriend.Create(_child, CurriculumFriends.Of(user.profile), Corner.BottomRight, new(-130, 12), 0.46f, "dance");
        TouchedFriend.Create(_child, user.profile == CurriculumCharacterType.DOZO ? Cast.Rudov : Cast.Dozo, Corner.BottomRight, new(-270, 18), 0.42f);
    }

    private void AddName(string name)
    {
        var style = new TextStyle { Font = Fonts.Bold, Size = NameSize, Color = UiNodes.Ink, Shrinks = true, Wraps = false };
        var letters = MathF.Min(style.Measure(name).X, Longest);
        var pill = _child.Panel(Color.White, PillHeight / 2, "Name").Place(Corner.Left, new(FaceX + ((letters + 130) / 2), 0), new(letters + 130, PillHeight));
        (pill.HasShadow, pill.IsTarget) = (true, false);
        var text = pill.Text(name).Fill((FaceSize / 2) + 18, 0, 34, 0);
        (text.Style, text.IsTarget) = (style, false);
    }

    private void AddLogin(Action login)
    {
        var button = _child.PillButton(Game.Locales.Text("Login"), Palette.Violet, 0, login);
        button.Place(Corner.Left, new(FaceX + FaceSize + (button.Rect.Size.X / 2), 0));
    }
}
