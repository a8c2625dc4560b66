namespace Tovana.Contents.Math.MS402;

/// <summary>A garden wall with four tiles in each of its three rows.</summary>
internal static class TileWall
{
    public const int Count = Columns * Rows;

    /// <summary>From the middle of a tile to that of the next one.</summary>
    public const float Step = 202;

    private const int Columns = 4, Rows = 3, Outside = -1;
    private const float TileSize = 188, Edge = 30, Cap = 44, PictureHeight = 144;
    private const float Width = (Columns * Step) + (2 * Edge), Height = (Rows * Step) + Edge + Cap;

    /// <summary>The wall stands on the ground, beside whoever looks for something in it.</summary>
    private static readonly Vector2 s_middle = new(255, -20);

    private static readonly Color s_stone = Color.Rgb(0xC98F6B), s_niche = Color.Rgb(0x6E4A3A);
    private static readonly Color[] s_glazes = [Color.Rgb(0x7CC6D6), Color.Rgb(0x9AD5E0)];

    private static readonly Picture s_wall = Picture.Draw("tile wall", Width + 40, Height, static p =>
    {
        p.Fill(Craft.Box(0, -Cap / 2, Width, Height - Cap, 10), s_stone);
        p.Fill(Craft.Box(0, (Height - Cap) / 2, Width + 40, Cap, 14), s_stone.Darker(0.2f));
        for (var i = 0; i < Count; i++)
            p.Fill(Shape.Box(Rect.Around(InWall(i), new(TileSize)), 16), s_niche);
    });

    /// <summary>The wall without its tiles.</summary>
    public static void AddTo(Node stage) => stage.Picture(s_wall, s_middle, Height, order: 5);

    /// <summary>A tile, and those to which one comes from it step by step: elsewhere in every play, but never over taken ones.</summary>
    public static int[] FindWay(IReadOnlyCollection<int> taken, params EDirection[] steps) => Game.Current.Random.Pick(
        [.. Enumerable.Range(0, Count).Select(start => Follow(start, steps).ToArray()).Where(way => !way.Contains(Outside) && !way.Intersect(taken).Any())]);

    /// <param name="sign">The picture on the tile.</param>
    /// <param name="hidden">What is behind it.</param>
    public static Tile AddTile(Node stage, int index, string? sign, Picture? hidden)
    {
        var node = new Node($"tile {index}", stage) { LocalPosition = new(s_middle + InWall(index), 0) };
        node.Area(new(TileSize));
        return node.Add<Tile>(tile =>
        {
            tile.hasPicture = sign is not null;
            tile.behind = hidden is null ? null : node.Picture(hidden, default, PictureHeight, order: 8).Node;
            tile.door = new("door", node) { LocalPosition = new(-TileSize / 2, 0, 0) };
            tile.door.Picture(Front(index), new(TileSize / 2, 0), TileSize, order: 10);
            if (sign is not null)
                tile.door.Picture(Pictures.Get(sign), new(TileSize / 2, 0), PictureHeight, order: 11);
            BrightEdge.Add(node, look: tile.door.Find<SpriteRenderer>());
        });
    }

    private static IEnumerable<int> Follow(int start, EDirection[] steps)
    {
        var (column, row) = (start % Columns, start / Columns);
        yield return start;
        foreach (var step in steps)
        {
            (column, row) = step switch
            {
                EDirection.Up => (column, row - 1),
                EDirection.Down => (column, row + 1),
                EDirection.Left => (column - 1, row),
                _ => (column + 1, row),
            };
            yield return column is >= 0 and < Columns && row is >= 0 and < Rows ? (row * Columns) + column : Outside;
        }
    }

    /// <summary>Where a tile is, counted from the upper left one.</summary>
    private static Vector2 InWall(int tile) =>
        new(((tile % Columns) - ((Columns - 1) / 2f)) * Step, (((Rows - 1) / 2f) - (tile / Columns)) * Step + ((Edge - Cap) / 2));

    private static Picture Front(int tile)
    {
        var glaze = s_glazes[((tile % Columns) + (tile / Columns)) % 2];
        return Picture.Draw($"glazed tile {glaze}", TileSize, TileSize, p =>
        {
            p.Fill(Craft.Box(0, 0, TileSize, TileSize, 16), glaze.Darker(0.15f));
            p.Fill(Craft.Box(0, 4, TileSize - 12, TileSize - 16, 12), glaze.Lighter(0.35f));
        });
    }
}
