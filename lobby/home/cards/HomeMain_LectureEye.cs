namespace Tovana.Lobby.HomeMain.Views;

/// <summary>An eye of a locked card. It looks around, a little further the further away the pointer is, and blinks.</summary>
public sealed class HomeMain_LectureEye : Component
{
    private const float Nearest = 0.15f, Furthest = 0.25f, Always = 0.15f, Haste = 5, LookSeconds = 0.65f, BlinkSeconds = 0.35f;

    private static readonly Vector2[] s_looks = [new(1, 0), new(0, 1), new(-1, 0), new(0, -1)];
    private static readonly Picture s_tight = Picture.Draw("tight eye", 100, 100, static p =>
        p.Stroke(Shape.Draw(static line => line.Move(-30, 24).Line(22, 0).Line(-30, -24)), Palette.Night, 13));

    private Node _iris = null!, _tight = null!;
    private Image _white = null!;
    private int _step;
    private float _rest, _blink;

    /// <summary>Puts an eye on a card; the left one squeezes to the right, and the right one to the left.</summary>
    public static HomeMain_LectureEye Create(Component parent, Vector2 place, float size)
    {
        var white = parent.Panel(Color.White, size / 2, "Eye").Place(Corner.Middle, place, new(size));
        var iris = white.Panel(Palette.Night, size / 4, "Iris").Place(Corner.Middle, size: new(size * 0.52f));
        iris.Panel(Color.White, size / 12, "Shine").Place(new(0.68f), size: new(size * 0.15f)).IsTarget = false;
        var tight = parent.Image(new Sprite(s_tight), "Tight").Place(Corner.Middle, place, new(size));
        tight.Node.LocalScale = new(place.X < 0 ? 1 : -1, 1, 1);
        white.IsTarget = iris.IsTarget = tight.IsTarget = tight.Node.IsSwitchedOn = false;
        return white.Node.Add<HomeMain_LectureEye>(eye => (eye._white, eye._iris, eye._tight) = (white, iris.Node, tight.Node));
    }

    /// <summary>Squeezes the eye.</summary>
    public void Tight() => Show(isOpen: false);

    public void Untight() => Show(isOpen: true);

    protected override void OnUpdate()
    {
        var seconds = Game.Clock.Step;
        _rest -= seconds;
        if (_rest <= 0)
        {
            // Four looks and two blinks, over and over.
            _step = (_step + 1) % (s_looks.Length + 2);
            (_rest, _blink) = _step < s_looks.Length ? (LookSeconds, 0) : (BlinkSeconds, BlinkSeconds);
        }
        _blink = MathF.Max(0, _blink - seconds);
        Node.LocalScale = Node.LocalScale with { Y = MathF.Max(0.08f, MathF.Abs(MathF.Cos(_blink / BlinkSeconds * MathF.PI))) };
        var target = _step < s_looks.Length ? s_looks[_step] * Reach() * _white.Rect.Size.X / 2 : Vector2.Zero;
        var now = new Vector2(_iris.LocalPosition.X, _iris.LocalPosition.Y);
        _iris.LocalPosition = new(Vector2.Lerp(now, target, MathF.Min(1, seconds * Haste)), 0);
    }

    private Vector2 Reach()
    {
        var away = Vector2.Abs((Game.Input.Position / Game.Screen.Size) - new Vector2(0.5f));
        return Vector2.Clamp(away, new(Nearest), new(Furthest)) + new Vector2(Always);
    }

    private void Show(bool isOpen) => (_white.Color, _iris.IsSwitchedOn, _tight.IsSwitchedOn) = (Color.White.WithAlpha(isOpen ? 1 : 0), isOpen, !isOpen);
}
