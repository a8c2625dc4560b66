using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Lobby.HomeMain.Views.CurriculumView;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>The place of today: the number of the day, and the friends who play there or sleep already. Touched, it leads to all days, or on to the next course when that waits.</summary>
internal sealed class DayPlace : Component
{
    /// <summary>What friends do in a place.</summary>
    public const string Awake = "idle", Asleep = "sleep", Glad = "dance";

    private const float WideDay = 78, TabletDay = 54, TitleSize = 36, Left = 58, Top = 60, SwaySeconds = 2.4f, SwayDegrees = 7, MapSize = 104, GoOnSize = 144, PresentSize = 68;

    private static readonly Picture s_day = Draw("day", Color.Rgb(0x7FD4FF), Color.Rgb(0x5AA6FF), Color.Rgb(0x8FE07F), Color.Rgb(0x6FCF6A));
    private static readonly Picture s_night = Draw("night", Color.Rgb(0x3B3A78), Color.Rgb(0x6A5FB5), Color.Rgb(0x4C7C86), Color.Rgb(0x3F6A78));

    private Image _ground = null!, _picture = null!;
    private UiRect _friends = null!, _sky = null!;
    private TextGraphic _day = null!, _title = null!;
    private Image _map = null!, _goOn = null!, _present = null!;
    private bool _isNarrow;
    private (Curriculum? Round, string Doing) _shown = (null, Awake);

    /// <summary>Makes an empty place.</summary>
    /// <param name="parent">Where it is.</param>
    /// <param name="clicked">Leads to all days.</param>
    /// <param name="goOn">Begins the next course.</param>
    public static DayPlace Create(Component parent, Action clicked, Action goOn)
    {
        var ground = parent.Panel(Color.Clear, name: "Day").Masked();
        ground.TouchButton(clicked, HomeMainSoundKey.Button).GivesWay = false;
        var place = ground.Node.Add<DayPlace>(place => place._ground = ground);
        place.Build(clicked, goOn);
        return place;
    }

    /// <summary>Shows a day, or none.</summary>
    /// <param name="round">The round in which it lies, with its friend.</param>
    /// <param name="rest">What the friends do there. While they sleep it is night.</param>
    /// <param name="title">What the day is about.</param>
    /// <param name="day">The day's number.</param>
    /// <param name="goesOn">Whether the next course waits.</param>
    public void Show(Curriculum? round, string rest, string title, int day = 0, bool goesOn = false)
    {
        (_map.Node.IsSwitchedOn, _goOn.Node.IsSwitchedOn) = (!goesOn, goesOn);
        _present.Node.IsSwitchedOn = JustPlayed.FinishedDay is not null;
        _day.Text = day > 0 ? Game.Locales.Fill(GlobalStringKeyDefine.HomeMain_CurriculumView_1, day) : "";
        _title.Text = title;
        _shown = (round, rest);
        _picture.Sprite = new Sprite(rest == Asleep ? s_night : s_day);
        Fill();
    }

    public void SetWidth(float width, bool isNarrow)
    {
        _ground.Rect.Span(Corner.BottomLeft, Corner.TopLeft, default, new(width, 0));
        _isNarrow = isNarrow;
        var size = isNarrow ? TabletDay : WideDay;
        _day.Style = _day.Style with { Size = size };
        var edge = isNarrow ? Left / 2 : Left;
        _day.Rect.Span(Corner.TopLeft, Corner.TopRight, new(edge, -Top - (size / 2)), new(-edge / 2, -Top + (size / 2)));
        // In a narrow place it may have two lines.
        _title.Style = _title.Style with { Wraps = isNarrow, Align = isNarrow ? Corner.TopLeft : Corner.Left };
        _title.Rect.Span(Corner.TopLeft, Corner.TopRight, new(edge, -Top - (size / 2) - (isNarrow ? 92 : 56)), new(-edge / 2, -Top - (size / 2) - 4));
        Fill();
    }

    private void Build(Action clicked, Action goOn)
    {
        _picture = _ground.Image(new Sprite(s_day)).Place(Corner.Bottom, new(0, s_day.Size.Y / 2));
        _picture.IsTarget = false;
        _sky = _ground.Box("Sky").Fill();
        _friends = _ground.Box("Friends").Fill();
        _day = Line(WideDay, Fonts.Bold);
        _title = Line(TitleSize, "");
        _map = _ground.RoundButton(Pictures.Get("world-map"), Palette.Orange, MapSize, clicked).Place(Corner.BottomRight, new(-66, 66), new(MapSize));
        _goOn = _ground.RoundButton(Icons.Play, Palette.Green, GoOnSize, goOn).Place(Corner.BottomRight, new(-86, 86), new(GoOnSize));
        _goOn.Node.Name = "GoOn";
        // A day's present lies on the road.
        _present = _ground.Image(new Sprite(Pictures.Get("wrapped-gift"))).Place(Corner.BottomRight, new(-118, 118), new(PresentSize));
        _present.IsTarget = false;
    }

    private TextGraphic Line(float size, string font)
    {
        var line = _ground.Text("");
        line.Style = new() { Font = font, Size = size, Color = Color.White, Align = Corner.Left, Shrinks = true, Wraps = false };
        return line;
    }

    private void Fill()
    {
        _sky.Node.DestroyChildrenNow();
        _friends.Node.DestroyChildrenNow();
        var (round, rest) = _shown;
        var isOpen = rest != Asleep;
        Hang(isOpen ? "sun-with-face" : "last-quarter-moon-face", _isNarrow ? new(-52, -58) : new(-84, -74), _isNarrow ? 72 : 110);
        if (_isNarrow)
        {
            TouchedFriend.Create(_friends, CurriculumFriends.Of(round?.character), Corner.Bottom, new(-36, 26), 0.42f, rest);
            return;
        }
        if (isOpen)
            Hang("balloon", new(-56, -186), 84);
        TouchedFriend.Create(_friends, Cast.Rudov, Corner.Bottom, new(-140, 30), 0.45f, rest);
        TouchedFriend.Create(_friends, CurriculumFriends.Of(round?.character), Corner.Bottom, new(16, 22), 0.48f, rest);
    }

    /// <summary>Something that sways a little in the wind, now and then.</summary>
    private void Hang(string picture, Vector2 place, float size)
    {
        var thing = _sky.Image(new Sprite(Pictures.Get(picture))).Place(Corner.TopRight, place, new(size));
        thing.IsTarget = false;
        thing.Node.LocalAngles = new(0, 0, -SwayDegrees);
        Sway(thing.Node).Forget();
    }

    private static async Task Sway(Node thing)
    {
        while (true)
        {
            await thing.TurnLocalTo(SwayDegrees, SwaySeconds).Ease(Ease.InOutSine).BackAndForth(2).Finished(thing.Lifetime.Token);
            await Wait.Seconds((float)(TouchedFriend.NextMove(thing.Game) - thing.Game.Clock.Time), thing.Lifetime.Token);
        }
    }

    private static Shape Cloud(float x, float y, float size) =>
        Shape.Circle(new(-52, 8), 34).Add(Shape.Circle(new(0, 22), 50)).Add(Shape.Circle(new(54, 8), 36)).Add(Shape.Box(new(-86, -26, 176, 44), 22)).Transform(Matrix3x2.CreateScale(size)).Move(x, y);

    private static Picture Draw(string name, Color sky, Color horizon, Color hill, Color meadow) => Picture.Draw($"place of {name}", 584, 470, p =>
    {
        p.Fill(Shape.Box(new(-292, -235, 584, 470)), Paint.Linear(new(0, 235), new(0, -160), sky, horizon));
        p.Fill(Cloud(-150, 0, 1).Add(Cloud(170, 70, 0.7f)), Color.White.WithAlpha(0.2f));
        p.Fill(Shape.Circle(new(190, -700), 590), hill.Darker(0.06f));
        p.Fill(Shape.Circle(new(-80, -900), 760), Paint.Linear(new(0, -140), new(0, -235), hill, meadow));
    });
}
