namespace Tovana.Contents.Exp;

/// <summary>
/// An animal that stands in the way. It answers a tap; pushed to one side, it walks off that way, out of sight. Hand and robot push it, too.
/// </summary>
public sealed class SweptAnimal : DragEventObject, IPointerClick, IKnowsNextMoves
{
    /// <summary>What is shorter is only a tap.</summary>
    private const float ShortestPush = 50;

    private const float Beyond = 400, Leaning = 0.25f, MostLeaning = 40, HandWay = 200;

    private static readonly string[] s_answers = ["correct", "surprise", "jump"];

    /// <summary>How fast it walks off, in units a second.</summary>
    public float speed = 250;

    private float _home, _handWay = 300;
    private FarmAnimal _animal = null!;
    private Action? _ask;

    /// <summary>Told when it sets off.</summary>
    public event Action? SetOff;

    /// <summary>Whether it stays where it is, and only answers.</summary>
    public bool IsAtHome { get; set; }

    /// <summary>Whether it walks away, or is out of sight.</summary>
    public bool IsOff { get; private set; }

    private Interact? Gate => Interact.Above(Node);

    private bool IsOpen => !IsOff && Gate is { CanInteractAndNotInteracting: true };

    public override bool CanBeginDrag(PointerEvent pointer) => IsOpen && base.CanBeginDrag(pointer);

    public override bool IsOpenFor(PointerTargetKind kind) => kind == PointerTargetKind.Tap ? IsOpen : base.IsOpenFor(kind);

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (pointer.IsDragging || !IsOpen)
            return;
        Stir();
        _ask?.Invoke();
    }

    /// <summary>Either side is right.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        IsOpen && !IsAtHome ? [new Move.Drag(Node, () => Node.ExGetSeenMiddle() + new Vector3(_handWay, 0, 0))] : [];

    /// <summary>Lets the hand push it to any side from now on; else that is the right one.</summary>
    public void ChooseSide() => _handWay = Game.Random.Pick([-HandWay, HandWay]);

    /// <summary>Whoever only taps it hears and sees what to do, unless somebody speaks.</summary>
    public void AsksForPush(StageBase stage, NoReactionGuide.GuideDelegate ask) => _ask = () =>
    {
        if (!SoundManager.Instance.IsPlayingNar)
            stage.ShowStep(ask);
    };

    protected override void OnCreate() => (_animal, _home) = (Node.Get<FarmAnimal>()!, Node.LocalPosition.X);

    protected override void OnBeginDragContents(PointerEvent pointer) => Gate?.AddInteractionCount();

    /// <summary>It feels the push, but doesn't follow the finger.</summary>
    protected override void OnDragContents(PointerEvent pointer) =>
        LeanBy(Math.Clamp((pointer.Position.X - pointer.PressPosition.X) * Leaning, -MostLeaning, MostLeaning));

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Gate?.RemoveInteractionCount();
        if (!Node.IsActive)
            return;
        var isPushed = Vector2.Distance(pointer.Position, pointer.PressPosition) > ShortestPush;
        if (isPushed && !IsAtHome)
        {
            WalkOff(pointer.Position.X < pointer.PressPosition.X ? -1 : 1).Forget();
            return;
        }
        Stir();
        if (!isPushed)
            _ask?.Invoke();
    }

    private void LeanBy(float way) => Node.LocalPosition = Node.LocalPosition with { X = _home + way };

    private void Stir()
    {
        LeanBy(0);
        Gate?.ClickInteraction();
        // It answers one tap after the other.
        if (!s_answers.Any(answer => _animal.Figure.State.Current()?.Is(answer) == true))
            _animal.Answer(s_answers.ExPick());
    }

    private async Task WalkOff(int side)
    {
        IsOff = true;
        // On its way it hides nobody from the finger.
        Node.Get<Collider>()?.Enabled = false;
        _animal.Call();
        SetOff?.Invoke();
        var edge = side * ((Backdrop.Width / 2) + Beyond);
        var place = new Vector3(edge, Node.Position.Y, Node.Position.Z);
        await _animal.Figure.Go(place, Gait.Walk, Lifetime.Token, seconds: MathF.Abs(edge - Node.Position.X) / speed);
        Node.IsSwitchedOn = false;
    }
}
