namespace Tovana.Contents.Math.MS416;

/// <summary>A door in a wall, with a hole in the shape of what opens it.</summary>
public sealed class HoleDoor : Component
{
    public const int BehindOrder = 2;

    private const int LeafOrder = 10, WallOrder = 14;
    private const float Width = 330, Height = 500, Pillar = 46, Lintel = 64, WallWidth = 900, HoleY = 270;
    private const float OpenSeconds = 1.5f, ShakeSeconds = 1;

    public Opening opening;

    /// <summary>A surprise behind the door: nobody sees it through the hole.</summary>
    public Node? behind;

    private Node _leaf = null!;

    /// <summary>The middle of its hole.</summary>
    public Vector3 Hole => _leaf.Position;

    /// <param name="at">The middle of its threshold.</param>
    internal static HoleDoor Add(Node parent, Vector2 at, TurnShape shape, Color wall, Color wood)
    {
        var node = new Node("door in a wall", parent) { LocalPosition = new(at, 0) };
        node.Picture(Wall(wall), new((WallWidth - (2 * Pillar)) / 2, (Height + Lintel) / 2), Height + Lintel, WallOrder);
        var door = node.Add<HoleDoor>();
        // It hangs on the middle of its hole, where the shape comes to lie.
        door._leaf = new Node("leaf", node) { LocalPosition = new(0, HoleY, 0) };
        door._leaf.Picture(Leaf(shape, wood), new(0, (Height / 2) - HoleY), Height, LeafOrder);
        return door;
    }

    /// <summary>The shape goes along with the door now.</summary>
    public void Take(Node piece)
    {
        piece.SetParent(_leaf);
        piece.Get<Renderer>()!.SortingOrder = LeafOrder + 1;
        behind?.IsSwitchedOn = true;
    }

    /// <summary>Does what it does, and tells how long that takes.</summary>
    public float Open()
    {
        switch (opening)
        {
            case Opening.Fades:
                _leaf.ExFadeActive(false, OpenSeconds);
                return OpenSeconds;
            case Opening.Slides:
                _leaf.MoveBy(new(Width + 20, 0), OpenSeconds).Ease(Ease.InOutQuad);
                return OpenSeconds;
            default:
                _leaf.ShakePlace(new(12, 0), ShakeSeconds);
                return ShakeSeconds;
        }
    }

    protected override void OnCreate() => behind?.IsSwitchedOn = false;

    private static Picture Leaf(TurnShape shape, Color wood) => Picture.Draw($"leaf {wood} {shape.Color}", Width, Height, p =>
    {
        var hole = shape.Outline.Move(0, HoleY - (Height / 2));
        var leaf = Craft.Box(0, 0, Width, Height).Cut(hole);
        p.Fill(leaf, wood);
        p.Within(leaf, p =>
        {
            for (var x = -Width / 2; x <= Width / 2; x += Width / 5)
                p.Fill(Craft.Box(x, 0, 6, Height), wood.Darker(0.18f));
            foreach (var y in new[] { -200, 212 })
                p.Fill(Craft.Box(0, y, Width, 34), Colors.Steel.Darker(0.25f));
        });
        p.Stroke(hole, wood.Darker(0.35f), 10);
    });

    /// <summary>A pillar to the left, a wall to the right behind which the door can slide, and a beam over both.</summary>
    private static Picture Wall(Color color) => Picture.Draw($"wall {color}", WallWidth + Width, Height + Lintel, p =>
    {
        var (whole, left) = (WallWidth + Width, -(WallWidth + Width) / 2);
        var opening = Shape.Box(new(left + Pillar, (-Height - Lintel) / 2, Width, Height));
        var wall = Craft.Box(0, 0, whole, Height + Lintel, 12).Cut(opening);
        p.Fill(wall, color);
        p.Within(wall, p =>
        {
            for (var row = 0; row * 60 < Height + Lintel; row++)
                for (var x = left - (row % 2 * 60); x < whole / 2; x += 120)
                    p.Fill(Shape.Box(new(x + 4, ((-Height - Lintel) / 2) + (row * 60) + 4, 112, 52), 12), (row + (int)(x / 120)) % 3 == 0 ? color.Lighter(0.22f) : color.Lighter(0.12f));
        });
        p.Stroke(opening, color.Darker(0.25f), 10);
    });
}
