namespace Tovana.Engine;

/// <summary>Puts the children of its node in order. It does so by itself when something changed, or at once on demand.</summary>
public abstract class LayoutGroup : Component
{
    private Vector4 _padding;
    private Vector2 _align = new(0.5f, 0.5f);

    /// <summary>The free edges: left, bottom, right, top.</summary>
    public Vector4 Padding { get => _padding; set => Change(ref _padding, value); }

    /// <summary>Where the children stand when there is room to spare, from (0, 0) at the lower left to (1, 1).</summary>
    public Vector2 Align { get => _align; set => Change(ref _align, value); }

    /// <summary>Whether the node takes the size that its children need, in each direction.</summary>
    public bool FitsWidth { get; set; }
    public bool FitsHeight { get; set; }

    internal bool IsArranging { get; private set; }

    /// <summary>The children that take part.</summary>
    protected IEnumerable<UiRect> Items => Node.Children
        .Where(static child => child.IsSwitchedOn && !child.IsDoomed && child.Rect is not null && child.Get<LayoutElement>() is not { IsLeftOut: true })
        .Select(static child => child.Rect!);

    /// <summary>Puts the children in order in this call, those of groups below first.</summary>
    public void Rebuild()
    {
        if (IsArranging)
            return;
        foreach (var child in Node.Children)
            child.Get<LayoutGroup>()?.Rebuild();
        IsArranging = true;
        var items = Items.ToArray();
        var needed = Measure(items) + new Vector2(_padding.X + _padding.Z, _padding.Y + _padding.W);
        var rect = Node.Rect!;
        rect.Size = new Vector2(FitsWidth ? needed.X : rect.Size.X, FitsHeight ? needed.Y : rect.Size.Y);
        var area = rect.Rect;
        Arrange(items, Rect.FromEdges(area.Left + _padding.X, area.Bottom + _padding.Y, area.Right - _padding.Z, area.Top - _padding.W));
        IsArranging = false;
    }

    internal override void OnAttached() => Node.GetOrAdd<UiRect>();

    internal override void OnSwitched(bool isRunning)
    {
        if (isRunning)
            Game.Layout.Mark(this);
    }

    /// <summary>The size that the children need without the edges.</summary>
    protected abstract Vector2 Measure(IReadOnlyList<UiRect> items);

    /// <summary>Puts the children into an area of the node's own space.</summary>
    protected abstract void Arrange(IReadOnlyList<UiRect> items, Rect area);

    protected void Change<T>(ref T field, T value)
    {
        field = value;
        if (IsRunning)
            Game.Layout.Mark(this);
    }

    /// <summary>Puts a child's rectangle at a place of the node's own space.</summary>
    protected void Put(UiRect item, Vector2 lowerLeft) =>
        item.Node.LocalPosition = new Vector3(lowerLeft + (item.Size * item.Pivot), item.Node.LocalPosition.Z);
}
