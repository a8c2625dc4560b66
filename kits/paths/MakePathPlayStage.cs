namespace Tovana.Modules.MakePath;

/// <summary>
/// The child lays a road, piece by piece. With the last piece somebody sets off, and goes as far as the pieces lead: to the goal, or to where the
/// road stops. Then the wrong pieces come back, and the child tries again.
/// </summary>
public partial class MakePathPlayStage : StageBase, IShowsOnCard
{
    protected const float TraySeconds = 0.5f;

    private const float SettleSeconds = 0.3f, LookSeconds = 0.5f, NextSeconds = 0.7f, CheerSeconds = 3, TouchArea = 130;

    /// <summary>So long one sees where the road stops, however much is said about it: the child needn't hear it out.</summary>
    private const float StopSeconds = 2.3f;

    private const int FailuresBeforeAnswer = 5, Order = 30;

    /// <summary>Who goes, and what waits at the end.</summary>
    public MakePathBasePawnController pawn = null!;
    public MakePathBaseGoalObject goal = null!;

    /// <summary>A friend who praises the child when the road is done. Null where nobody does.</summary>
    public ProgrammingGuide? guide;

    /// <summary>The keys of what the child shall do, and of the praise.</summary>
    public string task = "", clear = "";

    /// <summary>The key of what is said before the first road. Whoever waits there hears only the task again.</summary>
    public string welcome = "";

    private RoadMap _map = null!;
    private RoadTray _tray = null!;
    private Roadside _side = null!;
    private ParticleSystem _joy = null!, _smoke = null!;
    private int _failures;

    Node IShowsOnCard.OnCard => pawn.Node;

    /// <summary>The stages in which roads are laid; there may be films around them.</summary>
    private IEnumerable<StageBase> Roads => (Node.Parent?.Get<StageGroupBase<StageBase>>()?.stages ?? [this]).OfType<MakePathPlayStage>();

    protected bool IsFirstRoad => Roads.First() == this;
    protected bool IsLastRoad => Roads.Last() == this;

    /// <summary>The piece that lies in a cell, counted from the start.</summary>
    public RoadPiece? BlockAt(int cell) => _map.Tiles[cell].Piece;

    /// <summary>All that has to be there comes while the task is said: the map, where the road shall lead, who goes there, and the tray.</summary>
    protected virtual async Task Appear()
    {
        await _map.Appear(Visit);
        await pawn.Appear(Laid.Way, Visit);
        await goal.Appear(Visit);
        await _tray.Enter(Visit);
    }

    protected override bool RepeatsExample => IsFirstRoad;

    /// <summary>How long one first sees that somebody has come, before the tray goes.</summary>
    protected virtual float TrayStays => 0.5f;

    /// <summary>The road is right, and whoever went along it is there. Meanwhile the tray goes.</summary>
    protected virtual async Task Arrive()
    {
        pawn.Cheer();
        foreach (var watcher in _side.Watchers)
            watcher.State.Set(0, "clear", loop: true);
        _joy.PlayOnce(_map.Goal);
        await goal.Welcome(Visit);
        await Task.WhenAll(PraiseThen(), Leave());
    }

    private async Task ClearAway()
    {
        await Pause(TrayStays);
        await _tray.Leave(Visit);
    }

    /// <summary>The friend comes up where the tray has been.</summary>
    private async Task PraiseThen()
    {
        await Pause(TrayStays + TraySeconds);
        await Praise();
    }

    /// <summary>Whoever <see cref="MakePathBasePawnController.leaves"/> goes when it has cheered, also while somebody speaks.</summary>
    private async Task Leave()
    {
        if (!pawn.leaves)
            return;
        await Pause(CheerSeconds);
        await pawn.Vanish(Visit);
    }

    /// <summary>The friend comes, praises, and goes again; after the last road it stays.</summary>
    protected virtual Task Praise() => guide?.Praise(clear, stays: IsLastRoad, Visit) ?? Say(clear);

    protected override void OnCreate()
    {
        base.OnCreate();
        (_joy, _smoke) = (Node.Effect(Particles.Clear), Node.Effect(Particles.Burst));
        WhenTapped(pawn.Node, TouchPawn);
        AskForRoad(goal.Node, goal.figure is null ? default : new(0, TouchArea / 2));
        pawn.Entered += cell => _map.Tiles[cell].LightUp();
        foreach (var tile in _map.Tiles)
            tile.Place.Received += drop => ExplainRefusal(tile, drop);
        foreach (var watcher in _side.Watchers)
            WhenTapped(watcher.Node, () => Greet(watcher));
        // Whoever comes from above stands behind the one who stays.
        if (goal.IsInTheWay && _map.EndsDownwards)
            pawn.Node.Get<Renderer>()!.SortingOrder = Order - 6;
        pawn.Hide();
        goal.Node.IsSwitchedOn = false;
        if (IsFirstRoad)
            ShowAnswer();
    }

    /// <summary>Some pull the goal to whoever goes there, as if no road were needed: they hear, too, what comes first.</summary>
    /// <param name="middle">Where the middle of the thing is, seen from where it stands.</param>
    protected void AskForRoad(Node thing, Vector2 middle = default)
    {
        thing.Area(new(TouchArea), middle);
        WhenTapped(thing, () =>
        {
            thing.Pulse();
            ShowWhatIsFirst();
        });
    }

    private void TouchPawn()
    {
        pawn.React();
        SoundLoader.PlaySfxFromKey(Path_SoundKey.TilePlaced);
        ShowWhatIsFirst();
    }

    /// <summary>One sees where a piece belongs first, and hears it as soon as nobody speaks.</summary>
    private void ShowWhatIsFirst()
    {
        if (ShowNext() && !SoundLoader.IsSaying(Path_SoundKey.NoRoadYet))
            NoReactionGuide?.ShowNow(SayNoRoadYet);
    }

    private static async Task SayNoRoadYet(CancellationToken token)
    {
        await SoundLoader.Quiet(token);
        await SoundLoader.Say(Path_SoundKey.NoRoadYet, token);
    }

    /// <summary>The cell swells in which a piece belongs next. False where none is missing.</summary>
    private bool ShowNext()
    {
        var next = _map.Tiles.FirstOrDefault(static tile => tile.IsNext);
        next?.Node.Pulse(length: NextSeconds);
        return next is not null;
    }

    /// <summary>Where the pieces lead that lie there now.</summary>
    private Walk Laid => _map.Follow(pawn.stand, goal.IsInTheWay);

    protected override async Task Run()
    {
        await Task.WhenAll(Begin(), Appear());
        while (!await TryRoad())
            await StartOver();
        Hit();
        await Task.WhenAll(ClearAway(), Arrive());
        CompleteStage();
    }

    /// <summary>The right piece on its own cell is refused, too, as long as another one comes before it, or lies there: then one hears why, and sees where to go on.</summary>
    private void ExplainRefusal(MakePathTileObject tile, Drop drop)
    {
        if (drop.IsRight)
            return;
        if (tile.Piece is null)
        {
            ShowNext();
            SoundLoader.PlayFromKeyIfNotSaying(Path_SoundKey.NotYet);
        }
        else
            SoundLoader.PlayFromKeyIfNonePlaying(Path_SoundKey.Taken);
    }

    /// <summary>The task may still be said when all is there: whoever knows what to do needn't hear it out.</summary>
    private async Task Begin()
    {
        if (IsFirstRoad)
            await Say(welcome);
        BeginTask(task);
    }

    /// <summary>The child lays the road, and somebody tries it. True when it leads to the goal.</summary>
    private async Task<bool> TryRoad()
    {
        OpenTurn(task);
        _map.IsOpen = true;
        if (IsFirstRoad || _failures >= FailuresBeforeAnswer)
            ShowNextMove(Visit).Forget();
        await Wait.While(() => !_map.IsLaid, Visit);
        CloseTurn();
        _map.IsOpen = false;
        await Pause(SettleSeconds);
        var walk = Laid;
        await pawn.Go(walk, Visit);
        walk.Closed?.LightUp();
        return walk.IsWhole;
    }

    /// <summary>Says where the road stops, while one sees it; then all begins anew, but what was right stays.</summary>
    private async Task StartOver()
    {
        Miss();
        pawn.Hesitate();
        SoundLoader.PlayFromKey(++_failures switch { 1 => Path_SoundKey.NarLv1Fail1St, 3 => Path_SoundKey.NarLv2Fail1St, _ => Path_SoundKey.RoadEnds });
        await Pause(StopSeconds);
        await Retreat();
        SoundLoader.PlaySfxFromKey(Path_SoundKey.IncorrectBlock);
        MakePathTileObject[] wrong = [.. _map.Tiles.Where(static tile => !tile.IsRight)];
        foreach (var tile in wrong)
        {
            tile.LightUp();
            tile.Piece!.Node.ShakePlace(new(10, 0), LookSeconds);
        }
        await Pause(LookSeconds);
        await Task.WhenAll(wrong.Select(static tile => tile.Piece!.GoHome()));
        if (_failures == FailuresBeforeAnswer)
            ShowAnswer();
        await pawn.Appear(Laid.Way, Visit);
    }

    /// <summary>Whoever got no farther goes, and will come back to the start.</summary>
    protected virtual Task Retreat()
    {
        SoundLoader.PlaySfxFromKey(Path_SoundKey.PawnDisappear);
        _smoke.PlayOnce(pawn.Node.Position);
        return pawn.Vanish(Visit);
    }

    private static void Greet(SkeletonRenderer watcher)
    {
        SoundLoader.PlaySfxFromKey(Path_SoundKey.WatcherGreets);
        watcher.State.PlayOnce("greeting");
    }

    private void ShowAnswer()
    {
        foreach (var tile in _map.Tiles)
            tile.ShowAnswer();
    }
}
