namespace Tovana.Modules.Solids;

/// <summary>A solid that the finger turns. When it is let go, it comes to rest on the nearest face.</summary>
public sealed class TurningSolid : DragEventObject, IPointerClick
{
    /// <summary>The ring begins where no solid reaches.</summary>
    private const float RingStart = 150;

    private const float RadiansAUnit = 0.0085f, DecidedAfter = 30, AsItWas = 0.999f, RestSeconds = 0.5f, TurnsOnSeconds = 0.9f, BetweenSounds = 0.3f, HandleComes = 1, ArrowsFade = 0.5f, ShowSeconds = 0.8f;

    /// <summary>Half of a quarter: whoever has turned it by less hasn't seen another side.</summary>
    private static readonly float s_nudged = MathF.Cos(MathF.PI / 8);

    private SpriteRenderer? _arrows, _handle;
    private Vector3 _last;

    /// <summary>How it stood when the finger took it.</summary>
    private Quaternion _taken;
    private bool _isSilent, _isDecided;
    private double _nextSound;
    private Tween? _turning, _showing;

    /// <summary>How it stood before it began to show by itself how it turns.</summary>
    private Quaternion _shownFrom;

    /// <summary>Whether it can be turned also before the child's turn. That isn't heard: something else is.</summary>
    public bool isFree;

    /// <summary>The keys of what is heard while it turns to the right, down or with the clock, and while it turns the other way.</summary>
    public (string Forth, string Back) turnKeys = (TurningSolid_SoundKey.ms606_block_drag_01, TurningSolid_SoundKey.ms606_block_drag_01);

    /// <summary>The key of what is heard when it is let go.</summary>
    public string dropKey = TurningSolid_SoundKey.ms606_block_drop_02;

    /// <summary>Whether each stroke is heard from its beginning, however quickly it follows.</summary>
    public bool soundsAnew;

    /// <summary>Whether it turns on to the next side by itself when the finger has only nudged it.</summary>
    public bool turnsOn;

    /// <summary>Whether it always rests with a face to the front, and never with an edge: pushed down, it lies on the face that one saw.</summary>
    public bool facesAhead;

    /// <summary>Told with every step of the finger.</summary>
    public event Action? Moved;

    /// <summary>Told when it lies still again.</summary>
    public event Action? Rested;

    public SolidRenderer Look { get; private set; } = null!;

    /// <summary>The ways that work now. Where it is only one, arrows on the ring show it.</summary>
    public TurnWays Ways
    {
        get;
        set
        {
            field = value;
            if (_arrows is null)
                return;
            var arrows = TurningRing.ArrowsFor(value);
            if (arrows is not null)
                _arrows.Sprite = new Sprite(arrows);
            _arrows.Node.ExFadeActive(arrows is not null, ArrowsFade);
        }
    } = TurnWays.All;

    /// <summary>The way of this finger, as soon as it is clear.</summary>
    public TurnWays Way { get; private set; }

    /// <summary>How far this finger has turned it.</summary>
    public float Angle { get; private set; }

    /// <summary>The face on which it lies, or would lie now.</summary>
    public SolidFace Below => Look.Solid.FaceTowards(-Vector3.UnitY, Look.Turn);

    /// <summary>Whether it moves, under the finger or by itself.</summary>
    public bool IsTurning => IsDragging || _turning is { IsActive: true };

    private Interact? Gate => Interact.Above(Node);

    /// <summary>Puts a solid into a ring that stands on a foot. Without it, it is a piece of paper that opens and closes, and can be turned all the same.</summary>
    public static TurningSolid Add(Node parent, Solid solid, Vector2 at, int order, bool hasRing = true)
    {
        var node = new Node("turning solid", parent) { LocalPosition = new(at, 0) };
        node.Area(new(2 * (TurningRing.Radius + TurningRing.Width)));
        var turning = node.Add<TurningSolid>();
        turning.Look = new Node("solid", node).Add<SolidRenderer>();
        (turning.Look.Solid, turning.Look.SortingLayer, turning.Look.SortingOrder) = (solid, SortingLayers.Object, order + 1);
        if (!hasRing)
            return turning;
        TurningRing.Add(node, order);
        turning._arrows = new Node("arrows", node) { IsSwitchedOn = false }.Add<SpriteRenderer>();
        (turning._arrows.SortingLayer, turning._arrows.SortingOrder) = (SortingLayers.Object, order + 2);
        return turning;
    }

    /// <summary>The next stroke on the way to such a turn, for the hand and the robot; null when it lies so, or can't with these ways.</summary>
    public Move.Trace? StrokeTowards(Func<Quaternion, bool> isWanted) =>
        TurnStroke.Find(Look.Solid, Look.Turn, Ways, isWanted) is { } stroke ? ToMove(stroke) : null;

    /// <summary>A stroke that turns it this way by a quarter.</summary>
    public Move.Trace StrokeOf(TurnWays way) => ToMove(new(way, MathF.PI / 2));

    /// <summary>Turns by itself as after <see cref="StrokeOf"/>, while a hand shows how, and then back.</summary>
    /// <param name="quarters">-1 turns it the other way round.</param>
    public void Show(TurnWays way, float seconds, int quarters = 1)
    {
        var from = Look.Turn;
        _shownFrom = from;
        Turn(0, quarters, seconds).OnComplete(() => Turn(quarters, 0, seconds / 2).Delay = seconds / 2);

        Tween Turn(float first, float last, float length) => _showing = Glide(length, share => Look.Turn = new TurnStroke(way, float.Lerp(first, last, share) * MathF.PI / 2).Turn(from));
    }

    /// <summary>Shows with arrows around what hangs free that one can turn it, also like a wheel.</summary>
    public void ShowHandle(bool isOn)
    {
        if (_handle is null)
        {
            _handle = new Node("handle", Node) { IsSwitchedOn = false }.Add<SpriteRenderer>();
            (_handle.Sprite, _handle.SortingLayer, _handle.SortingOrder) = (new Sprite(TurningRing.ArrowsFor(TurnWays.Round)!), SortingLayers.Object, Look.SortingOrder + 1);
        }
        _handle.Node.ExFadeActive(isOn, isOn ? HandleComes : ArrowsFade);
    }

    /// <summary>Turns round once, so that one sees it from all sides, and stands as it was made.</summary>
    public Task Spin(float seconds)
    {
        var from = Look.Turn;
        return Glide(seconds, share => Look.Turn = Quaternion.Concatenate(
            Quaternion.Slerp(from, Quaternion.Identity, share),
            Quaternion.CreateFromAxisAngle(Vector3.UnitY, share * MathF.Tau))).Finished(Lifetime.Token);
    }

    /// <summary>Whoever only touches the arrows sees where they lead, and hears that a finger has to slide there.</summary>
    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (!pointer.IsTap || IsTurning || !BitOperations.IsPow2((int)Ways) || !CanBeginDrag(pointer))
            return;
        SoundLoader.PlaySfxFromKey(TurningSolid_SoundKey.ms606_block_drag_01);
        var place = Node.ToLocal(pointer.WorldPosition);
        // The two arrows on a ring look in opposite directions, but those of a wheel both go round the same way.
        Show(Ways, ShowSeconds, (Ways == TurnWays.Up && place.Y < 0) || (Ways == TurnWays.Across && place.X < 0) ? -1 : 1);
        SoundLoader.PlayFromKeyIfNonePlaying(TurningSolid_SoundKey.NowYou);
    }

    public override bool CanBeginDrag(PointerEvent pointer) => Ways != TurnWays.None && (isFree || Gate is null or { CanInteract: true }) && base.CanBeginDrag(pointer);

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        Gate?.AddInteractionCount();
        // Who takes it while it still shows how it turns gets to the side that it has shown, and not to the next one.
        if (_turning is { IsActive: true } && _turning == _showing)
            Look.Turn = _shownFrom;
        _turning?.Kill();
        (_last, _taken, Angle, Way, _isSilent, _isDecided) = (Node.ToLocal(pointer.PressWorldPosition), Look.Turn, 0, TurnWays.None, true, false);
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        var (from, to) = (_last, Node.ToLocal(pointer.WorldPosition));
        if (Way == TurnWays.None && !Decide(from, to - from))
            return;
        (_last, _isSilent) = (to, false);
        // What the finger has hold of needs no arrows.
        ShowArrows(Way != TurnWays.Round);
        var step = TurnStroke.Between(Way, from, to, RadiansAUnit);
        // It is heard for as long as it turns, never twice at once.
        if (!isFree && Game.Clock.Time >= _nextSound)
            _nextSound = Game.Clock.Time + SoundLoader.PlaySfxFromKey(Way == TurnWays.Across == step.Angle > 0 ? turnKeys.Forth : turnKeys.Back) + BetweenSounds;
        (Look.Turn, Angle) = (step.Turn(Look.Turn), Angle + step.Angle);
        Moved?.Invoke();
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Gate?.RemoveInteractionCount();
        if (soundsAnew)
            _nextSound = 0;
        if (!_isSilent && !isFree)
            SoundLoader.PlaySfxFromKey(dropKey);
        Rest().Forget();
    }

    private void ShowArrows(bool isOn)
    {
        foreach (var arrows in new[] { _arrows, _handle })
            arrows?.Enabled = isOn;
    }

    /// <summary>
    /// A finger that starts aslant has its first steps to make up its mind, and goes on the same way until it is lifted. As long as the ring doesn't turn the
    /// solid, it can be stroked there, too: the arrows are on it.
    /// </summary>
    private bool Decide(Vector3 from, Vector3 step)
    {
        if (_isDecided || step.Length() < DecidedAfter)
            return false;
        _isDecided = true;
        var wanted = Ways.HasFlag(TurnWays.Round) && from.Length() > RingStart ? TurnWays.Round : MathF.Abs(step.X) >= MathF.Abs(step.Y) ? TurnWays.Across : TurnWays.Up;
        Way = Ways & wanted;
        return Way != TurnWays.None;
    }

    /// <summary>What is open lies flat again, and a ring holds what stands on its point.</summary>
    private Quaternion RestOf(Quaternion turn) =>
        Look.Open > 0 ? Quaternion.Identity : _arrows is not null && Look.Solid.IsOnPoint(turn) ? Solid.UpsideDown(turn) : facesAhead ? FaceAhead(turn) : Look.Solid.Rest(turn);

    /// <summary>Of all faces but the lowest and the uppermost, the one that was nearest to the front comes there.</summary>
    private Quaternion FaceAhead(Quaternion turn)
    {
        const float Level = 0.99f;
        var lying = Look.Solid.Rest(turn);
        var ahead = Look.Solid.Faces
            .Where(face => MathF.Abs(Vector3.Transform(face.Normal, lying).Y) < Level)
            .MinBy(face => MathF.Abs(Aside(face, turn)))!;
        return Quaternion.Normalize(Quaternion.Concatenate(lying, Quaternion.CreateFromAxisAngle(Vector3.UnitY, -Aside(ahead, lying))));

        static float Aside(SolidFace face, Quaternion turn)
        {
            var way = Vector3.Transform(face.Normal, turn);
            return MathF.Atan2(way.X, way.Z);
        }
    }

    /// <summary>Whether it is as it was when the finger took it, or nearly.</summary>
    private bool IsAsBefore(Quaternion turn, float likeness) => MathF.Abs(Quaternion.Dot(_taken, turn)) > likeness;

    private bool IsHalfTurned(Quaternion turn) => MathF.Abs(Quaternion.Dot(_taken, turn)) < 0.1f;

    private async Task Rest()
    {
        // Who wants to see what lies below pushes it up. Pushed down it comes round by the back, and shows the same.
        if (turnsOn && Way == TurnWays.Up && Angle < 0)
            await ComeRound(_taken, Angle);
        var (from, to, seconds) = (Look.Turn, RestOf(Look.Turn), RestSeconds);
        // From a triangle's edge the next side is farther away: half a quarter is enough to get there.
        // After half a turn it would stand as before.
        if (turnsOn ? IsAsBefore(to, s_nudged) || (Way != TurnWays.Across && IsHalfTurned(to)) : facesAhead && MathF.Abs(Angle) > MathF.PI / 4 && IsAsBefore(to, AsItWas))
            (to, seconds) = (RestOf(new TurnStroke(Way, MathF.CopySign(MathF.PI / 2, Angle)).Turn(_taken)), TurnsOnSeconds);
        // Whoever opens it meanwhile sees its net from the front.
        await Glide(seconds, share => Look.Turn = Quaternion.Slerp(from, Look.Open > 0 ? Quaternion.Identity : to, share)).Finished(Lifetime.Token);
        if (IsDragging)
            return;
        ShowArrows(true);
        Rested?.Invoke();
        if (IsAsBefore(to, AsItWas))
            Gate?.Stray();
    }

    private Task ComeRound(Quaternion taken, float angle) =>
        Glide(TurnsOnSeconds, share => Look.Turn = new TurnStroke(TurnWays.Up, float.Lerp(angle, -1.5f * MathF.PI, share)).Turn(taken)).Finished(Lifetime.Token);

    private Tween Glide(float seconds, Action<float> tell)
    {
        _turning?.Kill();
        return _turning = Tween.Between(0, 1, seconds, tell).Ease(Ease.OutQuad).On(Node);
    }

    private Move.Trace ToMove(TurnStroke stroke) =>
        new([.. stroke.Way(RadiansAUnit, TurningRing.Radius).Select(point => Node.ToWorld(new(point, 0)))]);
}
