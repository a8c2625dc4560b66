namespace Tovana.Contents.Math.Polygons;

/// <summary>A box with an open lid, in which pieces are missing. It stands on its node.</summary>
public sealed class LidBox : Component
{
    private const float ContentHeight = 104, ContentApart = 60, TurnSeconds = 0.2f, Narrowest = 330;

    /// <summary>Loose pieces from which it is filled.</summary>
    public Node[] pieces = [];

    /// <summary>The keys of what the child is asked, and of what is said when the lid is full.</summary>
    public string task = "", ending = "";

    /// <summary>Whether its turn has come.</summary>
    public bool isOpen;

    private Polygon[] _missing = [];

    /// <summary>How many sides the whole lid has.</summary>
    public int Sides { get; private set; }

    public DropPlace[] Places { get; private set; } = [];

    /// <summary>How many sides the pieces have that are still missing.</summary>
    public IEnumerable<int> MissingSides => Places.Zip(_missing).Where(static gap => gap.First.IsFree).Select(static gap => gap.Second.Sides);

    public bool IsFull => Array.TrueForAll(Places, static place => !place.IsFree);

    /// <param name="look">What it is made of.</param>
    /// <param name="plan">The lid, and how its pieces lie.</param>
    /// <param name="side">The length of a side.</param>
    /// <param name="missing">Which of its pieces the child brings; all others lie there.</param>
    internal static LidBox Add(Node stage, LidLook look, LidPlan plan, float side, int[] missing, Vector2 at, int order)
    {
        var box = new Node("box", stage) { LocalPosition = new(at, 0) }.Add<LidBox>();
        var picture = look.Lid(plan, side);
        var lid = box.Node.Picture(picture, new(0, LidLook.FrontHeight + (picture.Size.Y / 2) - 4), order: order).Node;
        foreach (var spot in plan.Spots.Where((_, i) => !missing.Contains(i)))
        {
            var piece = look.Pieces.Piece(spot.Piece, side, look.Box.Lighter(0.25f));
            lid.Picture(piece, spot.At * side, order: order + 1).Node.LocalAngles = new(0, 0, spot.Turn);
        }
        box.Sides = plan.Outline.Sides;
        box._missing = [.. missing.Select(i => plan.Spots[i].Piece)];
        box.Places = [.. missing.Select(i => Place(box, lid, plan.Spots[i], side, picture.Size))];
        var width = MathF.Max(Narrowest, plan.Outline.Outline(side).Bounds.Width);
        foreach (var (spot, name) in Arrange.Row(look.Content.Length, ContentApart).Zip(look.Content))
            box.Node.Picture(Pictures.Get(name), new(spot.X, LidLook.FrontHeight + 8), ContentHeight, order + 3);
        box.Node.Picture(look.Front(width), new(0, LidLook.FrontHeight / 2), LidLook.FrontHeight, order + 4);
        return box;
    }

    /// <summary>Whatever is dropped on the lid finds its own place there.</summary>
    private static DropPlace Place(LidBox box, Node lid, LidSpot spot, float side, Vector2 size)
    {
        var node = new Node("gap", lid) { LocalPosition = new(spot.At * side, 0) };
        node.Area(size, -spot.At * side);
        return node.Add<DropPlace>(place =>
        {
            place.TakesAlong = true;
            place.Takes = piece => box.isOpen && piece.Node.Get<PolygonPiece>()!.shape == spot.Piece;
            place.Changed += () =>
            {
                foreach (var piece in place.Pieces)
                    piece.Node.TurnLocalTo(spot.Turn, TurnSeconds);
            };
        });
    }
}
