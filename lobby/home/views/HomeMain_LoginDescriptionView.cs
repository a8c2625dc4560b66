namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Tells why it is good to log in, in pictures.</summary>
public sealed class HomeMain_LoginDescriptionView : HomeMain_View
{
    private const float WidePanel = 363, TabletPanel = 305, PanelHeight = 476, Radius = 48, PictureSize = 210, TextSize = 38, ButtonWidth = 460, WideGap = 66, TabletGap = 31, WideEdge = 44, TabletEdge = 24;

    private static readonly (string Picture, string Text, Color Color)[] s_reasons =
    [
        ("spiral-calendar", "LoginDays", Palette.Blue), ("red-heart", "LoginHearts", Palette.Red),
        ("framed-picture", "LoginPictures", Palette.Green), ("people-hugging", "LoginFriends", Palette.Orange),
    ];

    private readonly List<(UiRect Panel, UiRect Line)> _panels = [];
    private TopBar _bar = null!;
    private LineLayout _row = null!;

    public override HomeViewType viewType => HomeViewType.LoginDescription;

    protected override void Build()
    {
        _bar = TopBar.Create(this);
        _bar.Back(() => Manager.Entry.OnBackButtonClick());
        _bar.Title(Game.Locales.Text("LoginTitle"));
        _row = this.Row(name: "Reasons");
        _row.Place(Corner.Middle, new(0, 80), new(0, PanelHeight));
        foreach (var (picture, text, color) in s_reasons)
        {
            var panel = _row.Panel(Color.White, Radius, text);
            panel.HasShadow = true;
            panel.Panel(color.WithAlpha(0.16f), PictureSize, "Spot").Place(Corner.Top, new(0, -46 - (PictureSize / 2)), new(PictureSize * 1.15f));
            panel.Image(new Sprite(Pictures.Get(picture))).Place(Corner.Top, new(0, -46 - (PictureSize / 2)), new(PictureSize * 0.78f));
            var line = panel.Text(Game.Locales.Text(text));
            line.Style = new() { Font = Fonts.Bold, Size = TextSize, Color = UiNodes.Ink, Shrinks = true };
            _panels.Add((panel.Rect, line.Rect));
        }
        this.PillButton(Game.Locales.Text("Login"), Palette.Green, ButtonWidth, () => Manager.homeDataInfo.OnNext(HomeViewType.Login)).Place(Corner.Bottom, new(0, 160));
        foreach (var (who, x) in new[] { (Cast.Bimo, -460), (Cast.Vezez, 460) })
            TouchedFriend.Create(this, who, Corner.Bottom, new(x, 40), 0.72f);
    }

    protected override void Arrange()
    {
        _bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);
        var edge = Manager.IsTargetTablet ? TabletEdge : WideEdge;
        foreach (var (panel, line) in _panels)
        {
            panel.Size = new(Manager.IsTargetTablet ? TabletPanel : WidePanel, PanelHeight);
            line.Span(Corner.BottomLeft, Corner.BottomRight, new(edge, 36), new(-edge, 36 + (TextSize * 3.4f)));
        }
        _row.Rect.Size = new(Manager.ContentWidth, PanelHeight);
        _row.Spacing = Manager.IsTargetTablet ? TabletGap : WideGap;
    }
}
