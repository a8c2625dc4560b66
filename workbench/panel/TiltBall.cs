using System.Globalization;

namespace Tovana.SchoolDebug.Panel;

/// <summary>A ball in a ring, which lies where gravity pulls: below when the device stands upright, in the middle when it lies on a table. Pulled elsewhere it tilts the device.</summary>
internal sealed class TiltBall : Component, IDrag
{
    private const float Radius = 80, Size = 44, Edge = 16, TextSize = 20;

    private Image _ball = null!;
    private TextGraphic _text = null!;

    public static void AddTo(Component panel)
    {
        var ring = panel.Panel(Palette.Violet.Lighter(0.6f), Radius, "Tilt").Place(Corner.BottomLeft, new(Edge + Radius, Edge + Radius), new(2 * Radius));
        var ball = ring.Panel(Palette.Violet, Size / 2, "Ball").Place(Corner.Middle, size: new(Size));
        ball.IsTarget = false;
        var text = ring.Text("", TextSize).Place(Corner.BottomRight, new(190, 30), new(340, 3 * TextSize));
        ring.Node.Add<TiltBall>(own => (own._ball, own._text) = (ball, text));
    }

    public void OnDrag(PointerEvent pointer)
    {
        var to = Node.ToLocal(pointer.WorldPosition).AsVector2() / (Radius - (Size / 2));
        if (to.Length() > 1)
            to = Vector2.Normalize(to);
        Game.Input.SetTilt(new(to, -MathF.Sqrt(MathF.Max(0, 1 - to.LengthSquared()))));
    }

    protected override void OnUpdate()
    {
        var gravity = Game.Input.Tilt.CurrentValue;
        _ball.Rect.AnchoredPosition = new Vector2(gravity.X, gravity.Y) * (Radius - (Size / 2));
        // The host tells of its sensors only while a lecture listens.
        var text = $"Tilt {Write(gravity)}\nAcceleration {Write(APIManager.Instance.Acceleration.CurrentValue)}\nRotation {Write(APIManager.Instance.GyroRotation.CurrentValue)}";
        if (_text.Text != text)
            _text.Text = text;
    }

    private static string Write(Vector3 value) => string.Create(CultureInfo.InvariantCulture, $"({value.X:0.00;-0.00;0.00}, {value.Y:0.00;-0.00;0.00}, {value.Z:0.00;-0.00;0.00})");
}
