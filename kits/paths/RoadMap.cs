namespace Tovana.Modules.MakePath;

/// <summary>The cells of a way between start and goal, and what the child has laid there.</summary>
public sealed class RoadMap : Component
{
    /// <summary>How wide a cell is.</summary>
    public const float Cell = 150;

    private const float Y = 90, PopSeconds = 0.4f, ApartSeconds = 0.15f;

    /// <summary>How far the ends of a quarter of a circle pull at it.</summary>
    private const float Roundness = 0.5523f;

    private Way _way = null!;
    private Node _start = null!, _goal = null!;

    /// <summary>The cells in which pieces are missing, from the start on.</summary>
    public IReadOnlyList<MakePathTileObject> Tiles { get; private set; } = [];

    /// <summary>Whether no piece is missing, right or wrong.</summary>
    public bool IsLaid => Tiles.All(static tile => tile.Piece is not null);

    /// <summary>Whether the child may lay pieces: the next cell glows then.</summary>
    public bool IsOpen
    {
        get;
        set
        {
            field = value;
            MarkNext();
        }
    }

    public Vector3 Start => _start.Position;
    public Vector3 Goal => _goal.Position;

    /// <summary>Whether the last step to the goal leads down.</summary>
    public bool EndsDownwards => _way.Ends.Last == Sides.Down;

    /// <summary>The room that its cells need, with whoever stands in them.</summary>
    internal IEnumerable<Rect> Room => Places.Select(static place => Rect.Around(place.Position.AsVector2() + new Vector2(0, 15), new(Cell, Cell + 30)));

    internal static RoadMap Add(Node stage, Way way, Paving paving)
    {
        var map = new Node("map", stage) { LocalPosition = new(0, Y, 0) };
        return map.Add<RoadMap>(own =>
        {
            own._way = way;
            own._start = map.Picture(Things.RoadPiece(way.Ends.First, paving), way.Start * Cell, Cell, order: 1).Node;
            own.Tiles = [.. way.Cells.Zip(way.Pieces, (at, sides) => MakePathTileObject.Add(map, at * Cell, sides, paving))];
            own._goal = map.Picture(Things.RoadPiece(way.Ends.Last.Opposite(), paving), way.Goal * Cell, Cell, order: 1).Node;
            foreach (var (i, tile) in own.Tiles.Index())
            {
                tile.Place.Takes = _ => tile.IsNext;
                tile.Place.Wants = piece => piece is RoadPiece { sides: var sides } && sides == tile.Sides && own.Tiles.Take(i).All(static before => before.Piece is not null);
                tile.Place.Changed += own.MarkNext;
            }
            foreach (var place in own.Places)
                place.IsSwitchedOn = false;
        });
    }

    /// <summary>The cells pop up one after the other, from the start to the goal.</summary>
    public async Task Appear(CancellationToken token)
    {
        foreach (var place in Places)
        {
            SoundLoader.PlaySfxFromKey(Path_SoundKey.TilePlaced);
            place.IsSwitchedOn = true;
            place.ScaleTo(1, PopSeconds).From(new(0.2f)).Ease(Ease.OutBack);
            await Wait.Seconds(ApartSeconds, token);
        }
    }

    /// <summary>The way on which the laid pieces lead, as far as they do.</summary>
    /// <param name="shift">Where somebody stands in a cell, seen from its middle.</param>
    /// <param name="stopsBeforeGoal">Whether there is no room in the last cell, since somebody stays there.</param>
    public Walk Follow(Vector2 shift, bool stopsBeforeGoal)
    {
        var exits = _way.Follow([.. Tiles.Select(static tile => tile.Piece?.sides ?? Sides.None)]);
        var start = Start + new Vector3(shift, 0);
        var (middle, from) = (start, start);
        var points = new List<Vector3>();
        foreach (var side in exits)
        {
            var step = new Vector3(side.Step() * Cell, 0);
            Add(middle + (step / 2));
            middle += step;
        }
        var isWhole = Vector3.Distance(middle, Goal + new Vector3(shift, 0)) < Cell / 2;
        if (isWhole && !stopsBeforeGoal)
            Add(middle);
        return new(Route.Bent(points).From(start), exits.Count - 1, isWhole);

        // Bends are quarters of circles; elsewhere both pulls lie on the line.
        void Add(Vector3 to)
        {
            points.AddRange([to, Vector3.Lerp(from, middle, Roundness), Vector3.Lerp(to, middle, Roundness)]);
            from = to;
        }
    }

    private IEnumerable<Node> Places => [_start, .. Tiles.Select(static tile => tile.Node), _goal];

    private void MarkNext()
    {
        var next = IsOpen ? Tiles.FirstOrDefault(static tile => tile.Piece is null) : null;
        foreach (var tile in Tiles)
            tile.IsNext = tile == next;
    }
}
