using Tovana.Common.Script.Manager.Look;

namespace Tovana.Modules.LiveCameraManager;

/// <summary>A button that lets a mirror look the other way. It is there only while the mirror looks, and a second camera could.</summary>
public sealed class OtherCameraButton : Component
{
    private const float Size = 120, RestSeconds = 1;

    /// <summary>What is heard when it is touched.</summary>
    public string sound = TouchSounds.Touch;

    private LiveCameraManager _mirror = null!;
    private Node _button = null!;
    private bool _isSwitching;
    private double _restsUntil;

    /// <param name="parent">Below what it lies; the game that is open there opens it, too.</param>
    public static OtherCameraButton Add(Node parent, LiveCameraManager mirror, Vector2 at, int order)
    {
        var node = new Node("other camera", parent) { LocalPosition = new(at, 0) };
        var look = node.Picture(s_look, default, Size, order).Node;
        look.Area(new(Size));
        look.IsSwitchedOn = false;
        return node.Add<OtherCameraButton>(button => (button._mirror, button._button) = (mirror, look));
    }

    protected override void OnCreate()
    {
        var touch = _button.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => !_isSwitching && Game.Clock.Time >= _restsUntil && Interact.Above(Node) is not { CanInteractAndNotInteracting: false };
        touch.OnClick += (_, _) =>
        {
            Game.PlayEffect(sound);
            Switch().Forget();
        };
    }

    protected override void OnUpdate() => _button.IsSwitchedOn = _isSwitching || (_mirror.IsPlaying && _mirror.CanSwitch);

    /// <summary>Whoever taps twice at once means it once.</summary>
    private async Task Switch()
    {
        (_isSwitching, _restsUntil) = (true, Game.Clock.Time + RestSeconds);
        await _mirror.Switch();
        _isSwitching = false;
    }

    private static readonly Picture s_look = Picture.Draw("other camera", 190, 190, static p =>
    {
        p.Solid(Shape.Circle(89), Colors.Blue, 10);
        p.Draw(Pictures.Get("camera"), Rect.Around(new(0, 4), new(84)));
        foreach (var turn in new[] { 0, 180 })
            p.At(Craft.Turned(0, 0, turn), static p =>
            {
                p.Stroke(Shape.Draw(static outline => outline.Arc(Rect.Around(default, new(124)), 35, 110)), Color.White, 11);
                p.Fill(Shape.Polygon(new(-66, 12), new(-68, 48), new(-34, 25)), Color.White);
            });
    });
}
