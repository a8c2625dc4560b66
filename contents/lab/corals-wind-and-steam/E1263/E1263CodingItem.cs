namespace Tovana.Contents.Exp.E1263;

/// <summary>A block of a song. Its home is the button out of which it was pulled.</summary>
public sealed class E1263CodingItem : LoosePiece
{
    public const float Size = 104;

    private static readonly Dictionary<E1263CodingType, (Form Form, Color Color)> s_looks = new()
    {
        [E1263CodingType.Triangle] = (Form.Triangle, Colors.Red),
        [E1263CodingType.Rectangle] = (Form.Square, Colors.Blue),
        [E1263CodingType.Circle] = (Form.Circle, Colors.Yellow),
        [E1263CodingType.Pentagon] = (Form.Pentagon, Colors.Green),
        [E1263CodingType.Hexagon] = (Form.Hexagon, Colors.Purple),
    };

    private bool _wasInSong;

    public E1263CodingType Shape { get; private set; }

    internal static E1263CodingItem Add(Node button, E1263CodingType shape, int order)
    {
        var (form, color) = s_looks[shape];
        var node = button.Picture(Things.Piece(form, color, Size), default, Size, order).Node;
        node.Area(new(Size + 16));
        var item = node.Add<E1263CodingItem>(item => item.Shape = shape);
        item.KeepHome();
        return item;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Settled += () => _wasInSong = true;
    }

    /// <summary>What another one drives out of its box is gone at once.</summary>
    protected override Tween Homeward(float seconds)
    {
        if (_wasInSong)
            Node.ExSetAlpha(0);
        return base.Homeward(seconds);
    }
}
