namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>Counts the days: the number of the one to which the road goes, out of all.</summary>
internal sealed class HomeMain_DayText : Component
{
    public const float Width = 330;

    private const float Size = 46, Swell = 0.12f;

    private TextGraphic _text = null!;

    public static HomeMain_DayText Create(Component parent)
    {
        var text = parent.Text("", name: "Day").Place(Corner.Middle, size: new(Width, TopBar.Height));
        (text.Style, text.IsTarget) = (new() { Font = Fonts.Bold, Size = Size, Color = UiNodes.Ink, Shrinks = true, Wraps = false }, false);
        return text.Node.Add<HomeMain_DayText>(day => day._text = text);
    }

    public void Show(int currentDay, int endDay)
    {
        var words = Game.Locales.Fill("CurriculumDayOf", currentDay, endDay);
        if (words == _text.Text)
            return;
        _text.Text = words;
        Game.Tweens.Complete(Node);
        Node.PunchScale(Swell);
    }
}
