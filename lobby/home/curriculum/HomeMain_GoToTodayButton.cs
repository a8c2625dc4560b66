namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>Leads back to today from the days before or behind it. It shows at the side where today lies.</summary>
internal sealed class HomeMain_GoToTodayButton : Component
{
    private const float Size = 128, FromEdge = 84;

    private static readonly Picture s_left = Picture.Draw("to the left", 100, 100, static p => p.Stroke(Shape.Draw(static line => line.Move(13, 26).Line(-13, 0).Line(13, -26)), Color.White, 17));

    private Image _ground = null!;
    private bool _isLeft;

    public static HomeMain_GoToTodayButton Create(Component parent, bool isLeft, Action clicked)
    {
        var place = parent.Box(isLeft ? "TodayLeft" : "TodayRight").Place(isLeft ? Corner.Left : Corner.Right, new(isLeft ? FromEdge : -FromEdge, 80), new(Size));
        var ground = place.Panel(Color.White, Size / 2, "ToToday").Fill();
        ground.HasShadow = true;
        var arrow = ground.Image(new Sprite(s_left)).Fill(14, 14, 14, 14);
        arrow.IsTarget = false;
        arrow.Node.LocalScale = new(isLeft ? 1 : -1, 1, 1);
        ground.TouchButton(clicked, HomeMainSoundKey.Drop);
        place.Node.IsSwitchedOn = false;
        return place.Node.Add<HomeMain_GoToTodayButton>(button => (button._ground, button._isLeft) = (ground, isLeft));
    }

    /// <summary>Shows it when today lies at its side of a day, in the colours of that day's round.</summary>
    /// <param name="day">The day to which the road goes, or null where there is none.</param>
    /// <param name="today">The newest day that can be played.</param>
    /// <param name="theme">The colours.</param>
    public void Show(int? day, int today, HomeMain_ThemeInfo theme)
    {
        _ground.Color = _isLeft ? theme.Color : theme.Accent;
        Node.Pop(_isLeft ? day > today : day < today);
    }
}
