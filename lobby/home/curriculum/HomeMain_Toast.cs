namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>Says that the next games come with the morning, and fades away.</summary>
internal sealed class HomeMain_Toast : Component
{
    private const string Words = "HomeMain_CurriculumView_3";
    private const float Height = 100, TextSize = 42, Padding = 130, StaySeconds = 1, FadeSeconds = 2;

    private CanvasGroup _group = null!;

    public static HomeMain_Toast Create(Component parent)
    {
        var style = new TextStyle { Font = Fonts.Bold, Size = TextSize, Color = Color.White, Wraps = false };
        var words = parent.Game.Locales.Text(Words);
        var pill = parent.Panel(Palette.Night, Height / 2, "Toast").Place(Corner.Middle, new(0, 80), new(style.Measure(words).X + Padding + 50, Height));
        pill.Image(new Sprite(Pictures.Get("sun"))).Place(Corner.Left, new(66, 0), new(66)).IsTarget = false;
        var text = pill.Text(words).Fill(Padding - 16, 0, 40, 0);
        (text.Style, text.IsTarget, pill.IsTarget, pill.Node.IsSwitchedOn) = (style, false, false, false);
        return pill.Node.Add<HomeMain_Toast>(toast => toast._group = pill.Node.Add<CanvasGroup>());
    }

    public void Show()
    {
        Game.Tweens.Kill(_group);
        (_group.Alpha, Node.IsSwitchedOn) = (1, true);
        _group.FadeTo(0, FadeSeconds).After(StaySeconds).OnComplete(Hide);
        this.Say(Words).Forget();
    }

    public void Hide() => Node.IsSwitchedOn = false;
}
