namespace Tovana.Contents.Exp.E0361;

/// <summary>A fly in the bakery. Touched, it tumbles away, and is gone.</summary>
public sealed class E0361_1_Bug : Component, IPointerDown
{
    private const float HitSeconds = 0.1f, FallSeconds = 0.9f, FallHeight = 130, Below = -720, Outside = 1060, LeaveSeconds = 1.5f;

    private const float Lean = 60;

    private ClickableObject _touch = null!;
    private float _x;

    /// <summary>The child has chased it away.</summary>
    public event Action? OnCatch;

    /// <summary>Whether it flies about, and can be chased away.</summary>
    public bool IsFlying { get; private set; }

    /// <summary>It doesn't wait until the finger is lifted again.</summary>
    public void OnPointerDown(PointerEvent pointer) => _touch.OnPointerClick(pointer);

    /// <summary>Flies along a way, and is away again at its end.</summary>
    public void StartMove(IReadOnlyList<Vector3> way, float seconds)
    {
        Node.LocalPosition = way[0];
        Node.IsSwitchedOn = IsFlying = true;
        Node.MoveLocalAlong(Route.Smooth([.. way.Skip(1)]), seconds).OnComplete(EndMove);
    }

    /// <summary>Flies out at the nearer side, and can't be chased away any more.</summary>
    public void FlyOff()
    {
        IsFlying = false;
        Game.Tweens.Kill(Node);
        Node.MoveLocalXTo(MathF.CopySign(Outside, Node.LocalPosition.X), LeaveSeconds).Ease(Ease.InQuad).OnComplete(EndMove);
    }

    public void EndMove()
    {
        Game.Tweens.Kill(Node);
        Node.LocalAngles = default;
        Node.IsSwitchedOn = IsFlying = false;
    }

    protected override void OnCreate()
    {
        Node.IsSwitchedOn = false;
        _touch = Node.Add<ClickableObject>();
        _touch.ClickPredicate += (_, _) => IsFlying && Interact.Above(Node) is { CanInteractAndNotInteracting: true };
        _touch.OnClick += (_, _) => Tumble();
    }

    /// <summary>Its head points to where it flies.</summary>
    protected override void OnUpdate()
    {
        var x = Node.LocalPosition.X;
        if (IsFlying && x != _x)
            Node.LocalAngles = new(0, 0, x > _x ? -Lean : Lean);
        _x = x;
    }

    private void Tumble()
    {
        Interact.Above(Node)!.ClickInteraction();
        IsFlying = false;
        Game.Tweens.Kill(Node);
        SoundLoader.PlaySfxFromKey(E0361_SoundKey.flyswatter);
        Node.SpinBy(MathF.CopySign(900, Node.LocalPosition.X), FallSeconds);
        Node.JumpTo(Node.Position with { Y = Below }, FallHeight, FallSeconds).After(HitSeconds).OnComplete(EndMove);
        OnCatch?.Invoke();
    }
}
