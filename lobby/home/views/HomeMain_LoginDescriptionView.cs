namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Tells why it is good to log in, in pictures.</summary>
public sealed class HomeMain_LoginDescriptionView : HomeMain_View
{
    private const float WidePanel = 363, TabletPanel = 305, PanelHeight = 476, Radius = 48, PictureSize = 210, TextSize = 38, ButtonWidth = 460, WideGap = 66, TabletGap = 31;

    private static readonly (string Picture, string Text, Color Color)[] s_reasons =
    [
        ("spiral-calendar", "LoginDays", Palette.Blue), ("red-heart", "LoginHearts", Palette.Red),
        ("framed-picture", "LoginPictures", Palette.Green), ("people-hugging", "LoginFriends", Palette.Orange),
    ];

    private readonly List<UiRect> panelRectTransforms = [];
    private TopBar _bar = null!;
    private LineLayout _row = null!;

    public override HomeViewType viewType => HomeViewType.LoginDescription;

    protected override void Build()
    {
        _bar = TopBar.Create(this);
        _bar.Back(() => Manager.Entry.OnBackButtonClick());
        _bar.Title(Game.Locales.Text("LoginTitle"));
        _row = this.Row(name: "Reasons");
        _row.Place(Corner.Middle, new(0, 40), new(0, PanelHeight));
        foreach (var (picture, text, color) in s_reasons)
        {
            var panel = _row.Panel(Color.White, Radius, text);
            panel.HasShadow = true;
            panel.Panel(color.WithAlpha(0.16f), PictureSize, "Spot").Place(Corner.Top, new(0, -46 - (PictureSize / 2)), new(PictureSize * 1.15f));
            panel.Image(new Sprite(Pictures.Get(picture))).Place(Corner.Top, new(0, -46 - (PictureSize / 2)), new(PictureSize * 0.78f));
            var line = panel.Text(Game.Locales.Text(text));
            line.Rect.Span(Corner.BottomLeft, Corner.BottomRight, new(24, 36), new(-24, 36 + (TextSize * 3.4f)));
            line.Style = new() { Font = Fonts.Bold, Size = TextSize, Color = UiNodes.Ink, Shrinks = true };
            panelRectTransforms.Add(panel.Rect);
        }
        this.PillButton(Game.Locales.Text("Login"), Palette.Green, ButtonWidth, () => Manager.homeDataInfo.OnNext(HomeViewType.Login)).Place(Corner.Bottom, new(0, 160));
        foreach (var (who, x) in new[] { (Cast.Bimo, -460), (Cast.Vezez, 460) })
            TouchedFriend.Create(this, who, Corner.Bottom, new(x, 40), 0.72f);
    }

    protected override void Arrange()
    {
        _bar.Rect.Size = new(Manager.ContentWidth, TopBar.Height);
        foreach (var panel in panelRectTransforms)
            panel.Size = new(Manager.IsTargetTablet ? TabletPanel : WidePanel, PanelHeight);
        _row.Rect.Size = new(Manager.ContentWidth, PanelHeight);
        _row.Spacing = Manager.IsTargetTablet ? TabletGap : WideGap;
    }
}
