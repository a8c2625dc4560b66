namespace Tovana.Engine;

/// <summary>
/// Gives a node a rectangle that keeps to its parent's: anchors from (0, 0) at the parent's lower left to (1, 1),
/// a pivot, a place and a size relative to the anchors. The node's place follows from it, and the other way round.
/// </summary>
public sealed class UiRect : Component, IUiPart
{
    private static readonly Vector2 s_middle = new(0.5f, 0.5f);

    [Setting] private Vector2 _anchorMin = s_middle;
    [Setting] private Vector2 _anchorMax = s_middle;
    [Setting] private Vector2 _pivot = s_middle;
    [Setting] private Vector2 _anchoredPosition;
    [Setting] private Vector2 _sizeDelta = new(100, 100);
    private Vector2 _size = new(100, 100);
    private bool _isPlacing;

    public Vector2 AnchorMin { get => _anchorMin; set => Change(ref _anchorMin, value); }
    public Vector2 AnchorMax { get => _anchorMax; set => Change(ref _anchorMax, value); }

    /// <summary>The point of the rectangle that stands on the node's place.</summary>
    public Vector2 Pivot { get => _pivot; set => Change(ref _pivot, value); }

    /// <summary>Where the pivot is, seen from the anchors.</summary>
    public Vector2 AnchoredPosition { get => _anchoredPosition; set => Change(ref _anchoredPosition, value); }

    /// <summary>How much larger the rectangle is than the distance of its anchors.</summary>
    public Vector2 SizeDelta { get => _sizeDelta; set => Change(ref _sizeDelta, value); }

    /// <summary>The size; setting it keeps the anchors.</summary>
    public Vector2 Size { get => _size; set => SizeDelta = value - (ParentSize * (AnchorMax - AnchorMin)); }

    /// <summary>The rectangle in the node's own space.</summary>
    public Rect Rect => new(-_pivot.X * _size.X, -_pivot.Y * _size.Y, _size.X, _size.Y);

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => _anchoredPosition - (_sizeDelta * _pivot);
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => _anchoredPosition + (_sizeDelta * (Vector2.One - _pivot));
        set => SetOffsets(OffsetMin, value);
    }

    /// <summary>The corners in the world: lower left, upper left, upper right, lower right.</summary>
    public Vector3[] WorldCorners
    {
        get
        {
            var rect = Rect;
            return [Corner(rect.Left, rect.Bottom), Corner(rect.Left, rect.Top), Corner(rect.Right, rect.Top), Corner(rect.Right, rect.Bottom)];
        }
    }

    /// <summary>Told after the size has changed.</summary>
    public event Action? Resized;

    UiRect IUiPart.Rect => this;

    private UiRect? ParentRect => Node.Parent?.Rect;
    private Vector2 ParentSize => ParentRect?._size ?? Vector2.Zero;

    /// <summary>Changes the anchors and leaves the rectangle where it is.</summary>
    public UiRect Anchor(Vector2 min, Vector2 max)
    {
        var (offsetMin, offsetMax) = (OffsetMin, OffsetMax);
        var parent = ParentSize;
        return Span(min, max, offsetMin + ((_anchorMin - min) * parent), offsetMax + ((_anchorMax - max) * parent));
    }

    /// <summary>Moves the pivot and leaves the rectangle where it is.</summary>
    public UiRect MovePivot(Vector2 pivot)
    {
        var (offsetMin, offsetMax) = (OffsetMin, OffsetMax);
        _pivot = pivot;
        SetOffsets(offsetMin, offsetMax);
        return this;
    }

    /// <summary>Reaches from one point of the parent to another, each moved by a distance.</summary>
    public UiRect Span(Vector2 anchorMin, Vector2 anchorMax, Vector2 offsetMin = default, Vector2 offsetMax = default)
    {
        (_anchorMin, _anchorMax) = (anchorMin, anchorMax);
        SetOffsets(offsetMin, offsetMax);
        return this;
    }

    internal override void OnAttached()
    {
        Node.Rect = this;
        // A node that was placed before it got its rectangle stays there.
        if (_anchoredPosition == Vector2.Zero && Node.LocalPosition is not { X: 0, Y: 0 })
            OnNodeMoved();
        Arrange();
    }

    internal override void OnSwitched(bool isRunning) => MarkParent();

    /// <summary>The layout in which the node stands has one more or one less, or another order.</summary>
    internal void MarkParent() => Game.Layout.MarkParent(Node);

    /// <summary>Puts the node where the rectangle says, and then all below it.</summary>
    internal void Arrange()
    {
        if (_isPlacing)
            return;
        var parent = ParentRect;
        var layout = Game.Layout;
        layout.BeginChange();
        var parentSize = parent?._size ?? Vector2.Zero;
        var size = (parentSize * (_anchorMax - _anchorMin)) + _sizeDelta;
        _isPlacing = true;
        Node.LocalPosition = new Vector3(AnchorPoint(parent) + _anchoredPosition, Node.LocalPosition.Z);
        _isPlacing = false;
        var hasNewSize = size != _size;
        _size = size;
        foreach (var child in Node.Children)
            child.Rect?.Arrange();
        if (hasNewSize)
            layout.Resize(this);
        layout.EndChange();
    }

    internal void TellResized()
    {
        if (IsAlive && Resized is { } resized)
            Guarded.Run(Game.Log, resized);
    }

    /// <summary>Somebody moved the node itself.</summary>
    internal void OnNodeMoved()
    {
        if (_isPlacing)
            return;
        var place = Node.LocalPosition;
        _anchoredPosition = new Vector2(place.X, place.Y) - AnchorPoint(ParentRect);
    }

    /// <summary>Stands at a point of the parent, from (0, 0) at its lower left to (1, 1), moved by a distance.</summary>
    internal void Stand(Vector2 anchor, Vector2 position, Vector2? size)
    {
        var newSize = size ?? _size;
        (_anchorMin, _anchorMax, _sizeDelta, _anchoredPosition) = (anchor, anchor, newSize, position);
        Arrange();
    }

    /// <summary>The point between the anchors that belongs to the pivot, in the parent's space.</summary>
    private Vector2 AnchorPoint(UiRect? parent) =>
        parent is null ? Vector2.Zero : parent._size * (_anchorMin + ((_anchorMax - _anchorMin) * _pivot) - parent._pivot);

    private Vector3 Corner(float x, float y) => Node.ToWorld(new Vector3(x, y, 0));

    private void SetOffsets(Vector2 min, Vector2 max)
    {
        _sizeDelta = max - min;
        _anchoredPosition = min + (_sizeDelta * _pivot);
        Arrange();
    }

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        if (IsAttached)
            Arrange();
    }
}
