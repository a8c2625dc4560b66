namespace Tovana.Contents.Math.MM644;

/// <summary>A part of one of the animals, in the box of parts. On the clock it is as large as it belongs.</summary>
public sealed class MM644_Object : BoxedPart
{
    public const float Room = 140;

    private const float Size = 128, Turned = -45;

    public ClockPart part;
    public ClockAnimal animal;

    private float _size;
    private Action<Node> _draw = null!;

    /// <summary>How much larger it is on a clock.</summary>
    public float Growth => 1 / _size;

    protected override Vector3 MostStretch => new(2, 0, 0);

    public static MM644_Object Add(Node parent, Vector2 at, ClockPart part, ClockAnimal animal, int order)
    {
        var node = new Node($"{animal} {part}", parent) { LocalPosition = new(at, 0) };
        node.Area(new(Room));
        var isHand = part is ClockPart.MinuteHand or ClockPart.HourHand;
        var picture = ClockPictures.IconOf(part, animal);
        // A long thing fits in best from corner to corner.
        var size = Size / (isHand ? (picture.Size.X + picture.Size.Y) * 0.5f : MathF.Max(picture.Size.X, picture.Size.Y));
        Show(node);
        return node.Add<MM644_Object>(piece => (piece.part, piece.animal, piece._size, piece._draw) = (part, animal, size, Show));

        void Show(Node where) => where.Picture(picture, default, picture.Size.Y * size, order).Node.LocalAngles = new(0, 0, isHand ? Turned : 0);
    }

    protected override void Draw(Node icon) => _draw(icon);
}
