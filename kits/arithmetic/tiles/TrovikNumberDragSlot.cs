namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>Where a number belongs in a column.</summary>
public sealed class TrovikNumberDragSlot : DropPlace
{
    private SpriteRenderer _hole = null!;

    public string Text { get; private set; } = "";

    internal static TrovikNumberDragSlot Make(Node parent, string text, Vector2 at, int order)
    {
        var node = new Node($"place for {text}", parent) { LocalPosition = new(at, 0) };
        var size = new Vector2(NumberBox.WidthOf(text), TrovikNumber.Height);
        // Whatever card meets the place is on it: then its middle is in here.
        node.Add<BoxCollider>(box => (box.Size, box.IsTrigger) = (size * 2, true));
        var slot = node.Add<TrovikNumberDragSlot>();
        slot.Text = text;
        slot._hole = node.Picture(Things.Slot(size.X, size.Y, 18), Vector2.Zero, size.Y, order);
        return slot;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Takes = piece => piece is TrovikNumberDragBox card && card.Text == Text;
        Received += drop => _hole.Enabled &= !drop.IsRight;
    }
}
