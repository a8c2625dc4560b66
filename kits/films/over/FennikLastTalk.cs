namespace Tovana.Modules.Common.Fennik;

/// <summary>The farewell of a mission: the picture closes to a round window, a friend looks out, says something, and it closes wholly.</summary>
public sealed class FennikLastTalk : Component
{
    private const float Size = 620, FigureSize = 1.25f, TallestFriend = 525;
    private const float AllAround = 2700, NightSeconds = 0.4f, NarrowSeconds = 2, PopSeconds = 0.75f, CloseSeconds = 1, Rest = 0.5f;
    private const string MovingSound = Mission_SoundKey.c0262_03_moving02, ShowSound = Mission_SoundKey.c0162_02_maptile_02, ClosingSound = Mission_SoundKey.c0262_03_moving01;

    /// <summary>How long the friend still looks out after the last word.</summary>
    public float breath = 1.5f;

    private SpriteRenderer _night = null!;
    private SpriteRenderer _window = null!;
    private SkeletonRenderer _friend = null!;
    private VideoImage? _behind;

    /// <param name="wall">The colour of the room behind the friend.</param>
    public static FennikLastTalk Add(Node stage, SkeletonData friend, Color wall)
    {
        var talk = stage.OverFilm("last talk").Add<FennikLastTalk>();
        talk.Node.IsSwitchedOn = false;
        talk._night = talk.Node.Picture(OverFilms.Night, Vector2.Zero);
        talk._window = talk.Node.Picture(Window(wall), Vector2.Zero, Size, order: 1);
        talk._friend = talk.Node.Figure(friend, new(0, -230), MathF.Min(FigureSize, TallestFriend / friend.Bounds.Height), order: 2);
        return talk;
    }

    /// <summary>Narrows to the window, speaks this line, and closes.</summary>
    /// <param name="behind">The screen on which one has seen the friend before.</param>
    public async Task ShowLastTalk(string talkSound, VideoImage behind, CancellationToken token)
    {
        _behind = behind;
        Node.IsSwitchedOn = true;
        _friend.Node.IsSwitchedOn = false;
        _night.FadeTo(1, NightSeconds).From(0);
        _window.FadeTo(1, NightSeconds).From(0);
        _window.Node.ScaleTo(1, NarrowSeconds).From(new(AllAround / Size));
        SoundLoader.PlaySfxFromKey(MovingSound);
        await Wait.Seconds(NarrowSeconds, token);
        Exp_TweenAni.ObjectShowTween(_friend.Node);
        SoundLoader.PlaySfxFromKey(ShowSound);
        await Wait.Seconds(PopSeconds, token);
        _friend.State.Set(0, "talk", loop: true);
        await Wait.Seconds(SoundLoader.PlayFromKey(talkSound), token);
        _friend.State.Set(0, "idle", loop: true);
        await Wait.Seconds(breath, token);
        Exp_TweenAni.ObjectHideTween(_friend.Node);
        _window.Node.ScaleTo(0, CloseSeconds);
        SoundLoader.PlaySfxFromKey(ClosingSound);
        await Wait.Seconds(CloseSeconds, token);
        // Nobody sits in the dark until it is over.
        _night.FadeTo(0, Rest);
        await Wait.Seconds(Rest, token);
    }

    /// <summary>Nobody is in two places: whoever comes to the window leaves the film behind it, as soon as that is dark.</summary>
    protected override void OnLateUpdate()
    {
        if (_night.Color.A < 1 || _behind?.Player?.World is not { } film)
            return;
        using var there = film.Enter();
        foreach (var twin in film.Scenes.FindAll<SkeletonRenderer>().Where(one => one.Data == _friend.Data))
            twin.Node.IsSwitchedOn = false;
    }

    private static Picture Window(Color wall) => Picture.Draw($"round window {wall}", Size, Size, p =>
    {
        p.Fill(Shape.Circle(Size / 2), Color.White);
        p.Fill(Shape.Circle((Size / 2) - 22), wall);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -230), new(360, 70))), wall.Darker(0.12f));
    });
}
