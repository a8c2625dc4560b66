namespace Tovana.Modules.Rows;

/// <summary>Something that can fill a gap in a <see cref="PatternRow"/>. The nearer it is carried to one, the smaller it gets: there it goes in.</summary>
public sealed class RowPiece : LoosePiece
{
    /// <summary>How long it is in the air on its way into a gap.</summary>
    public const float JumpSeconds = 0.5f;

    /// <summary>So near to a gap it is meant for that.</summary>
    public const float Near = 200;

    private const float InGap = 0.8f, RegainSeconds = 0.2f, HomeHeight = 400;

    private Vector3? _size;
    private Tween? _growth;
    private bool _isWrong, _isLarger;
    private float _homeHeight = HomeHeight, _jumpInHeight;

    /// <summary>Pieces of one kind are equal.</summary>
    public char Kind { get; set; }

    /// <summary>From a gap that isn't its own it jumps home. What was let go beside all gaps only glides.</summary>
    public void JumpsHomeWhenWrong(float height = HomeHeight)
    {
        _homeHeight = height;
        Dropped += drop => _isWrong = !drop.IsRight;
    }

    /// <summary>Into its own gap it jumps, too, so high.</summary>
    public void JumpsIn(float height) => _jumpInHeight = height;

    /// <summary>It is larger than what lies in the row, and as small as that in its gap.</summary>
    public void IsLargerOutside() => (_size, _isLarger) = (Node.LocalScale /= InGap, true);

    /// <summary>The gaps of its row.</summary>
    internal IReadOnlyList<DropPlace> Gaps { get; set; } = [];

    protected override bool MeansFreePlaces => true;

    protected override Tween Homeward(float seconds)
    {
        if (_isWrong)
            Node.PunchPlace(new(0, _homeHeight), seconds, swings: 1);
        _isWrong = false;
        return base.Homeward(seconds);
    }

    protected override Tween Enter(DropPlace place, Vector3 spot)
    {
        if (_isLarger)
            Grow(InGap, JumpSeconds);
        return _jumpInHeight > 0 ? Node.JumpTo(place.Node.ToWorld(spot), _jumpInHeight, JumpSeconds) : base.Enter(place, spot);
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        _growth?.Kill();
        _size ??= Node.LocalScale;
        var far = Gaps.Where(static gap => gap.Node.IsActive && gap.IsFree).Select(gap => Vector3.Distance(gap.Node.Position, Node.Position)).Append(Near).Min();
        Node.LocalScale = _size.Value * float.Lerp(InGap, 1, far / Near);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        base.OnEndDragContents(pointer);
        Grow(1, RegainSeconds);
    }

    private void Grow(float share, float seconds)
    {
        _growth?.Kill();
        if (_size is { } size)
            _growth = Node.ScaleTo(size * share, seconds);
    }
}
