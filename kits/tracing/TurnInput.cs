namespace Tovana.Modules.Assets.Trace;

/// <summary>
/// Lets the child turn a thing about its middle: the finger takes it anywhere and goes round, whichever way it likes, in one go or in several.
/// </summary>
public sealed class TurnInput : DragEventObject, IKnowsNextMoves
{
    /// <summary>So near to the middle a finger has no direction.</summary>
    private const float Still = 45;

    /// <summary>So far against its only way a finger doesn't just tremble.</summary>
    private const float Trembles = 30;

    private const float SnapSeconds = 0.2f, DegreesAPoint = 15, DegreesASound = 50;

    /// <summary>How far it has to be turned, in degrees, either way; 0 where it goes on as long as the child likes.</summary>
    public float goal = 180;

    /// <summary>What may be missing at the goal, in degrees.</summary>
    public float slack = 14;

    /// <summary>Where the handle is, seen from the middle.</summary>
    public float radius = 200;

    /// <summary>The key of what is heard now and then while it turns.</summary>
    public string sound = "ms604_drag";

    /// <summary>So many seconds lie between two of these sounds while it turns; 0 where they come with the way that it turns.</summary>
    public float secondsASound;

    /// <summary>Whether the hand shows it against the clock.</summary>
    public bool isShownBack;

    /// <summary>Whether it only goes the way that the hand shows, as a ratchet does. The finger has to come back to it after a turn the other way.</summary>
    public bool isOneWay;

    private Vector3 _last;
    private float _heard, _behind, _shift;
    private double _heardAt;

    /// <summary>Told how far it is turned, whenever that changes.</summary>
    public event Action<float>? OnTurn;

    /// <summary>The child has let go of it.</summary>
    public event Action? OnLetGo;

    /// <summary>It has reached its goal, and stays there.</summary>
    public event Action? OnFinish;

    /// <summary>How far it is turned, in degrees against the clock; more than a full turn counts on.</summary>
    public float Angle
    {
        get;
        set
        {
            field = value;
            Node.LocalAngles = new(0, 0, value + _shift);
            OnTurn?.Invoke(value);
        }
    }

    public bool IsFinished { get; private set; }

    /// <summary>Whether the finger has gone against the only way, and not come back.</summary>
    public bool IsAgainstWay => _behind < -Trembles;

    private Interact? Gate => Interact.Above(Node);

    /// <summary>From now on it is turned as far as this. What one sees stays as it is.</summary>
    public void CountFrom(float angle)
    {
        _shift += Angle - angle;
        Angle = angle;
    }

    public override bool CanBeginDrag(PointerEvent pointer) => Enabled && !IsFinished && Gate is null or { CanInteractAndNotInteracting: true } && base.CanBeginDrag(pointer);

    /// <summary>From the handle on round the middle, as far as is missing.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!CanBeginDrag(new PointerEvent()))
            return [];
        // The shorter way: on where it already goes.
        var way = goal == 0 ? -180 : (Angle > 0 || (Angle == 0 && isShownBack) ? goal : -goal) - Angle;
        var points = (int)MathF.Ceiling(MathF.Abs(way) / DegreesAPoint);
        return [new Move.Trace([.. Enumerable.Range(0, points + 1).Select(i => At(way * i / points))])];
    }

    protected override void SetUpCollider()
    {
        if (Node.Get<Collider>() is null)
            Node.Add<CircleCollider>(area => area.Radius = radius + Still);
        base.SetUpCollider();
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        Gate?.AddInteractionCount();
        (_last, _heard, _heardAt, _behind) = (pointer.PressWorldPosition, Angle, Game.Clock.Time, 0);
        SoundLoader.PlaySfxFromKey(sound);
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        var (from, to) = (_last - Node.Position, pointer.WorldPosition - Node.Position);
        if (IsFinished || to.Length() < Still)
            return;
        _last = pointer.WorldPosition;
        if (from.Length() < Still)
            return;
        var turn = float.RadiansToDegrees(MathF.Atan2((from.X * to.Y) - (from.Y * to.X), (from.X * to.X) + (from.Y * to.Y)));
        if (isOneWay)
        {
            var way = isShownBack ? 1 : -1;
            _behind += turn * way;
            if (_behind <= 0)
                return;
            (turn, _behind) = (_behind * way, 0);
        }
        Angle += turn;
        if (secondsASound > 0 ? Game.Clock.Time - _heardAt >= secondsASound : MathF.Abs(Angle - _heard) > DegreesASound)
        {
            (_heard, _heardAt) = (Angle, Game.Clock.Time);
            SoundLoader.PlaySfxFromKey(sound);
        }
        if (goal > 0 && MathF.Abs(Angle) >= goal - slack)
            Finish();
    }

    // Whoever hears of it may want to show at once how it is turned: so it has to be free again.
    protected override void OnCreate()
    {
        base.OnCreate();
        OnEndDragEvent += (_, _) => OnLetGo?.Invoke();
    }

    protected override void OnEndDragContents(PointerEvent pointer) => Gate?.RemoveInteractionCount();

    private Vector3 At(float degrees) => Node.Position + new Vector3(Angles.Towards(90 + Angle + _shift + degrees) * radius, 0);

    private void Finish()
    {
        IsFinished = true;
        Tween.Between(Angle, MathF.CopySign(goal, Angle), SnapSeconds, angle => Angle = angle).On(Node).OnComplete(() => OnFinish?.Invoke());
    }
}
