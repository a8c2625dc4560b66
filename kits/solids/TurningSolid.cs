namespace Tovana.Modules.Solids;

/// <summary>A solid that the finger turns. When it is let go, it comes to rest on the nearest face.</summary>
public sealed class TurningSolid : DragEventObject
{
    /// <summary>The ring begins where no solid reaches.</summary>
    private const float RingRadius = 190, RingWidth = 34, RingStart = 150;

    private const float RadiansAUnit = 0.0085f, DecidedAfter = 30, RestSeconds = 0.5f;

    private static readonly Picture s_ring = Picture.Draw("turning ring", 2 * (RingRadius + RingWidth), 2 * (RingRadius + RingWidth), static p =>
    {
        p.Stroke(Shape.Circle(RingRadius), Color.White.WithAlpha(0.55f), RingWidth);
        p.Stroke(Shape.Circle(RingRadius), Colors.Blue.WithAlpha(0.5f), 5);
    });

    private Vector3 _last;
    private bool _isSilent;
    private Tween? _toRest;

    /// <summary>Told with every step of the finger.</summary>
    public event Action? Moved;

    /// <summary>Told when it lies still again.</summary>
    public event Action? Rested;

    public SolidRenderer Look { get; private set; } = null!;

    /// <summary>The ways that work now.</summary>
    public TurnWays Ways { get; set; } = TurnWays.All;

    /// <summary>The way of this finger, as soon as it is clear.</summary>
    public TurnWays Way { get; private set; }

    /// <summary>The face on which it lies, or would lie now.</summary>
    public SolidFace Below => Look.Solid.FaceTowards(-Vector3.UnitY, Look.Turn);

    private Interact? Gate => Interact.Above(Node);

    public static TurningSolid Add(Node parent, Solid solid, Vector2 at, int order)
    {
        var node = parent.Picture(s_ring, at, s_ring.Size.Y, order).Node;
        node.Area(s_ring.Size);
        var look = new Node("solid", node).Add<SolidRenderer>();
        (look.Solid, look.SortingLayer, look.SortingOrder) = (solid, SortingLayers.Object, order + 1);
        var turning = node.Add<TurningSolid>();
        turning.Look = look;
        return turning;
    }

    /// <summary>The next stroke on the way to lying on such a face, for the hand and the robot; null when it lies so, or can't with these ways.</summary>
    public Move.Trace? StrokeTowards(Func<SolidFace, bool> isWanted) =>
        TurnStroke.Find(Look.Solid, Look.Turn, Ways, isWanted) is { } stroke ? new([.. stroke.Way(RadiansAUnit, RingRadius).Select(point => Node.Position + new Vector3(point, 0))]) : null;

    public override bool CanBeginDrag(PointerEvent pointer) => Ways != TurnWays.None && Gate is null or { CanInteract: true } && base.CanBeginDrag(pointer);

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        Gate?.AddInteractionCount();
        _toRest?.Kill();
        (_last, Way, _isSilent) = (pointer.PressWorldPosition, TurnWays.None, true);
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        var (from, to) = (_last - Node.Position, pointer.WorldPosition - Node.Position);
        if (Way == TurnWays.None && !Decide(from, to - from))
            return;
        if (_isSilent)
            SoundLoader.PlaySfxFromKey("ms606_block_drag_01");
        (_last, _isSilent) = (pointer.WorldPosition, false);
        Look.Turn = new TurnStroke(Way, Way switch
        {
            TurnWays.Across => (to.X - from.X) * RadiansAUnit,
            TurnWays.Up => (to.Y - from.Y) * RadiansAUnit,
            _ => MathF.Atan2((from.X * to.Y) - (from.Y * to.X), (from.X * to.X) + (from.Y * to.Y)),
        }).Turn(Look.Turn);
        Moved?.Invoke();
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Gate?.RemoveInteractionCount();
        if (!_isSilent)
            SoundLoader.PlaySfxFromKey("ms606_block_drop_02");
        Rest().Forget();
    }

    /// <summary>A finger that starts aslant has its first steps to make up its mind; where only one way works, that one counts.</summary>
    private bool Decide(Vector3 from, Vector3 step)
    {
        if (step.Length() < DecidedAfter)
            return false;
        var wanted = from.Length() > RingStart ? TurnWays.Round : MathF.Abs(step.X) > MathF.Abs(step.Y) ? TurnWays.Across : TurnWays.Up;
        Way = Ways.HasFlag(wanted) ? wanted : BitOperations.IsPow2((int)Ways) ? Ways : TurnWays.None;
        return Way != TurnWays.None;
    }

    private async Task Rest()
    {
        var (from, to) = (Look.Turn, Look.Solid.Rest(Look.Turn));
        _toRest = Tween.Between(0, 1, RestSeconds, share => Look.Turn = Quaternion.Slerp(from, to, share)).Ease(Ease.OutQuad).On(Node);
        if (!await _toRest.Finished(Lifetime.Token) && !IsDragging)
            Rested?.Invoke();
    }
}
