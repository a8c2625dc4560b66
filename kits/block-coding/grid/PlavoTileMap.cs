namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>Rows of tiles. Row 0 is the lowest one, column 0 that at the left.</summary>
public sealed class PlavoTileMap : Component
{
    /// <summary>Behind it come the letters for pieces of road, by their sides.</summary>
    private const char NoRoad = '@';

    /// <summary>Each row from the left; null where there is nothing.</summary>
    public IReadOnlyList<IReadOnlyList<PlavoTile?>> rowTiles = [];

    public Vector2 CellSize { get; private set; }

    public (int Columns, int Rows) MapSize => (rowTiles.Count == 0 ? 0 : rowTiles.Max(static row => row.Count), rowTiles.Count);

    /// <summary>
    /// Lays a map around a place, from rows of signs, the highest one first. A sign without a picture is a hole, a capital letter or a digit a
    /// way, all else is only looked at.
    /// </summary>
    public static PlavoTileMap Add(Node parent, Vector2 at, Vector2 cellSize, IReadOnlyList<string> rows, Func<char, Picture?> look, int order = 0)
    {
        var node = new Node("map", parent) { LocalPosition = new(at, 0) };
        var columns = rows.Max(static row => row.Length);
        PlavoTile? Tile(char sign, int x, int y)
        {
            if (look(sign) is not { } picture)
                return null;
            var place = new Vector2(x - ((columns - 1) / 2f), y - ((rows.Count - 1) / 2f)) * cellSize;
            var tile = node.Picture(picture, place, cellSize.Y, order).Node.Add<PlavoTile>();
            tile.State = char.IsAsciiLetterUpper(sign) || char.IsDigit(sign) ? PlavoTile.Way : 0;
            return tile;
        }
        return node.Add<PlavoTileMap>(map => (map.CellSize, map.rowTiles) =
            (cellSize, [.. rows.Reverse().Select((row, y) => row.Select((sign, x) => Tile(sign, x, y)).ToArray())]));
    }

    /// <summary>Lays a road around a place.</summary>
    public static PlavoTileMap Add(Node parent, Vector2 at, float cell, RoutineWay way, Paving paving, int order = 0) =>
        Add(parent, at, cell, way, sides => Things.RoadPiece(sides, paving), order);

    /// <summary>Lays a way around a place.</summary>
    /// <param name="look">A piece that goes on to these sides.</param>
    public static PlavoTileMap Add(Node parent, Vector2 at, float cell, RoutineWay way, Func<Sides, Picture> look, int order = 0) => Add(
        parent, at, new(cell), [.. way.Rows.Select(static row => string.Concat(row.Select(static sides => (char)(NoRoad + (int)sides))))],
        sign => sign == NoRoad ? null : look((Sides)(sign - NoRoad)), order);

    /// <summary>The tile in a cell; null outside the map, and where there is none.</summary>
    public PlavoTile? GetTile((int X, int Y) cell) =>
        cell.Y >= 0 && cell.Y < rowTiles.Count && cell.X >= 0 && cell.X < rowTiles[cell.Y].Count ? rowTiles[cell.Y][cell.X] : null;

    public bool IsWay((int X, int Y) cell) => GetTile(cell) is { State: PlavoTile.Way };

    public IEnumerable<PlavoTile> GetAllTile() => rowTiles.SelectMany(static row => row).OfType<PlavoTile>();
}
