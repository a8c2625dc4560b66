using System.Globalization;

namespace Tovana.Contents.Common.Video;

/// <summary>
/// A time bar and a button for the speed, over a film that is watched for its own sake. They fade when the child leaves the screen alone or taps
/// beside them, and come back at a touch.
/// </summary>
public sealed class CommonMediaPlayerUI : Component, IShowsOnCard
{
    private const float HideAfter = 1.5f, FadeSeconds = 0.3f, Bottom = 90, Height = 100, TextSize = 34, SpanHeight = 36, HeldSize = 1.2f, GrowSeconds = 0.2f;

    /// <summary>So long before the end the handle stops, in seconds: a film that stands at its very end would begin anew.</summary>
    private const double Rest = 0.05;

    private static readonly Color s_ground = Color.Rgb(0x2A2550).WithAlpha(0.55f), s_span = Color.Rgb(0x2A2550).WithAlpha(0.3f);

    /// <summary>How fast the film can run, and the animal that says so.</summary>
    private static readonly (float Speed, string Animal)[] s_speeds = [(1, "rabbit"), (0.7f, "turtle")];

    private static readonly Picture s_button = Picture.Draw("speed button", Height, Height, static p => p.Fill(Shape.Circle((Height / 2) - 4), Color.White));

    private CanvasGroup _controls = null!;
    private Image _bar = null!, _animal = null!, _tip = null!, _span = null!;
    private Slider _time = null!;
    private TextGraphic _now = null!, _length = null!, _there = null!;
    private VideoPlayer? _film;
    private int _speed;
    private double _lastTouch;
    private bool _wasPlaying, _isMoved;

    IEnumerable<Node> IShowsOnCard.NotOnCard => [Node];

    /// <summary>Puts the controls over the films of a lecture.</summary>
    public static CommonMediaPlayerUI Add()
    {
        var canvas = UiNodes.Canvas("Film controls", order: VideoScreen.Order + 20);
        canvas.SortingLayer = SortingLayers.Foreground;
        canvas.Node.IsSwitchedOn = false;
        return canvas.Node.Add<CommonMediaPlayerUI>(controls => controls.Build(canvas));
    }

    /// <summary>Takes over a film.</summary>
    public void SetUp(VideoPlayer film)
    {
        _film = film;
        film.Rate = s_speeds[_speed].Speed;
        _lastTouch = Game.Clock.RealTime;
        Node.IsSwitchedOn = true;
    }

    protected override void OnUpdate()
    {
        if (!_film.Alive())
            return;
        var (now, isDown) = (Game.Clock.RealTime, Game.Input.IsDown());
        var wasShown = now - _lastTouch < HideAfter;
        if (_isMoved || Game.Input.WentDown())
            _lastTouch = wasShown && !_isMoved && !IsOver(_bar.Rect) ? now - HideAfter : now;
        var isShown = now - _lastTouch < HideAfter;
        _controls.Alpha = Math.Clamp(_controls.Alpha + (Game.Clock.RealStep / FadeSeconds * (isShown ? 1 : -1)), 0, 1);
        _controls.BlocksPointers = _controls.Alpha > 0;
        if (_isMoved && !isDown)
            LetGo();
        if (!_isMoved && _film.Length > 0)
            _time.SetSilently((float)(_film.Time / _film.Length));
        (_now.Text, _length.Text) = (Write(_film.Time), Write(_film.Length));
        ShowTip(_film.Length);
    }

    private void Build(Canvas canvas)
    {
        var bar = _bar = canvas.Panel(s_ground, Height / 2).Place(new(0.5f, 0), new(0, Bottom), new(1240, Height));
        _controls = bar.Node.Add<CanvasGroup>();
        _time = bar.Slider(Colors.Orange).Place(new(0.5f), new(65, 0), new(810, Height));
        _now = bar.Text("", TextSize, Color.White).Place(new(0, 0.5f), new(205, 0), new(130, Height));
        _length = bar.Text("", TextSize, Color.White).Place(new(1, 0.5f), new(-80, 0), new(130, Height));
        // Under the handle, over the line.
        _span = _time.Handle!.Node.Parent!.Rect!.Panel(s_span, Height, "Span");
        (_span.IsTarget, _span.Node.SiblingIndex) = (false, 1);
        _tip = bar.Panel(s_ground, TextSize).Place(new(0.5f, 1), default, new(130, TextSize * 1.8f));
        _there = _tip.Text("", TextSize, Color.White).Fill();
        _time.Changes.Subscribe(Move).AddTo(this);
        _animal = bar.Image(AnimalOf(0)).Place(new(0, 0.5f), new(80, 0), new(Height));
        _animal.Button(NextSpeed);
    }

    /// <summary>The film stands still while the child looks for a place in it.</summary>
    private void Move(float share)
    {
        if (!_isMoved)
        {
            (_isMoved, _wasPlaying) = (true, _film!.IsPlaying);
            _time.Handle!.Node.ScaleTo(HeldSize, GrowSeconds).Unscaled();
        }
        _film!.Stop();
        _film.Seek(Math.Min(_film.Length * share, _film.Length - Rest));
    }

    /// <summary>Over the time bar the pointer tells which moment of the film it would lead to, and how far away that is.</summary>
    private void ShowTip(double length)
    {
        _tip.Node.IsSwitchedOn = _span.Node.IsSwitchedOn = IsOver(_time.Rect);
        _tip.Rect.AnchoredPosition = new(PointerIn(_bar.Rect).X, TextSize * 1.2f);
        var way = _time.Handle!.Node.Parent!.Rect!;
        var there = Math.Clamp((PointerIn(way).X - way.Rect.Left) / way.Rect.Width, 0, 1);
        _there.Text = Write(length * there);
        _span.Rect.Span(new(MathF.Min(there, _time.Value), 0.5f), new(MathF.Max(there, _time.Value), 0.5f), new(0, -SpanHeight / 2), new(0, SpanHeight / 2));
    }

    private bool IsOver(UiRect area) => area.Rect.Contains(PointerIn(area));

    private Vector2 PointerIn(UiRect area) => area.Node.ToLocal(Game.Screen.MainCamera!.ScreenToWorld(Game.Input.Position)).AsVector2();

    private static string Write(double seconds) => TimeSpan.FromSeconds(seconds).ToString(seconds < 3600 ? @"mm\:ss" : @"h\:mm\:ss", CultureInfo.InvariantCulture);

    private void LetGo()
    {
        _isMoved = false;
        _time.Handle!.Node.ScaleTo(1, GrowSeconds).Unscaled();
        // After a pause the stage itself goes on.
        if (_wasPlaying && !GameMainManager.Instance.IsPause.CurrentValue)
            _film!.Play();
    }

    private void NextSpeed()
    {
        _speed = (_speed + 1) % s_speeds.Length;
        _film!.Rate = s_speeds[_speed].Speed;
        _animal.Sprite = AnimalOf(_speed);
        _animal.Node.Pulse(1.2f);
    }

    private static Sprite AnimalOf(int speed) => new(Pictures.Get(s_speeds[speed].Animal).On(s_button, new(60)));
}
