using Direction = Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>
/// Somebody goes over tiles, one with each step of the child's script. Right is what leads over each tile once to the last one, and ends there,
/// however it is written. The commands are directions; a lecture with others carries them out in <see cref="PlayCommand"/>.
/// </summary>
public abstract partial class TileWalkStage : CodingTaskStage, IShowsOnCard
{
    private const float ShortestFault = 1 / 3f;
    private const int MostArrows = 100;

    private IReadOnlyList<Direction> _way = [];
    private (IReadOnlyList<Direction> Way, IReadOnlyList<PlavoTile> Tiles)[] _ways = [];
    private BoardEntrance _entrance = null!;
    private CodingDirectionArrowGuide? _guide;
    private int _done;

    /// <summary>The keys of what is heard all the while that somebody goes, and when it can't go on.</summary>
    public string moving = "", stumble = "";

    /// <summary>The key of what is heard when somebody comes onto the board, and when its goal does.</summary>
    public string appears = Coding_SoundKey.TilePlaced;

    /// <summary>How far one goes on a false way, as a share of a step; at 0 one stays where one is.</summary>
    public float falseStep = ShortestFault;

    /// <summary>Whether arrows show where the script leads, while the child builds it.</summary>
    public bool showsArrows;

    /// <summary>Whether the arrows go on behind an empty frame.</summary>
    public bool showsWayPastEmptyFrames;

    /// <summary>Another script, as long as the answer, that parts from it with the first step and leads to the same place. It has to be set before the tiles are laid.</summary>
    public IReadOnlyList<ScriptStep> otherAnswer = [];

    public PlavoTileMap tileMap = null!;

    /// <summary>In the order in which they are gone over, from the start to the goal.</summary>
    public IReadOnlyList<PlavoTile> tiles = [];

    /// <summary>Who goes, and where on a tile it stands, seen from the middle.</summary>
    public MapWalker pawn = null!;
    public Vector2 stand;

    /// <summary>What one sees each time it appears there. Null where that is only itself.</summary>
    public ParticleSystem? arrival;

    /// <summary>What waits on the last tile, or beside it.</summary>
    public Node goal = null!;

    /// <summary>How long each tile comes before the next one.</summary>
    public float secondsApart = 0.1f;

    /// <summary>Whether the goal comes onto the board behind the pawn, and not before it.</summary>
    public bool goalComesLast;

    /// <summary>Whether the task is said when all is there, and not while it comes.</summary>
    public bool asksLast;

    /// <summary>Whether somebody may also go back over tiles, as long as it comes to the goal in the end.</summary>
    public bool mayGoBack;

    /// <summary>How wide a tile is: as wide as there is room for.</summary>
    public float Cell => tileMap.CellSize.X;

    /// <summary>Null where it is a picture that was drawn from above.</summary>
    protected SkeletonRenderer? Figure => pawn.Node.Get<SkeletonRenderer>();

    /// <summary>Why the last run has failed.</summary>
    protected WalkFault Fault { get; private set; }

    /// <summary>How many steps the script lacked; below 0 it had too many.</summary>
    protected int Missing { get; private set; }

    protected TileWalkStage() => advice = Coding_SoundKey.FollowTheTiles;

    /// <summary>Where the next step has to lead; after a failure, where the false one should have led. None at the goal.</summary>
    protected Direction Next => _done < _way.Count ? _way[_done] : Direction.None;

    Node? IShowsOnCard.OnCard => pawn.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [goal];

    internal override IReadOnlyList<IReadOnlyList<ScriptStep>> Samples => otherAnswer.Count == 0 ? base.Samples : [answer, otherAnswer];

    /// <summary>Where two ways lead there, the one counts that the child's script is more like, and the other way where it is as much like both.</summary>
    protected override IEnumerable<IReadOnlyList<ScriptStep>> RightScripts => Samples.Reverse();

    protected override bool IsSolved => Fault == WalkFault.None && Next == Direction.None;

    protected virtual float StepSeconds => 1;

    /// <summary>How long nobody is there between a failed run and the next beginning.</summary>
    protected virtual float GoneSeconds => BoardEntrance.VanishSeconds;

    /// <summary>Where the arrows lead.</summary>
    private protected virtual IEnumerable<Direction> ShownWay => (showsWayPastEmptyFrames ? Commands : CommandsUpToGap).Select(static block => block.Command).OfType<Direction>();

    /// <summary>The key of the reason for a <see cref="Fault"/>. A lecture whose own list has one of these has a line of its own.</summary>
    protected virtual string WhyNot => Fault switch
    {
        WalkFault.WrongStart => Coding_SoundKey.WrongStart,
        WalkFault.TurnedTooEarly => Coding_SoundKey.TurnedTooEarly,
        WalkFault.MissedTurn => Coding_SoundKey.MissedTurn,
        WalkFault.WrongTurn => Coding_SoundKey.WrongTurn,
        WalkFault.WentBack => Coding_SoundKey.WentBack,
        WalkFault.TooFar => Missing == -1 ? Coding_SoundKey.OneStepTooMany : Coding_SoundKey.TooManySteps,
        _ => Missing == 1 ? Coding_SoundKey.OneStepMissing : Coding_SoundKey.StepsMissing,
    };

    /// <summary>The pawn has come to its goal: what one sees and hears then. After it the stage is over.</summary>
    protected abstract Task Arrive();

    /// <summary>Goes on to a tile. A lecture in which something happens on the way, or there, adds it.</summary>
    /// <param name="tile">Its number, from 1: nobody goes to the first one, unless it <see cref="mayGoBack"/>.</param>
    protected virtual Task GoTo(int tile, CancellationToken run) => Step(PlaceOn(tile), run);

    /// <summary>How it goes from one tile to the next.</summary>
    protected virtual Task Step(Vector3 to, CancellationToken run) => pawn.StepTo(to, StepSeconds, run);

    /// <summary>Everything is as before the run.</summary>
    protected virtual void ResetStage()
    {
        _done = 0;
        (_way, tiles) = _ways[0];
        pawn.Stand(Route.Straight(PlaceOn(1)).From(PlaceOn(0)));
    }

    protected override void OnCreate()
    {
        if (showsArrows)
            _guide = CodingDirectionArrowGuide.Add(Node, ArrowOrder);
        base.OnCreate();
        ResetStage();
        foreach (var watcher in _side.Watchers)
            WhenTapped(watcher.Node, () => Greet(watcher));
        Node[] stones = [.. _ways.SelectMany(static way => way.Tiles).Distinct().Select(static tile => tile.Node)];
        foreach (var stone in stones)
        {
            stone.Area(new(Cell));
            stone.Add<SteppingStone>();
        }
        _entrance = new(Node, [.. stones, .. goalComesLast ? new[] { pawn.Node, goal } : [goal, pawn.Node]], appears, secondsApart);
        _entrance.Hide();
    }

    protected override async Task Run()
    {
        if (!asksLast)
            BeginTask(task);
        await ShowBoard();
        await ShowPanel();
        if (asksLast)
            BeginTask(task);
        BeginBuilding();
    }

    protected override void RewindPlayButtonInteractable()
    {
        base.RewindPlayButtonInteractable();
        ShowArrows();
    }

    protected override void OnBlockChoice()
    {
        base.OnBlockChoice();
        ShowArrows();
    }

    protected override async Task PlayCommandsRoutine(CancellationToken run)
    {
        _guide?.Clear();
        Fault = WalkFault.None;
        var first = Commands.Select(static block => block.Command).OfType<Direction>().FirstOrDefault();
        SetOut(first);
        Missing = _way.Count - Commands.Count(static block => block.Command is Direction);
        await base.PlayCommandsRoutine(run).Heard(moving);
        if (Fault == WalkFault.None && Next != Direction.None)
            (Fault, Missing) = (WalkFault.TooShort, _way.Count - _done);
        pawn.Rest();
        if (!IsSolved)
            Hesitate();
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        var direction = (Direction)block.Command;
        // Whoever has come back to the start may go the other way.
        if (_done == 0)
            SetOut(direction);
        var isBack = mayGoBack && _done > 0 && StepOf(direction) == -StepOf(_way[_done - 1]);
        if (isBack || direction == Next)
        {
            _done += isBack ? -1 : 1;
            await Task.WhenAll(EnterCommandBlock(block, StepSeconds, run), GoTo(_done, run));
            return true;
        }
        Fault = FaultOf(direction);
        var seconds = StepSeconds * MathF.Max(falseStep, ShortestFault);
        // One mostly sees where it would lead.
        var there = pawn.Node.Position + new Vector3(StepOf(direction) * Cell * falseStep, 0);
        await Task.WhenAll(EnterCommandBlock(block, seconds, run), falseStep > 0 ? pawn.StepTo(there, seconds, run) : Task.CompletedTask);
        return false;
    }

    protected override Task Fail() => WrongNumber is { } number ? Explain(number, knowsWay: true) : Explain(WhyNot);

    protected sealed override async Task StartOver()
    {
        await _entrance.Return([pawn.Node], ResetStage, Visit, GoneSeconds);
        arrival?.PlayOnce(pawn.Node.Position);
    }

    protected sealed override async Task Succeed()
    {
        foreach (var watcher in _side.Watchers)
            watcher.State.Set(0, "clear", loop: true);
        await Arrive();
        CompleteStage();
    }

    /// <summary>Where two ways lead there, it goes the one that begins like this.</summary>
    private void SetOut(Direction first) => (_way, tiles) = _ways.FirstOrDefault(way => way.Way[0] == first, _ways[0]);

    private WalkFault FaultOf(Direction tried)
    {
        if (Next == Direction.None)
            return WalkFault.TooFar;
        if (_done == 0)
            return WalkFault.WrongStart;
        var last = _way[_done - 1];
        return StepOf(tried) == -StepOf(last) ? WalkFault.WentBack
            : Next == last ? WalkFault.TurnedTooEarly
            : tried == last ? WalkFault.MissedTurn
            : WalkFault.WrongTurn;
    }

    private static Vector2 StepOf(Direction direction) => CodingDirectionArrowGuide.MoveDirs[direction];

    private static void Greet(SkeletonRenderer watcher)
    {
        SoundLoader.PlaySfxFromKey(Coding_SoundKey.WatcherGreets);
        watcher.State.PlayOnce("greeting");
    }

    /// <summary>It looks around, and can't go on.</summary>
    private void Hesitate()
    {
        SoundLoader.PlaySfxFromKey(stumble);
        if (Figure is { } figure)
            figure.State.PlayOnce("wrong");
        else
            pawn.Node.SayNo();
    }

    /// <summary>Board, pawn and goal. The blocks come after them.</summary>
    protected async Task ShowBoard()
    {
        await _entrance.Appear(Visit);
        arrival?.PlayOnce(pawn.Node.Position);
    }

    private void ShowArrows()
    {
        _guide?.Clear();
        _guide?.Render(tiles[0].Node.Position, ShownWay.Take(MostArrows), tileMap.CellSize);
    }

    private Vector3 PlaceOn(int tile) => tiles[tile].Node.Position + new Vector3(stand, 0);
}
