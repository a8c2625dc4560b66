namespace Tovana.Contents.Math.Cards;

/// <summary>A number on a tile for the tens and one for the ones. Two of them laid on each other join: the ones cover the zero of the tens.</summary>
public sealed class PlaceCard : Component
{
    private const float TileWidth = 108;

    private SpriteRenderer _tens = null!, _ones = null!;

    public int Number { get; private set; }

    /// <param name="at">The middle of both tiles; the ones stand right of it, also when they are alone.</param>
    public static PlaceCard Add(Node parent, int number, Vector2 at, int order)
    {
        var node = new Node("card", parent) { LocalPosition = new(at, 0) };
        return node.Add<PlaceCard>(card =>
        {
            card._tens = Tile(node, -TileWidth / 2, order);
            card._ones = Tile(node, TileWidth / 2, order);
            card.Show(number, isSolved: false);
        });
    }

    /// <summary>Pale until it is solved.</summary>
    public void Show(int number, bool isSolved)
    {
        Number = number;
        var look = isSolved ? TileLook.Marked : TileLook.Plain;
        _tens.Node.IsSwitchedOn = number > 9;
        _tens.Sprite = new Sprite(Things.NumberTile($"{number / 10}", Colors.Orange, look));
        _ones.Sprite = new Sprite(Things.NumberTile($"{number % 10}", Colors.Blue, look));
    }

    private static SpriteRenderer Tile(Node card, float x, int order)
    {
        var tile = Things.NumberTile("0", Colors.Blue);
        return card.Picture(tile, new(x, 0), order: order);
    }
}
