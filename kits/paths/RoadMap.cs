namespace Tovana.Modules.MakePath;

/// <summary>The cells of a way between start and goal, and what the child has laid there.</summary>
public sealed class RoadMap : Component
{
    /// <summary>How wide a cell is, where nobody has asked for larger ones.</summary>
    public const float Cell = 150;

    private const float Y = 90, PopSeconds = 0.4f, ApartSeconds = 0.15f;

    /// <summary>A little more than a cell, so that one piece goes on in the next.</summary>
    private const float Joined = (Things.RoadSize + 2f) / Things.RoadSize;

    /// <summary>How far the ends of a quarter of a circle pull at it.</summary>
    private const float Roundness = 0.5523f;

    private Way _way = null!;
    private Node _start = null!, _goal = null!;
    private IReadOnlyList<Rect> _room = [];
    private float _cell = Cell;

    /// <summary>The cells in which pieces are missing, from the start on.</summary>
    public IReadOnlyList<MakePathTileObject> Tiles { get; private set; } = [];

    /// <summary>All pieces that can be laid.</summary>
    internal IReadOnlyList<RoadPiece> Pieces { get; set; } = [];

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

    /// <summary>How much larger it is than usual.</summary>
    internal float Size => _cell / Cell;

    public Vector3 Start => _start.Position;
    public Vector3 Goal => _goal.Position;

    /// <summary>Whether the last step to the goal leads down.</summary>
    public bool EndsDownwards => _way.Ends.Last == Sides.Down;

    /// <summary>The room that its cells need, with whoever stands in them.</summary>
    internal IEnumerable<Rect> Room => Places.Select(place => Rect.Around(place.Position.AsVector2() + new Vector2(0, 15), new(_cell, _cell + 30))).Concat(_room);

    /// <param name="old">The road that is there already: it comes from the left edge of the screen, and goes on to the right one. Null where there is none.</param>
    /// <param name="size">How much larger it is than usual.</param>
    internal static RoadMap Add(Node stage, Way way, Paving paving, Paving? old, float size)
    {
        var cell = Cell * size;
        var map = new Node("map", stage) { LocalPosition = new(0, Y, 0) };
        return map.Add<RoadMap>(own =>
        {
            (own._way, own._cell) = (way, cell);
            own._start = End(way.Start, way.Ends.First);
            own.Tiles = [.. way.Cells.Zip(way.Pieces, (at, wanted) => MakePathTileObject.Add(map, at * cell, wanted, paving, size))];
            own._goal = End(way.Goal, way.Ends.Last.Opposite());
            foreach (var (i, tile) in own.Tiles.Index())
            {
                tile.Place.Takes = _ => tile.IsNext;
                tile.Place.Wants = piece => tile.IsWanted(piece) && own.Tiles.Take(i).All(static before => before.Piece is not null);
                tile.Place.Changed += own.MarkNext;
            }
            foreach (var place in own.Places)
                place.IsSwitchedOn = false;
            if (old is not null)
                own._room = [.. AddOldRoad(map, way, old, cell)];
        });

        Node End(Vector2 at, Sides side) => (old is null
            ? map.Picture(Things.RoadPiece(side, paving), at * cell, cell, order: 1)
            : map.Picture(Things.Road(side | side.Opposite(), old), at * cell, cell * Joined, order: 1)).Node;
    }

    /// <summary>Leads from both ends out of the picture, and tells what room it needs.</summary>
    private static IEnumerable<Rect> AddOldRoad(Node map, Way way, Paving paving, float cell)
    {
        foreach (var (end, side) in new[] { (way.Start, -1), (way.Goal, 1) })
            for (var at = (end + new Vector2(side, 0)) * cell; MathF.Abs(at.X) < (Backdrop.Width + cell) / 2; at.X += side * cell)
            {
                map.Picture(Things.Road(Sides.Left | Sides.Right, paving), at, cell * Joined);
                yield return Rect.Around(at + new Vector2(0, Y), new(cell));
            }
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
        var exits = _way.Follow([.. Tiles.Select(static tile => tile.Piece?.tile ?? default)]);
        var start = Start + new Vector3(shift, 0);
        var (middle, from) = (start, start);
        var points = new List<Vector3>();
        foreach (var side in exits)
        {
            var step = new Vector3(side.Step() * _cell, 0);
            Add(middle + (step / 2));
            middle += step;
        }
        var isWhole = LeadsTo(Goal);
        if (isWhole && !stopsBeforeGoal)
            Add(middle);
        return new(Route.Bent(points).From(start), exits, isWhole, Tiles.FirstOrDefault(tile => LeadsTo(tile.Node.Position)));

        bool LeadsTo(Vector3 place) => Vector3.Distance(middle, place + new Vector3(shift, 0)) < _cell / 2;

        // Bends are quarters of circles; elsewhere both pulls lie on the line.
        void Add(Vector3 to)
        {
            points.AddRange([to, Vector3.Lerp(from, middle, Roundness), Vector3.Lerp(to, middle, Roundness)]);
            from = to;
        }
    }

    private IEnumerable<Node> Places => [_start, .. Tiles.Select(static tile => tile.Node), _goal];

    /// <summary>A piece that was taken off the map may have been let go beside it.</summary>
    protected override void OnUpdate() => MarkNext();

    /// <summary>As long as a piece is in the hand, the same cell waits for it: a piece can also be carried there from where it lies.</summary>
    private void MarkNext()
    {
        if (IsOpen && Pieces.Any(static piece => piece.IsDragging))
            return;
        var next = IsOpen ? Tiles.FirstOrDefault(static tile => tile.Piece is null) : null;
        foreach (var tile in Tiles)
            tile.IsNext = tile == next;
    }
}
