namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>
/// A large round button that sinks under the finger, as buttons do. With an <see cref="Cameras.AtEdge"/> on its node it hangs on the camera.
/// </summary>
public sealed class PushButton : Component, IPointerDown, IPointerUp, IOpenFor
{
    private const float Diameter = 230, Height = 46, Thickness = 50, Slant = 0.62f, SinkSeconds = 0.08f, TextSize = 96;

    private static readonly Color s_closed = Color.Rgb(0xB9B6C4);

    private Node _cap = null!;

    /// <summary>Told when the child presses it.</summary>
    public event Action? Pushed;

    /// <summary>Told when the child lets go of it.</summary>
    public event Action? Released;

    /// <summary>What may refuse a push, besides the gate of the stage.</summary>
    public Func<bool> MayPush { get; set; } = static () => true;

    /// <summary>Whether it is held down.</summary>
    public bool IsHeld { get; private set; }

    private Interact? Gate => Node.FindAbove<ShareData>()?.currentStageData?.Interact;

    private bool IsFree => !IsHeld && Gate is null or { CanInteract: true } && MayPush();

    /// <param name="text">What is written on it.</param>
    public static PushButton Add(Node parent, Color color, int order = 60, string text = "")
    {
        var button = new Node("button", parent).Add<PushButton>();
        var (socket, cap) = (Disc("socket", Color.Rgb(0x6A6388), Diameter + 70, 24), Disc("cap", color, Diameter, Thickness));
        button.Node.Picture(socket, Vector2.Zero, order: order);
        button._cap = button.Node.Picture(cap, new(0, Height), order: order + 1).Node;
        button._cap.Words(text, new(0, Thickness / 4), TextSize, Color.White, order + 2);
        button.Node.Add<CircleCollider>(static area => (area.Radius, area.IsTrigger) = ((Diameter / 2) + 20, true));
        return button;
    }

    /// <summary>Whoever holds it has been answered, even if nobody else may push it now.</summary>
    public bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Tap && (IsHeld || IsFree);

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!IsFree)
            return;
        IsHeld = true;
        Sink(Height / 3);
        Gate?.ClickInteraction();
        Pushed?.Invoke();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!IsHeld)
            return;
        IsHeld = false;
        Sink(Height);
        Released?.Invoke();
    }

    /// <summary>One that can't be pushed is pale.</summary>
    protected override void OnUpdate() => _cap.Get<SpriteRenderer>()!.Color = IsHeld || MayPush() ? Color.White : s_closed;

    protected override void OnDisable()
    {
        IsHeld = false;
        _cap.LocalPosition = new(0, Height, 0);
    }

    private void Sink(float to)
    {
        Game.Tweens.Kill(_cap);
        _cap.MoveLocalYTo(to, SinkSeconds);
    }

    /// <summary>A flat round body, seen a little from above.</summary>
    private static Picture Disc(string name, Color color, float width, float thickness) => Engine.Picture.Draw($"{name} {color}", width, (width * Slant) + thickness, p =>
    {
        var (side, top) = (new Vector2(width, width * Slant), thickness / 2);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -top), side)), color.Darker(0.28f));
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(width, thickness))), color.Darker(0.28f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, top), side)), color);
        p.Fill(Shape.Ellipse(Rect.Around(new(-width * 0.16f, top + (width * 0.14f)), side * new Vector2(0.42f, 0.26f))), Color.White.WithAlpha(0.25f));
    });
}
