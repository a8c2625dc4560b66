namespace Tovana.Engine;

/// <summary>Puts children side by side, or one below the other.</summary>
public sealed class LineLayout : LayoutGroup
{
    private float _spacing;
    private bool _isVertical;
    private bool _stretches;

    public float Spacing { get => _spacing; set => Change(ref _spacing, value); }

    /// <summary>From the top down instead of from left to right.</summary>
    public bool IsVertical { get => _isVertical; set => Change(ref _isVertical, value); }

    /// <summary>Whether children with a share of the free room grow into it, and all fill the other direction.</summary>
    public bool Stretches { get => _stretches; set => Change(ref _stretches, value); }

    protected override Vector2 Measure(IReadOnlyList<UiRect> items)
    {
        var size = Vector2.Zero;
        foreach (var item in items)
            size = IsVertical
                ? new Vector2(MathF.Max(size.X, item.Size.X), size.Y + item.Size.Y)
                : new Vector2(size.X + item.Size.X, MathF.Max(size.Y, item.Size.Y));
        var gaps = Spacing * Math.Max(0, items.Count - 1);
        return size + (IsVertical ? new Vector2(0, gaps) : new Vector2(gaps, 0));
    }

    protected override void Arrange(IReadOnlyList<UiRect> items, Rect area)
    {
        if (Stretches)
            Stretch(items, area);
        var size = Measure(items);
        var start = new Vector2(area.Left, area.Bottom) + ((area.Size - size) * Align);
        var along = IsVertical ? start.Y + size.Y : start.X;
        foreach (var item in items)
        {
            if (IsVertical)
            {
                along -= item.Size.Y;
                Put(item, new Vector2(area.Left + ((area.Width - item.Size.X) * Align.X), along));
                along -= Spacing;
            }
            else
            {
                Put(item, new Vector2(along, area.Bottom + ((area.Height - item.Size.Y) * Align.Y)));
                along += item.Size.X + Spacing;
            }
        }
    }

    private void Stretch(IReadOnlyList<UiRect> items, Rect area)
    {
        var size = Measure(items);
        var free = IsVertical ? area.Height - size.Y : area.Width - size.X;
        var shares = items.Sum(ShareOf);
        foreach (var item in items)
        {
            var more = shares > 0 && free > 0 ? free * ShareOf(item) / shares : 0;
            item.Size = IsVertical ? new Vector2(area.Width, item.Size.Y + more) : new Vector2(item.Size.X + more, area.Height);
        }
    }

    private static float ShareOf(UiRect item) => item.Node.Get<LayoutElement>()?.Share ?? 0;
}
