/*
 * Gives each child the same Cell size and fills rows from left to right and top down, with Align
 * placing the whole block in the area.
 */
namespace Tovana.Engine;

/// <summary>Puts children of one size into rows, from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 Cell { get; set => Change(ref field, value); } = new(100, 100);
    public Vector2 Spacing { get; set => Change(ref field, value); }
    public int Columns { get; set => Change(ref field, Math.Max(1, value)); } = 3;

    protected override Vector2 Measure(IReadOnlyList<UiRect> items)
    {
        var columns = Math.Min(Columns, items.Count);
        // Rounds up, so that a started row counts in full: 7 children in 3 columns give (7 + 2) /
        // 3 = 3 rows, and no children give 0.
        var rows = (items.Count + Columns - 1) / Columns;
        return new Vector2(columns, rows) * (Cell + Spacing) - (items.Count > 0 ? Spacing : Vector2.Zero);
    }

    protected override void Arrange(IReadOnlyList<UiRect> items, Rect area)
    {
        var size = Measure(items);
        var left = area.Left + ((area.Width - size.X) * Align.X);
        var top = area.Bottom + ((area.Height - size.Y) * Align.Y) + size.Y;
        for (var i = 0; i < items.Count; i++)
        {
            // The size comes first, because Put reads it to allow for the pivot.
            items[i].Size = Cell;
            Put(items[i], new Vector2(left + (i % Columns * (Cell.X + Spacing.X)), top - Cell.Y - (i / Columns * (Cell.Y + Spacing.Y))));
        }
    }
}
