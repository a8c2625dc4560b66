/*
 * Lines children up along one axis and hands spare length to those with a Share. Measure adds up
 * the lengths that are fixed or asked for; Arrange takes that sum from the area, sizes the
 * children and then places them one after another. Along and Across swap the axes, so both
 * directions use the same sums.
 */
namespace Tovana.Engine;

/// <summary>Puts children side by side, or one below the other.</summary>
public sealed class LineLayout : LayoutGroup
{
    public float Spacing { get; set => Change(ref field, value); }

    /// <summary>From the top down instead of from left to right.</summary>
    public bool IsVertical { get; set => Change(ref field, value); }

    /// <summary>Whether all children are as wide as the column, or as high as the row.</summary>
    public bool FillsAcross { get; set => Change(ref field, value); }

    protected override Vector2 Measure(IReadOnlyList<UiRect> items)
    {
        var (length, across) = (Spacing * Math.Max(0, items.Count - 1), 0f);
        foreach (var item in items)
        {
            // Who lives on what is left over asks for nothing itself.
            if (ShareOf(item) == 0 || LengthAskedBy(item) is not null)
                length += Along(item.Size);
            across = MathF.Max(across, Across(item.Size));
        }
        return IsVertical ? new Vector2(across, length) : new Vector2(length, across);
    }

    protected override void Arrange(IReadOnlyList<UiRect> items, Rect area)
    {
        // This has to come before the loop that overwrites the sizes Measure reads.
        var free = Along(area.Size) - Along(Measure(items));
        var shares = 0f;
        foreach (var item in items)
            shares += ShareOf(item);
        foreach (var item in items)
        {
            var share = ShareOf(item);
            // In 300 units with a Spacing of 10, one fixed child of 100 and two with shares 1 and
            // 3 that ask for nothing leave 300 - 120 = 180 free, which gives 45 and 135. When free
            // is negative, sharing children get only what they ask for.
            var length = share == 0 ? Along(item.Size) : (LengthAskedBy(item) ?? 0) + MathF.Max(0, free * share / shares);
            var across = FillsAcross ? Across(area.Size) : Across(item.Size);
            item.Size = IsVertical ? new Vector2(across, length) : new Vector2(length, across);
        }
        // The sharing children have used up the room, so none is left to align. A negative rest
        // stays, and Align then decides at which end the line overflows.
        if (shares > 0 && free > 0)
            free = 0;
        var at = IsVertical ? area.Top - (free * (1 - Align.Y)) : area.Left + (free * Align.X);
        foreach (var item in items)
        {
            if (IsVertical)
            {
                // Put takes the lower left corner, so the height comes off before placing.
                at -= item.Size.Y;
                Put(item, new Vector2(area.Left + ((area.Width - item.Size.X) * Align.X), at));
                at -= Spacing;
            }
            else
            {
                Put(item, new Vector2(at, area.Bottom + ((area.Height - item.Size.Y) * Align.Y)));
                at += item.Size.X + Spacing;
            }
        }
    }

    private static float ShareOf(UiRect item) => item.Node.Get<LayoutElement>()?.Share ?? 0;

    private float? LengthAskedBy(UiRect item) => item.Node.Get<LayoutElement>() is not { } element ? null
        : IsVertical ? element.Height
        : element.Width;

    private float Along(Vector2 size) => IsVertical ? size.Y : size.X;

    private float Across(Vector2 size) => IsVertical ? size.X : size.Y;
}
