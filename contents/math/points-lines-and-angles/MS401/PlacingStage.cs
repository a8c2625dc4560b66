namespace Tovana.Contents.Math.MS401;

/// <summary>The child puts things anywhere on the ground. After some of them it may say that it is done; with the last one the stage ends by itself.</summary>
public abstract class PlacingStage : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const int Enough = 4, Seen = 3;
    private const float FadeSeconds = 1, OfferAfter = 1, EndAfter = 2, ViewSeconds = 3.2f, AsideSeconds = 0.2f, Edge = 50;

    public RainEntry main = null!;
    public DropPlace ground = null!;

    /// <summary>Holds the pieces until they are taken.</summary>
    public Node board = null!;

    public List<LoosePiece> pieces = [];

    /// <summary>The keys of the task, and of what is said at the end.</summary>
    public string task = "", ending = "";

    /// <summary>Whether a piece counts only when it has become what it becomes.</summary>
    public bool countsLanded;

    private readonly List<Node> _placed = [];
    private Task _offer = Task.CompletedTask;
    private int _hints;
    private bool _isOffered, _isTold, _isOver;

    private bool MayEnd => _isOffered && !_isOver;

    Node IShowsOnCard.OnCard => _placed[0];

    IEnumerable<Node> IShowsOnCard.WithIt => _placed;

    /// <summary>An empty meadow tells nothing.</summary>
    bool IShowsOnCard.IsWorthShowing => _placed.Count >= Seen;

    /// <summary>The ground takes whatever is brought there; the hand shows it with the piece in the middle, also to whoever may end.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => MiddlePiece.Of(pieces) is { } middle
        ? ((IKnowsNextMoves)ground).NextMoves().OfType<Move.Drag>().Select(bring => bring with { Thing = middle })
        : [];

    /// <summary>While somebody still speaks of the tick, there is time for another piece.</summary>
    IEnumerable<Move> IKnowsNextMoves.OwnMoves() => MayEnd && Interact is { CanInteractAndNotInteracting: true } && !SoundManager.Instance.IsPlayingNar ? [new Move.Confirm()] : [];

    public override void ActivateStage()
    {
        base.ActivateStage();
        RainView.ShowAll();
        main.ShowWayOut();
    }

    /// <summary>Whatever comes back to the board is a mistake: nothing else can be one.</summary>
    protected override bool CountsSlips => true;

    protected override float SecondsAfterMistake => 0;

    protected override Task Run()
    {
        GiveTask(task);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        // Who lets go of it over the board, but beside its own place there, gives it back, too.
        ground.Takes = piece => board.ExGetSeenArea() is not { } seen || !seen.Contains(piece.Node.Position.AsVector2());
        ground.Wants = static _ => true;
        foreach (var piece in pieces)
        {
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MS401_SoundKey.c0161_09_footstep);
            piece.Dropped += drop => (drop.IsRight ? Put(piece) : MissAndReply("")).Forget();
        }
    }

    /// <summary>What becomes of a piece where it lies now.</summary>
    protected abstract Task Become(LoosePiece piece);

    /// <summary>The key of what is said of it meanwhile, or nothing.</summary>
    protected virtual string NameOf(LoosePiece piece) => "";

    /// <summary>Each time the hand brings a piece. Whoever may end is told so at every second time.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) =>
        Task.WhenAll(MayEnd && _hints++ % 2 == 1 ? Remind(MS401_SoundKey.Tick, token) : RepeatTask(token), ShowNextMove(token));

    private async Task Put(LoosePiece piece)
    {
        Hit();
        _placed.Add(piece.Node);
        KeepInSight(piece.Node);
        // Each lies above all that were there before it.
        foreach (var look in piece.Node.FindAll<Renderer>())
            look.SortingOrder += _placed.Count - 1;
        var count = _placed.Count;
        if (count == pieces.Count)
        {
            CloseTurn();
            // Nothing is left to add, and no button to touch.
            SoundManager.Instance.StopNar();
            TakeBack();
        }
        var named = Say(NameOf(piece));
        var became = Become(piece);
        var counted = countsLanded ? became : Task.CompletedTask;
        if (count == Enough)
            _offer = Offer(counted);
        if (count == pieces.Count)
        {
            await Task.WhenAll(named, became, PauseAfter(counted, EndAfter));
            await End();
            return;
        }
        await became;
        if (_isOver)
            return;
        StaysHere(piece.Node);
        // Others may have been put there meanwhile.
        if (_placed.Count < pieces.Count)
            OpenTurn(task);
        // The next one has cut it off.
        if (_placed.Count > count)
            return;
        await Task.WhenAll(named, _offer);
        if (MayEnd && !_isTold && _placed.Count == count)
        {
            _isTold = true;
            SoundLoader.PlayFromKeyIfNonePlaying(MS401_SoundKey.Tick);
        }
    }

    /// <summary>At the edge one would see only a part of it: it comes in a little.</summary>
    private static void KeepInSight(Node piece)
    {
        var camera = Game.Current.Screen.MainCamera!;
        var (low, corner, place) = (camera.ViewportToWorld(Vector2.Zero), camera.ViewportToWorld(Vector2.One), piece.Position);
        var seen = new Vector3(float.Clamp(place.X, low.X + Edge, corner.X - Edge), float.Clamp(place.Y, low.Y + Edge, corner.Y - Edge), place.Z);
        if (seen != place)
            piece.MoveTo(seen, AsideSeconds);
    }

    /// <summary>Soon the child may say that it is done.</summary>
    private async Task Offer(Task counted)
    {
        await counted;
        main.HideWayOut();
        await Pause(OfferAfter);
        if (_isOver || _placed.Count == pieces.Count)
            return;
        _isOffered = true;
        main.OfferEnd(() => End().Forget());
    }

    private async Task PauseAfter(Task before, float seconds)
    {
        await before;
        await Pause(seconds);
    }

    private void TakeBack()
    {
        if (_isOffered)
            main.HideTick();
        main.HideWayOut();
        _isOffered = false;
    }

    private async Task End()
    {
        if (_isOver)
            return;
        _isOver = true;
        CloseTurn();
        TakeBack();
        SoundLoader.PlaySfxFromKey(MS401_SoundKey.mn609_06_successup01);
        board.ExFadeActive(false, FadeSeconds);
        foreach (var piece in pieces.Where(static piece => piece.Place is null))
            piece.Node.ExFadeActive(false, FadeSeconds);
        RainView.ComeNearer(after: FadeSeconds);
        await Task.WhenAll(Say(ending), Pause(ViewSeconds));
        CompleteStage();
    }
}
