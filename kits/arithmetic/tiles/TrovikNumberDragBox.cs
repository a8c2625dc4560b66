/*
 * Lays digit tiles and one touch area on a single node, whose Text a TrovikNumberDragSlot compares
 * with its own.
 */
namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>A number that the child carries to its place in a column.</summary>
public sealed class TrovikNumberDragBox : LoosePiece
{
    public string Text { get; private set; } = "";

    internal static TrovikNumberDragBox Make(Node parent, string text, Vector2 at, int order)
    {
        var node = new Node(text, parent) { LocalPosition = new(at, 0) };
        // "12" gives a tens tile at x -57 and a ones tile at 57.
        foreach (var digit in Digits.Of(text))
            TrovikNumber.Make(node, digit.Text, digit.Value, new(digit.X, 0), order);
        // One box spans all tiles: 222 wide for two digits.
        node.Add<BoxCollider>(box => (box.Size, box.IsTrigger) = (new(NumberBox.WidthOf(text), TrovikNumber.Height), true));
        var card = node.Add<TrovikNumberDragBox>();
        card.Text = text;
        return card;
    }
}
