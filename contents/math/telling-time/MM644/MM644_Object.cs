namespace Tovana.Contents.Math.MM644;

/// <summary>A part of one of the animals, in the box of parts. On the clock it is as large as it belongs.</summary>
public sealed class MM644_Object : StretchingPiece
{
    public const float Room = 140;

    private const float Size = 128, Turned = -45, IconSeconds = 0.3f, Smallest = 0.2f, Pale = 0.5f;

    public ClockPart part;
    public ClockAnimal animal;

    private float _size;

    /// <summary>What stays in the box while the child has it.</summary>
    private Node _icon = null!;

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
        var icon = Show(new Node($"icon of {animal} {part}", parent) { LocalPosition = new(at, 0) });
        icon.ExSetAlpha(Pale);
        icon.IsSwitchedOn = false;
        Show(node);
        return node.Add<MM644_Object>(piece => (piece.part, piece.animal, piece._size, piece._icon) = (part, animal, size, icon));

        Node Show(Node where)
        {
            where.Picture(picture, default, picture.Size.Y * size, order).Node.LocalAngles = new(0, 0, isHand ? Turned : 0);
            return where;
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        CameHome += () => _icon.IsSwitchedOn = false;
        Settled += () => _icon.ScaleTo(0, IconSeconds).OnComplete(() => _icon.IsSwitchedOn = false);
    }

    protected override void ComeOut()
    {
        _icon.IsSwitchedOn = true;
        _icon.ScaleTo(1, IconSeconds).From(new Vector3(Smallest)).Ease(Ease.OutBack);
    }
}
