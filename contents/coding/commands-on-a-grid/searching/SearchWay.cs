namespace Tovana.Contents.Coding.Searching;

/// <summary>The pieces of a way from its start to its goal, and how one gets over them.</summary>
public sealed class SearchWay : Component
{
    private const float ApartSeconds = 0.3f;

    public IReadOnlyList<SearchTile> Tiles { get; private set; } = [];

    internal static SearchWay Add(Node stage, Vector2 at, Way way, Paving paving)
    {
        var map = new Node("map", stage) { LocalPosition = new(at, 0) };
        SearchTile[] tiles =
        [
            SearchTile.Add(map, way.Start, way.Ends.First, paving, takes: false),
            .. way.Cells.Zip(way.Pieces, (cell, piece) => SearchTile.Add(map, cell, piece.Direction, paving, takes: true)),
            SearchTile.Add(map, way.Goal, way.Ends.Last.Opposite(), paving, takes: false),
        ];
        foreach (var tile in tiles)
            tile.Node.IsSwitchedOn = false;
        return map.Add<SearchWay>(own => own.Tiles = tiles);
    }

    /// <summary>The pieces pop up one after the other, from the start to the goal.</summary>
    internal async Task Appear(string soundKey, CancellationToken token)
    {
        foreach (var tile in Tiles)
        {
            SoundLoader.PlaySfxFromKey(soundKey);
            tile.Appear();
            await Wait.Seconds(ApartSeconds, token);
        }
    }

    /// <summary>Leads from one edge to another: the first edge lies between the first two pieces, and the last one in the middle of the goal. Edge 0 is the middle of the start.</summary>
    /// <param name="stand">Where somebody stands on a piece, seen from its middle.</param>
    internal Track Between(int from, int to, Vector2 stand) =>
        RoadLine.Between([.. Tiles.Select(tile => tile.Node.Position + new Vector3(stand, 0))], from, to);
}
