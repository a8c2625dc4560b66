namespace Tovana.Contents.Exp.E1263;

/// <summary>A block of a song. Its home is the button out of which it was pulled.</summary>
public sealed class E1263CodingItem : LoosePiece
{
    public const float Size = 104;

    private static readonly (Form Form, Color Color)[] s_looks = [(Form.Triangle, Colors.Red), (Form.Square, Colors.Blue), (Form.Circle, Colors.Yellow), (Form.Pentagon, Colors.Green), (Form.Hexagon, Colors.Purple)];

    public E1263CodingType Shape { get; private set; }

    internal static E1263CodingItem Add(Node button, E1263CodingType shape, int order)
    {
        var (form, color) = s_looks[(int)shape - 1];
        var node = button.Picture(Things.Piece(form, color, Size), default, Size, order).Node;
        node.Area(new(Size + 16));
        var item = node.Add<E1263CodingItem>(item => item.Shape = shape);
        item.KeepHome();
        return item;
    }
}
