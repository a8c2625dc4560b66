namespace Tovana.Modules.MakePath;

/// <summary>The board with all pieces, which comes from below.</summary>
public sealed class RoadTray : Component
{
    private const float Apart = 180, Height = 194, Y = -415, Below = 330, EnterSeconds = 0.5f, SwaySeconds = 0.7f;
    private const int Order = 10;

    /// <summary>What lies on the board, from the left. In the hand a piece belongs to it until it is a whole piece away.</summary>
    private List<RoadPiece> _row = [];

    private IReadOnlyList<RoadPiece> _pieces = [];

    internal static RoadTray Add(Node stage, Paving paving, IEnumerable<RoadTile> pieces)
    {
        var all = pieces.ExShuffle().ToArray();
        var tray = new Node("tray", stage) { LocalPosition = new(0, Y - Below, 0) };
        var board = Things.Board((all.Length * Apart) + 30, Height);
        tray.Picture(board, default, board.Size.Y, Order);
        foreach (var (tile, at) in all.Zip(Arrange.Row(all.Length, Apart)))
        {
            var piece = tray.Picture(tile.Draw(paving), at + new Vector2(0, 4), RoadMap.Cell, Order + 1).Node;
            piece.Name = "piece of road";
            piece.Area(new(RoadMap.Cell));
            var road = piece.Add<RoadPiece>(own =>
            {
                own.tile = tile;
                own.Sounds(Path_SoundKey.BlockPlaced, Path_SoundKey.BlockReturnToContainer);
                own.SaysWhenTaken(Path_SoundKey.Taken);
                ExplainPlace(own);
            });
            // Some touch a bend to turn it: it only sways, and one that is right raises no doubt. When somebody sets off, it is too late for another one.
            piece.Add<ClickableObject>().Listen(() => road.Place is not null && Interact.Above(piece) is { CanInteract: true }, _ =>
            {
                piece.PunchTurn(length: SwaySeconds);
                if (road.Place!.Node.Get<MakePathTileObject>() is { IsRight: false })
                    SoundLoader.PlayFromKeyIfNonePlaying(Path_SoundKey.NoTurning);
            });
        }
        return tray.Add<RoadTray>();
    }

    internal Task Enter(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(Path_SoundKey.BlockContainerEnter);
        return Node.MoveBy(new(0, Below), EnterSeconds).Ease(Ease.OutBack).Finished(token);
    }

    /// <summary>Some lay the road straight over the meadow. Whoever only puts a piece back, or takes one out again, has made no mistake.</summary>
    private static void ExplainPlace(RoadPiece piece)
    {
        var wasLaid = false;
        piece.Settled += () => wasLaid = true;
        piece.CameHome += () => wasLaid = false;
        piece.Slipped += drop =>
        {
            if (drop.Place is null && !wasLaid && piece.Node.LocalPosition.Y > Height)
                SoundLoader.PlayFromKeyIfNonePlaying(Path_SoundKey.Beside);
        };
    }

    protected override void OnStart()
    {
        _pieces = _row = [.. Node.FindAll<RoadPiece>()];
        _row.ForEach(static piece => piece.KeepHome());
    }

    /// <summary>When a piece is taken the others close the gap. One that comes back lies where it was let go, and they make room.</summary>
    protected override void OnUpdate()
    {
        var row = _pieces.Where(static piece => piece.Place is null && !(piece.IsDragging && Vector3.Distance(piece.Node.LocalPosition, piece.Home) > RoadMap.Cell)).ToList();
        if (row.Count == _row.Count && row.TrueForAll(_row.Contains))
            return;
        _row = [.. row.OrderBy(static piece => piece.Node.LocalPosition.X)];
        foreach (var (piece, at) in _row.Zip(Arrange.Row(_row.Count, Apart)))
        {
            var home = piece.Home with { X = at.X };
            if (piece.IsLoose)
                piece.GlideTo(home);
            else
                piece.KeepHome(home);
        }
    }

    /// <summary>Goes with all that wasn't needed; the road stays.</summary>
    internal Task Leave(CancellationToken token) => Node.MoveBy(new(0, -Below), EnterSeconds).Ease(Ease.InQuad).Finished(token);
}
