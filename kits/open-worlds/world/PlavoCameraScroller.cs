namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>
/// Takes the camera over the landscape: the child pulls the ground, which glides on when it is let go, or carries something to an edge of the
/// screen: there the land also goes on under a finger that pulls it. Its node has a collider as wide as the landscape.
/// </summary>
public sealed class PlavoCameraScroller : Component
{
    private const float EdgeWidth = 0.1f, EdgeSpeed = 500, Slowing = 0.12f, Stillness = 1;

    /// <summary>What each pull leaves of its way as speed, a second, where the land is calm.</summary>
    private const float CalmGlide = 0.3f;

    public PlavoOpenWorldMap openWorldMap = null!;

    /// <summary>Whether the land glides on at a seventh of the finger's speed, and not as fast as the finger was.</summary>
    public bool isCalm;

    private PlavoDragEventObject _ground = null!;
    private float _finger, _speed;

    /// <summary>From the left end of the landscape, 0, to its right end, 1.</summary>
    public float Position
    {
        get => Range > 0 ? (X - Leftmost) / Range : 0.5f;
        set => X = Leftmost + (value * Range);
    }

    private static Camera View => Game.Current.Screen.MainCamera!;

    private static float X
    {
        get => View.Node.Position.X;
        set => View.Node.ExSetPositionX(value);
    }

    private float Range => MathF.Max(0, openWorldMap.Width - CameraUtils.WorldWidth(View));

    private float Leftmost => -Range / 2;

    /// <summary>The position at which a place is in the middle of the screen, as far as the landscape goes.</summary>
    public float CalculationNormalizedPosition(float worldX) => Range > 0 ? Math.Clamp((worldX - Leftmost) / Range, 0, 1) : 0.5f;

    /// <summary>Goes there by itself, until the child touches anything.</summary>
    public Tween ScrollTo(float position, float seconds)
    {
        Game.Tweens.Kill(this);
        return Tween.Value(() => Position, value => Position = value, position, seconds).Ease(Ease.InOutCubic).On(this);
    }

    protected override void OnCreate()
    {
        _ground = Node.Add<PlavoDragEventObject>();
        _ground.OnBeginDrag += pointer => _finger = pointer.Position.X;
        _ground.OnDrag += Pull;
    }

    protected override void OnUpdate()
    {
        // Whoever touches the land stops it, and so does whoever rests before letting go.
        _speed = Game.Input.WentDown() ? 0 : _speed * MathF.Pow(Slowing, Game.Clock.Step);
        if (Game.Input.IsDown())
        {
            // What the child holds would slide away from its finger.
            Game.Tweens.Kill(this);
            GoOnAtEdge();
        }
        else if (MathF.Abs(_speed) > Stillness)
            Move(_speed * Game.Clock.Step);
    }

    private void Pull(PointerEvent pointer)
    {
        var way = _finger - pointer.Position.X;
        _finger = pointer.Position.X;
        // While the game is paused, the land is, too.
        if (Game.Clock.Step == 0)
            return;
        _speed = isCalm ? _speed + (way * CalmGlide) : float.Lerp(_speed, way / Game.Clock.Step, 0.4f);
        Move(way);
    }

    /// <summary>What is in the child's hand stays under its finger. When its turn is over, the land stands still.</summary>
    private void GoOnAtEdge()
    {
        if (Interact.Above(Node) is { CanInteract: false })
            return;
        var finger = Game.Input.Position.X / Game.Screen.Width;
        var way = finger < EdgeWidth ? -1 : finger > 1 - EdgeWidth ? 1 : 0;
        if (way == 0)
            return;
        var held = Game.Scenes.FindAll<LoosePiece>().Where(piece => piece.IsDragging && piece != _ground).ToArray();
        if (held.Length == 0 && !_ground.IsDragging)
            return;
        Move(way * EdgeSpeed * Game.Clock.Step);
        foreach (var piece in held)
            piece.DragAgain();
    }

    private void Move(float way) => X = Math.Clamp(X + way, Leftmost, Leftmost + Range);
}
