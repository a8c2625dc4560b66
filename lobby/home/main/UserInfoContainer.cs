namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Who plays: its face and name. A mark says that there is something new behind it, until the child has looked.</summary>
public sealed class UserInfoContainer : Component
{
    private const float NameSize = 38, Shortest = 90, Longest = 330, Rim = 6, MarkSize = 34;

    private Image _pill = null!;
    private Node _newMark = null!;

    public static UserInfoContainer Create(Component parent, Action clicked)
    {
        var pill = parent.Panel(Color.White, TopBar.Height / 2, "Child").Place(Corner.Middle, size: new(TopBar.Height));
        pill.HasShadow = true;
        pill.TouchButton(clicked, HomeMainSoundKey.Button);
        return pill.Node.Add<UserInfoContainer>(container => container._pill = pill);
    }

    public void ResetUserData(UserDataInfo user)
    {
        Node.DestroyChildrenNow();
        var face = TopBar.Height - (2 * Rim);
        _pill.Portrait(user.profile, face).Place(Corner.Left, new(TopBar.Height / 2, 0), new(face)).IsTarget = false;
        var style = new TextStyle { Font = Fonts.Bold, Size = NameSize, Color = UiNodes.Ink, Wraps = false, Shrinks = true };
        var name = user.nickname ?? "";
        var width = Math.Clamp(style.Measure(name).X, Shortest, Longest);
        var text = _pill.Text(name, name: "Name").Fill(TopBar.Height + Rim, 0, TopBar.Height / 3, 0);
        text.Style = style;
        _pill.Rect.Size = new((TopBar.Height * 4 / 3) + Rim + width, TopBar.Height);
        var mark = _pill.Panel(Palette.Red, MarkSize / 2, "New").Place(Corner.TopRight, new(-MarkSize / 2, -MarkSize / 4), new(MarkSize));
        mark.IsTarget = false;
        _newMark = mark.Node;
        Refresh();
    }

    protected override void OnEnable()
    {
        if (_newMark is not null)
            Refresh();
    }

    private void Refresh()
    {
        var data = GameDataManager.Instance;
        _newMark.IsSwitchedOn = !data.IsVisitedMyPageViewWithLocalData(data.GetKidId);
    }
}
