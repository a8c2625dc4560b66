namespace Tovana.Engine;

/// <summary>Puts the children of its node in order. It does so by itself when something changed, or at once on demand.</summary>
public abstract class LayoutGroup : Component, IUiPart
{
    private readonly List<UiRect> _items = [];

    /// <summary>The free edges: left, bottom, right, top.</summary>
    public Vector4 Padding { get; set => Change(ref field, value); }

    /// <summary>Where the children stand when there is room to spare, from (0, 0) at the lower left to (1, 1).</summary>
    public Vector2 Align { get; set => Change(ref field, value); } = new(0.5f, 0.5f);

    /// <summary>Whether the node is as wide as its children need.</summary>
    public bool FitsWidth { get; set => Change(ref field, value); }

    /// <summary>Whether the node is as high as its children need.</summary>
    public bool FitsHeight { get; set => Change(ref field, value); }

    public UiRect Rect => Node.Rect!;

    internal bool IsMarked { get; set; }
    internal bool IsArranging { get; private set; }

    /// <summary>Puts the children in order in this call, and those of all groups below.</summary>
    public void Rebuild()
    {
        MarkBelow(Node);
        Game.Layout.Settle(Node);
    }

    /// <summary>Has the children put in order before they are next seen.</summary>
    public void MarkDirty() => Game.Layout.Mark(this);

    internal override void OnAttached() => Node.GetOrAdd<UiRect>();

    internal override void OnSwitched(bool isRunning)
    {
        if (isRunning)
            MarkDirty();
    }

    /// <summary>Arranges the children once, as large as they are now.</summary>
    internal void ArrangeNow()
    {
        IsArranging = true;
        Game.Layout.BeginChange();
        _items.Clear();
        foreach (var child in Node.Children)
            if (child is { IsSwitchedOn: true, IsDoomed: false, Rect: { } rect } && TakesPart(rect))
                _items.Add(rect);
        var needed = Measure(_items) + new Vector2(Padding.X + Padding.Z, Padding.Y + Padding.W);
        Rect.Size = new Vector2(FitsWidth ? needed.X : Rect.Size.X, FitsHeight ? needed.Y : Rect.Size.Y);
        var area = Rect.Rect;
        Arrange(_items, Engine.Rect.FromEdges(area.Left + Padding.X, area.Bottom + Padding.Y, area.Right - Padding.Z, area.Top - Padding.W));
        IsArranging = false;
        Game.Layout.EndChange();
    }

    /// <summary>The size that the children need without the edges.</summary>
    protected abstract Vector2 Measure(IReadOnlyList<UiRect> items);

    /// <summary>Puts the children into an area of the node's own space.</summary>
    protected abstract void Arrange(IReadOnlyList<UiRect> items, Rect area);

    protected void Change<T>(ref T field, T value)
    {
        field = value;
        if (IsAttached)
            MarkDirty();
    }

    /// <summary>Puts a child's rectangle at a place of the node's own space.</summary>
    protected static void Put(UiRect item, Vector2 lowerLeft) =>
        item.Node.LocalPosition = new Vector3(lowerLeft + (item.Size * item.Pivot), item.Node.LocalPosition.Z);

    private static bool TakesPart(UiRect item)
    {
        if (item.Node.Get<LayoutElement>() is not { } element)
            return true;
        element.TakeSize();
        return !element.IsLeftOut;
    }

    private static void MarkBelow(Node node)
    {
        if (node.Get<LayoutGroup>() is { } group)
            group.MarkDirty();
        foreach (var child in node.Children)
            if (child.IsSwitchedOn)
                MarkBelow(child);
    }
}
