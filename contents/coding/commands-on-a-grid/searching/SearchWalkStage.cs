namespace Tovana.Contents.Coding.Searching;

/// <summary>
/// The child lays things onto a way, wherever it likes. When all lie there, somebody goes along the way and stops at each of them. The lecture tells
/// what happens there, and what is read off in the end.
/// </summary>
public abstract class SearchWalkStage : StageBase, IKnowsNextMoves
{
    private const float MapX = -210, MapY = 100, SecondsPerTile = 1, GrowSeconds = 0.5f, Small = 0.3f;

    /// <summary>The key of what the child shall do.</summary>
    public string task = "";

    /// <summary>Who goes along the way, and where it stands on a piece, seen from its middle.</summary>
    public MapWalker pawn = null!;
    public Vector2 stand;

    private SearchTray _tray = null!;
    private int _edge, _atTheEnds;

    /// <summary>What the hand brings where: any of the things to any free piece of the way.</summary>
    private (SearchThing Thing, SearchTile Tile)? _example;

    protected SearchWay Way { get; private set; } = null!;

    protected IReadOnlyList<SearchKind> Kinds { get; private set; } = [];

    /// <summary>Whether the tray shows how many of each kind lie on the way; else the lecture does.</summary>
    protected virtual bool CountsOnTray => false;

    /// <summary>A thing may lie anywhere on the way, except at its ends.</summary>
    protected override bool IsAllRight => true;

    /// <summary>The keys of what is heard when a piece of the way comes, when a thing glides back, and why it does so from both ends, and from beside the way.</summary>
    protected abstract (string TilePlaced, string TurnBack, string NotAtTheEnds, string BesideTheWay) Sounds { get; }

    /// <summary>The keys of what whoever touches something that lies on the way hears, and whoever looks for more of a kind that is all there.</summary>
    protected abstract (string Lies, string NoMore) Replies { get; }

    /// <summary>Puts a way into the stage, and the things that shall lie on it onto a tray.</summary>
    public void Road(string arrows, Paving paving, params IReadOnlyList<SearchKind> kinds)
    {
        Kinds = kinds;
        Way = SearchWay.Add(Node, new(MapX, MapY), new Way(arrows), paving);
        _tray = SearchTray.Add(Node, kinds, CountsOnTray ? paving : null);
    }

    /// <summary>What stands in all room that is left beside the way.</summary>
    public void Around(params IReadOnlyList<(Picture Picture, float Height)> things) => Wayside.Fill(Way, things);

    public IEnumerable<Move> NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        if (_example is not ({ Place: null }, { Thing: null }))
            _example = FindExample();
        return _example is var (thing, tile) ? [new Move.Drag(thing.Node, () => tile.Node.Position)] : [];
    }

    /// <summary>What comes between the way and the task.</summary>
    protected virtual Task Introduce() => Task.CompletedTask;

    /// <summary>A thing lies on the way now.</summary>
    protected abstract void Lay(SearchTile tile, SearchThing thing);

    /// <summary>All lie there. Ends when the search can begin, with somebody at the start.</summary>
    protected abstract Task Prepare();

    /// <summary>Somebody has come to the edge of a piece on which something lies.</summary>
    protected abstract Task Find(SearchTile tile, SearchThing thing);

    /// <summary>Nothing is left on the way.</summary>
    protected abstract Task Read();

    protected void StandAtStart() => pawn.Stand(Way.Between(0, 1, stand));

    /// <summary>Goes on over a number of pieces, to the edge behind the last one.</summary>
    protected async Task GoOn(int tiles = 1)
    {
        var (from, to) = (_edge, _edge + tiles);
        _edge = to;
        // Half of the start and half of the goal are no part of it.
        var length = tiles - (from == 0 ? 0.5f : 0) - (to == Way.Tiles.Count ? 0.5f : 0);
        await pawn.Go(Way.Between(from, to, stand), length * SecondsPerTile, Ease.Linear, Visit);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var thing in _tray.Things)
        {
            thing.OnBeginDragEvent += (_, _) => thing.Node.PopUp(GrowSeconds, Small);
            thing.Dropped += Judge;
            thing.Slipped += Judge;
        }
        foreach (var trace in _tray.Traces)
        {
            WhenTapped(trace, () => Answer(trace, Replies.NoMore));
            StaysHere(trace, () => Answer(trace, Replies.NoMore));
        }
    }

    /// <summary>Each time it is shown with something else.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        _example = null;
        return base.OnNoReactionGuideStart(token);
    }

    protected override async Task Run()
    {
        await Way.Appear(Sounds.TilePlaced, Visit);
        await Introduce();
        // Whoever sees all things needn't hear the task out.
        BeginTask(task);
        await _tray.Enter(Visit);
        OpenTurn(task);
        ShowHow();
        await Wait.Until(() => _tray.IsEmpty, Visit);
        CloseTurn();
        await _tray.Leave(Visit);
        await Prepare();
        for (var i = 1; i < Way.Tiles.Count; i++)
            if (Way.Tiles[i].Thing is { } thing)
            {
                if (i > _edge)
                    await GoOn(i - _edge);
                await Find(Way.Tiles[i], thing);
            }
        await GoOn(Way.Tiles.Count - _edge);
        await Read();
        CompleteStage();
    }

    private (SearchThing Thing, SearchTile Tile)? FindExample()
    {
        var things = _tray.Things.Where(static thing => thing.Place is null && thing.Node.IsSwitchedOn).ToArray();
        var tiles = Way.Tiles.Where(static tile => tile is { place: not null, Thing: null }).ToArray();
        return things.Length == 0 || tiles.Length == 0 ? null : (Game.Random.Pick(things), Game.Random.Pick(tiles));
    }

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(Sounds.TurnBack);
            if (drop.Place is { IsFree: true })
                KeepEndsFree();
            else if (drop.Place is null)
                SoundLoader.PlayFromKeyIfNonePlaying(Sounds.BesideTheWay);
            return;
        }
        Hit();
        var tile = drop.Place!.Node.Get<SearchTile>()!;
        Lay(tile, (SearchThing)drop.Piece);
        // What lies there answers with its piece of the way.
        drop.Piece.Node.Get<Collider>()!.Enabled = false;
        WhenTapped(tile.Node, () => Answer(tile.Node, Replies.Lies));
        StaysHere(tile.Node, () => Answer(tile.Node, Replies.Lies));
    }

    private void Answer(Node thing, string line)
    {
        SoundLoader.PlaySfxFromKey(Sounds.TilePlaced);
        thing.Pulse(1.08f, 0.4f);
        SoundLoader.PlayFromKeyIfNonePlaying(line);
    }

    /// <summary>That is no mistake, but whoever tries it again and again sees where something can lie.</summary>
    private void KeepEndsFree()
    {
        CloseTurn();
        Reply(() => Say(Sounds.NotAtTheEnds)).Forget();
        if (Modules.MindSet.MindSet.NeedsHelp(++_atTheEnds))
            ShowStepWhenFree().Forget();
    }
}
