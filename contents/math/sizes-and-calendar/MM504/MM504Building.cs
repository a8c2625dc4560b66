/*
 * Makes a house out of fixed storeys and of blocks that the child drops on its place. Add builds
 * the house with its friend and lets the place continue above the fixed storeys; AddBlock makes
 * the loose blocks, and Begin can stand one on the ground. Both kinds of storeys together give the
 * number to compare and the height of the roof. The roof doesn't move once it is there, so
 * OpenRoof belongs after the last change.
 */
namespace Tovana.Contents.Math.MM504.Scripts;

/// <summary>A house that grows by a storey with each block, up to four.</summary>
public sealed class MM504Building : Component
{
    public const float Width = 236;

    private const float Storey = 112, FriendAt = 215, FriendHeight = 250, RoofHeight = 120;
    private const int Most = 4, Order = 10;

    private static readonly Color[] s_walls = [Color.Rgb(0xFFD98A), Color.Rgb(0xF7A58E), Color.Rgb(0xA9D8F0), Color.Rgb(0xC6E3A1), Color.Rgb(0xD9C2F0)];

    /// <summary>Who is going to live there.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>
    /// Floor and door are shown with the house when it is compared, but they don't count as
    /// storeys.
    /// </summary>
    private Node[] _ground = [], _storeys = [];
    private Node? _roof;

    public DropPlace Place { get; private set; } = null!;

    public ComparedSide Side => new(() => Count, () => [.. _ground, .. _storeys, .. Place.Pieces.Select(static piece => piece.Node), .. _roof is null ? Array.Empty<Node>() : [_roof]]);

    private int Count => _storeys.Length + Place.Pieces.Count;

    /// <param name="stage">The stage.</param>
    /// <param name="friend">Who is going to live there.</param>
    /// <param name="at">The middle of its floor.</param>
    /// <param name="storeys">How many storeys it has already.</param>
    public static MM504Building Add(Node stage, SkeletonData friend, Vector2 at, int storeys)
    {
        var node = new Node($"house of {friend.Name}", stage) { LocalPosition = new(at, 0) };
        // The door is drawn one step above the loose blocks, or a block on the ground would cover
        // it.
        Node[] ground = [node.Picture(s_floor, new(0, -6), order: Order - 1).Node, node.Picture(Things.Door(Colors.Brown), new(0, 48), 96, Board.PieceOrder + 1).Node];
        node.Area(new(420, 620), new(0, 300));
        // The friend stands 215 farther out than the house, to the left of a left one. It belongs
        // to the stage, so it keeps its size when the house is scaled.
        var building = node.Add<MM504Building>();
        (building._ground, building.friend) = (ground, stage.Figure(friend, at + new Vector2(MathF.Sign(at.X) * FriendAt, 0), height: FriendHeight, order: Order));
        building._storeys = [.. Enumerable.Range(0, storeys).Select(i => node.Picture(Block(i), Spot(i), Storey, Order).Node)];
        // Room and spots leave out what is built already: with 2 fixed storeys there is room for 2
        // more, and the first block dropped goes to Spot(2).
        building.Place = node.Add<DropPlace>(place => (place.Room, place.LetsGo, place.ClosesUp, place.Spot) = (Most - storeys, true, true, i => Spot(i + storeys)));
        return building;
    }

    public static BoardPiece AddBlock(Node stage, int look, Vector2 at)
    {
        var node = new Node("storey", stage) { LocalPosition = new(at, 0) };
        node.Picture(Block(look), default, Storey, Board.PieceOrder);
        node.Area(new(Width, 130));
        return node.Add<BoardPiece>(block => block.onBoard = at);
    }

    /// <summary>A block that stands there from the beginning; the child may take it off, too.</summary>
    public void Begin(BoardPiece block)
    {
        // Only for a house without fixed storeys, since Spot(0) is the ground storey. The block
        // lies on the stage and not in the house, so the position of the house is added.
        block.start = Place;
        block.Node.LocalPosition = Node.LocalPosition + new Vector3(Spot(0), 0);
    }

    /// <summary>A roof falls onto it; without a storey it has none.</summary>
    public void OpenRoof()
    {
        if (_roof is not null || Count == 0)
            return;
        // The roof overlaps the wall by 8. For 2 storeys: 168 + 56 + 60 - 8 = 276, so its lower
        // edge is at 216 while the wall ends at 224.
        var top = Spot(Count - 1).Y + (Storey / 2) + (RoofHeight / 2) - 8;
        _roof = Node.Picture(s_roof, new(0, top), RoofHeight, Order + 9).Node;
        _roof.MoveLocalYTo(top, 0.5f).From(top + 400).Ease(Ease.OutBounce);
    }

    /// <summary>
    /// The middle of a storey, counted from 0: 56, 168, 280, 392.
    /// </summary>
    private static Vector2 Spot(int storey) => new(0, (storey + 0.5f) * Storey);

    private static Picture Block(int look) => Picture.Draw($"storey {look % s_walls.Length}", Width, Storey, p =>
    {
        var wall = s_walls[look % s_walls.Length];
        p.Fill(Craft.Box(0, 0, Width, Storey), wall);
        p.Fill(Craft.Box(0, 50, Width, 12), wall.Darker(0.16f));
        foreach (var x in new[] { -76, 76 })
        {
            p.Fill(Craft.Box(x, -4, 58, 66, 8), Color.White);
            p.Fill(Craft.Box(x, -4, 46, 54, 5), Color.Rgb(0x8FD3F7));
            p.Fill(Craft.Box(x, -4, 5, 54), Color.White);
        }
    });

    private static readonly Picture s_floor = Picture.Draw("floor of a house", 290, 30, static p => p.Solid(Craft.Box(0, 0, 284, 26, 8), Color.Rgb(0xB8B2C4), 8));

    private static readonly Picture s_roof = Picture.Draw("roof", 300, RoofHeight, static p => p.Solid(Shape.Rounded(10, new(-140, -52), new(140, -52), new(84, 52), new(-84, 52)), Color.Rgb(0xE0604C), 14));
}
