namespace Tovana.Modules.Pabbo;

/// <summary>
/// A thing in a scene that gives itself away. Pulled, it stretches after the finger like rubber; pulled far enough, it is gone with a pop, and a copy lies
/// where the finger is. It is there again when that is given back.
/// </summary>
public sealed class PabboStretchDrag : DragEventObject
{
    private const float Reach = 200, MostStretch = 0.6f, BackSeconds = 0.5f;

    /// <summary>Makes a copy.</summary>
    public Func<Node> sample = null!;

    /// <summary>The only way in which it can be pulled out, such as (1, 0) to the right; without one it is any.</summary>
    public Vector2 axis;

    /// <summary>The key of what is heard when a copy comes, and when it goes.</summary>
    public string sound = "";

    private ParticleSystem _pop = null!;
    private Vector3 _home, _size;
    private Vector2 _pull;
    private Tween? _back;

    /// <summary>Told of each copy.</summary>
    public event Action<Node>? onDragStart;

    public override bool CanBeginDrag(PointerEvent pointer) => Interact.Above(Node) is null or { CanInteractAndNotInteracting: true } && base.CanBeginDrag(pointer);

    /// <summary>Takes a copy back, and is there again.</summary>
    public void Return(Node copy)
    {
        Pop(copy.Position);
        copy.Destroy();
        Node.PopUp();
    }

    protected override void OnCreate() => _pop = new Node("around", Node.Parent).Effect(Particles.Pop);

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        _back?.Complete();
        (_home, _size) = (Node.LocalPosition, Node.LocalScale);
        Interact.Above(Node)?.AddInteractionCount();
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        var pull = (pointer.WorldPosition - pointer.PressWorldPosition).AsVector2();
        var length = pull.Length();
        if (axis != default)
        {
            length = Vector2.Dot(pull, axis);
            pull = axis * length;
        }
        if (length > Reach)
            GiveCopy(pointer.WorldPosition);
        else
            Stretch(_pull = pull);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Interact.Above(Node)?.RemoveInteractionCount();
        _back = Tween.Between(1, 0, BackSeconds, share => Stretch(_pull * share)).On(this).Ease(Ease.OutElastic);
    }

    /// <summary>The side towards the finger comes along, the other one stays.</summary>
    private void Stretch(Vector2 pull)
    {
        var share = Vector2.Clamp(pull / Reach, -Vector2.One, Vector2.One) * MostStretch;
        var half = Node.Get<Renderer>() is { } look ? look.LocalBounds.Size * _size.AsVector2() / 2 : default;
        Node.LocalScale = _size * new Vector3(Vector2.One + Vector2.Abs(share), 1);
        Node.LocalPosition = _home + new Vector3(half * share, 0);
    }

    private void GiveCopy(Vector3 place)
    {
        var copy = sample();
        copy.Position = place with { Z = copy.Position.Z };
        Pop(place);
        Node.IsSwitchedOn = false;
        _back?.Complete();
        onDragStart?.Invoke(copy);
    }

    private void Pop(Vector3 place)
    {
        SoundLoader.PlaySfxFromKey(sound);
        _pop.PlayOnce(place);
    }
}
