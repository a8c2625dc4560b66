namespace Tovana.Modules.Common.Fennik;

/// <summary>The farewell of a mission: a round window opens, a friend looks out, says something, and it closes again.</summary>
public sealed class FennikLastTalk : Component
{
    private const float Size = 620, FigureSize = 1.25f, TallestFriend = 525;
    private const float OpenSeconds = 0.7f, PopSeconds = 0.4f, Breath = 0.6f, CloseSeconds = 0.7f;
    private const string MovingSound = Mission_SoundKey.c0262_03_moving02, ShowSound = Mission_SoundKey.c0162_02_maptile_02, ClosingSound = Mission_SoundKey.c0262_03_moving01;

    private SpriteRenderer _night = null!;
    private Node _window = null!;
    private Node _friend = null!;

    /// <param name="wall">The colour of the room behind the friend.</param>
    public static FennikLastTalk Add(Node stage, SkeletonData friend, Color wall)
    {
        var talk = stage.OverFilm("last talk").Add<FennikLastTalk>();
        talk.Node.IsSwitchedOn = false;
        talk._night = talk.Node.Picture(OverFilms.Night, Vector2.Zero);
        talk._window = talk.Node.Picture(Window(wall), Vector2.Zero, Size, order: 1).Node;
        talk._friend = talk.Node.Figure(friend, new(0, -230), MathF.Min(FigureSize, TallestFriend / friend.Bounds.Height), order: 2).Node;
        return talk;
    }

    /// <summary>Opens, speaks this line, and closes.</summary>
    public async Task ShowLastTalk(string talkSound, CancellationToken token)
    {
        Node.IsSwitchedOn = true;
        _friend.IsSwitchedOn = false;
        _night.FadeTo(1, OpenSeconds).From(0);
        _window.PopUp(OpenSeconds);
        SoundLoader.PlaySfxFromKey(MovingSound);
        await Wait.Seconds(OpenSeconds, token);
        Exp_TweenAni.ObjectShowTween(_friend);
        SoundLoader.PlaySfxFromKey(ShowSound);
        await Wait.Seconds(PopSeconds, token);
        await Wait.Seconds(SoundLoader.PlayFromKey(talkSound) + Breath, token);
        Exp_TweenAni.ObjectHideTween(_friend);
        _window.ScaleTo(0, CloseSeconds).Ease(Ease.InBack);
        SoundLoader.PlaySfxFromKey(ClosingSound);
        await Wait.Seconds(CloseSeconds, token);
    }

    private static Picture Window(Color wall) => Picture.Draw($"round window {wall}", Size, Size, p =>
    {
        p.Fill(Shape.Circle(Size / 2), Color.White);
        p.Fill(Shape.Circle((Size / 2) - 22), wall);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -230), new(360, 70))), wall.Darker(0.12f));
    });
}
