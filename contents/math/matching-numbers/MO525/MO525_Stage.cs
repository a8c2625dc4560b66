namespace Tovana.Contents.Math.MO525.Scripts;

/// <summary>The child joins pieces that make ten. Each full frame covers a row of the board, and in the end all of them open.</summary>
public sealed class MO525_Stage : StageBase, IShowsOnCard
{
    private const float FlashSeconds = 0.5f, FadeSeconds = 0.8f, FarAway = 0.6f, FarAwaySeconds = 0.66f, LookSeconds = 3.6f;
    private const int CardOrder = 25;

    private readonly List<Node> _cards = [];

    /// <summary>The wrong sums that the child has heard.</summary>
    private readonly HashSet<string> _told = [];
    private int _rows, _full;

    public MO525_Piece[] pieces = [];

    /// <summary>The places of the full frames on the board, from above, and their size there.</summary>
    public Vector2[] answers = [];
    public float answerSize;

    /// <summary>The board, and who hides behind it.</summary>
    public Node board = null!;
    public SkeletonRenderer hidden = null!;

    /// <summary>The light out of which whoever hides appears.</summary>
    public Node filter = null!;

    /// <summary>Where the pieces lie.</summary>
    public Node[] trays = [];
    public ParticleSystem largeParticle = null!;

    /// <summary>The key of the line that says who it is.</summary>
    public string closing = "";

    Node IShowsOnCard.OnCard => board;

    /// <summary>Its numbers come with the first full row.</summary>
    bool IShowsOnCard.IsWorthShowing => _full > 0;

    /// <summary>Whoever hesitates sees each time how two pieces make ten.</summary>
    protected override Task ShowWay(CancellationToken token) => ShowNextMove(token);

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var piece in pieces)
        {
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO525_SoundKey.mo404_01_pickup);
            piece.Dropped += drop => Judge(piece, drop);
        }
        if (!IsLastStage)
            await Say(MO525_SoundKey.kr_mo525_na3_01);
        GiveTask(MO525_SoundKey.kr_mo525_na3_02);
        ShowHow();
    }

    protected override void OnCreate() => hidden.Node.IsSwitchedOn = filter.IsSwitchedOn = false;

    private void Judge(MO525_Piece piece, Drop drop)
    {
        if (drop.IsRight)
        {
            Interact!.CanInteract = false;
            Hit();
            Join(piece, drop.Place!.Node.Get<MO525_Piece>()!).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO525_SoundKey.mo523_02_back_02_01);
        if (drop.Place is not { Node: var other })
        {
            // The board looks as if it took single pieces, too.
            SoundLoader.PlayFromKey(MO525_SoundKey.OntoPiece);
            MissAndHelp();
            return;
        }
        other.PunchTurn(8);
        SoundLoader.PlayFromKey(Explain(piece.dots, other.Get<MO525_Piece>()!.dots));
        MissAndHelp();
    }

    /// <summary>The key of what two pieces make; whoever joins the same ones again hears what to look for.</summary>
    private string Explain(int first, int second)
    {
        var sum = MO525Scene.Sum(first, second);
        return !_told.ExIsSecondTime(sum) ? sum : first + second < TenFrame.Size ? MO525_SoundKey.MoreDots : MO525_SoundKey.FewerDots;
    }

    private async Task Join(MO525_Piece piece, MO525_Piece partner)
    {
        piece.Complete();
        partner.Complete();
        SoundLoader.PlaySfxFromKey(MO525_SoundKey.d0262_04_smalldown);
        Burst(piece.Node);
        Burst(partner.Node);
        var (place, more) = (partner.Node, System.Math.Max(piece.dots, partner.dots));
        var answer = new Node("full frame", Node) { LocalPosition = partner.Home, LocalAngles = place.LocalAngles, IsSwitchedOn = false };
        var parts = TenFrame.Fill(answer, more, CardOrder);
        _cards.Add(answer);
        var row = answers[_rows++];
        var isLast = _rows == answers.Length;
        var joined = Become(answer, piece.Node, partner.Node);
        // Whoever goes on meanwhile doesn't hear it to the end.
        var told = isLast ? Tell() : GoOn(Tell);
        told.Forget();
        await joined;
        await Pause(FadeSeconds);
        SoundLoader.PlaySfxFromKey(MO525_SoundKey.c0761_cloth5_2);
        largeParticle.PlayOnce(answer.Position);
        answer.MoveTo(row, 0.7f).Ease(Ease.InOutQuad);
        answer.ScaleTo(answerSize, 0.7f);
        answer.TurnLocalTo(0, 0.7f);
        await Pause(0.8f);
        _full++;
        if (!isLast)
            return;
        await told;
        await Reveal();

        async Task Tell()
        {
            await joined;
            await Explain(MO525Scene.Sum(more, TenFrame.Size - more), parts);
        }
    }

    /// <summary>Two pieces lie down on each other and go, and the full frame comes in their place.</summary>
    private async Task Become(Node answer, params Node[] pieces)
    {
        await Pause(MO525_Piece.JoinSeconds);
        foreach (var piece in pieces)
            piece.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        answer.ExFadeActive(true, FadeSeconds);
    }

    private async Task Reveal()
    {
        var praised = Say(Index == 1 ? MO525_SoundKey.kr_good_01_2 : MO525_SoundKey.kr_good_02_2);
        foreach (var tray in trays)
            tray.ExFadeTo(0, FlashSeconds);
        // The full board draws back before it opens.
        foreach (var answer in _cards)
            answer.SetParent(board);
        await board.ScaleTo(FarAway, FarAwaySeconds).Finished(Visit);
        // They go, and are seen once more.
        await ShowCards(false);
        await ShowCards(true);
        filter.ExFadeActive(true, FlashSeconds);
        await Pause(FlashSeconds);
        hidden.Node.ExFadeActive(true, FlashSeconds);
        filter.ExFadeActive(false, FlashSeconds);
        await ShowCards(false);
        await Task.WhenAll(praised, Pause(FlashSeconds));
        board.ScaleTo(1.15f, 0.6f).Ease(Ease.OutBack);
        hidden.State.Set(0, "correct", loop: true);
        var told = Say(closing);
        if (!IsLastStage)
        {
            Node.Effect(Particles.Clear, order: 100).PlayOnce();
            await RingOut(MO525_SoundKey.mn401_02_stageclear, LookSeconds);
        }
        await told;
        CompleteStage();
    }

    private Task ShowCards(bool areSeen)
    {
        foreach (var answer in _cards)
            answer.ExFadeActive(areSeen, FlashSeconds);
        return Pause(FlashSeconds);
    }
}
