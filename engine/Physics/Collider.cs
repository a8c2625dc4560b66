namespace Tovana.Engine;

/// <summary>
/// An area that pointers hit and that other colliders touch. Two of them report their contact
/// when one is a trigger and one has a <see cref="Body"/>. What is not set is taken from what the node shows.
/// </summary>
public abstract class Collider : Component, IDisposable
{
    [Setting]
    private Vector2? _offset;

    private readonly Subject<Collider> _entered = new(), _stayed = new(), _exited = new();
    private readonly PlacedShape _placed = new();
    private readonly ShownArea _shown = new();
    private ColliderShape _shape;
    private Rect _shownArea;
    private int _placeVersion;
    private bool _isReshaped = true;

    /// <summary>Whether it only reports what touches it.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>Where the middle is, in the node's own space.</summary>
    public Vector2 Offset
    {
        get => _offset ?? OwnMiddle;
        set
        {
            _offset = value;
            Reshape();
        }
    }

    /// <summary>What it covers in the world; nothing while it is switched off.</summary>
    public Rect Bounds => IsRunning ? Placed.Bounds : default;

    /// <summary>The body that moves this collider, if any.</summary>
    public Body? Body
    {
        get
        {
            for (var node = Node; node is not null; node = node.Parent)
                if (node.Get<Body>() is { IsRunning: true } body)
                    return body;
            return null;
        }
    }

    /// <summary>Another collider begins to touch this one.</summary>
    public Observable<Collider> Entered => _entered;

    /// <summary>Another collider still touches this one; once a step.</summary>
    public Observable<Collider> Stayed => _stayed;

    /// <summary>Another collider no longer touches this one, or was switched off.</summary>
    public Observable<Collider> Exited => _exited;

    /// <summary>The shape where it is now.</summary>
    internal PlacedShape Placed
    {
        get
        {
            var area = IsFitted ? Shown : default;
            if (_isReshaped || area != _shownArea)
                (_shape, _shownArea, _isReshaped) = (Measure(), area, false);
            else if (_placeVersion == Node.PlaceVersion)
                return _placed;
            _placed.Place(_shape, Node.World);
            _placeVersion = Node.PlaceVersion;
            return _placed;
        }
    }

    /// <summary>What shows the collider's node, and with it the place of the collider among all that a pointer can hit.</summary>
    internal Renderer? Renderer => _shown.FindRenderer(Node);

    /// <summary>What the node shows, in its own space.</summary>
    private protected Rect Shown => _shown.Measure(Node);

    /// <summary>Whether something of the shape is taken from what the node shows.</summary>
    private protected virtual bool IsFitted => _offset is null;

    /// <summary>The middle when none is set.</summary>
    private protected virtual Vector2 OwnMiddle => Shown.Center;

    /// <summary>Whether a point of the world lies in it.</summary>
    public bool Contains(Vector2 point) => IsRunning && Placed.Contains(point);

    public bool Touches(Collider other) => IsRunning && other.IsRunning && Placed.Touches(other.Placed);

    /// <summary>The point of the collider that is nearest to a point of the world; that point itself when it lies inside.</summary>
    public Vector2 ClosestPoint(Vector2 point) => Placed.Contains(point) ? point : Placed.Border(point).Point;

    public void Dispose()
    {
        _entered.Dispose();
        _stayed.Dispose();
        _exited.Dispose();
    }

    internal override void OnSwitched(bool isRunning) => Game.Physics.Set(this, isRunning);

    /// <summary>Tells the streams, the node, and the node of the body that moves the collider.</summary>
    internal void Hear(ContactKind kind, Collider other)
    {
        if (!IsAlive)
            return;
        (kind switch { ContactKind.Enter => _entered, ContactKind.Stay => _stayed, _ => _exited }).OnNext(other);
        // Whoever hears of it may take the collider away.
        if (IsAlive)
            Tell(Node, kind, other);
        if (IsAlive && Body is { } body && body.Node != Node)
            Tell(body.Node, kind, other);
    }

    /// <summary>The shape in the node's own space.</summary>
    private protected abstract ColliderShape Measure();

    private protected void Reshape() => _isReshaped = true;

    private static void Tell(Node node, ContactKind kind, Collider other)
    {
        if (kind == ContactKind.Enter)
            Hearers.Tell<IContactEnter, Collider>(node, other, static (hearer, other) => hearer.OnContactEnter(other));
        else if (kind == ContactKind.Stay)
            Hearers.Tell<IContactStay, Collider>(node, other, static (hearer, other) => hearer.OnContactStay(other));
        else // Whoever heard of a beginning also hears of the end, even when it was just switched off.
            Hearers.Tell<IContactExit, Collider>(node, other, static (hearer, other) => hearer.OnContactExit(other), evenAsleep: true);
    }
}
