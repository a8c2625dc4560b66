namespace Tovana.Contents.Math.MO525.Scripts;

/// <summary>The child joins pieces that make ten. Each full frame covers a row of the board, and in the end all of them open.</summary>
public sealed class MO525_Stage : StageBase, IShowsOnCard
{
    private const float FlashSeconds = 0.5f, FadeSeconds = 0.8f, FarAway = 0.6f, FarAwaySeconds = 0.66f;
    private const int CardOrder = 25;

    private readonly List<Node> _cards = [];
    private int _rows, _full;

    public MO525_Piece[] pieces = [];

    /// <summary>What two pieces become.</summary>
    public Picture card = null!;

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

    protected override async Task Run()
    {
        foreach (var piece in pieces)
        {
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO525_SoundKey.mo404_01_pickup);
            piece.Slipped += static _ => SoundLoader.PlaySfxFromKey(MO525_SoundKey.mo523_02_back_02_01);
            piece.Dropped += drop => Judge(piece, drop);
        }
        if (IsFirstStage)
        {
            await Say(MO525_SoundKey.kr_mo525_na3_01);
            GiveTask(MO525_SoundKey.kr_mo525_na3_02);
            ShowHow();
        }
        else
        {
            GiveTask(MO525_SoundKey.Next);
        }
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
        SoundLoader.PlaySfxFromKey(MO525_SoundKey.wrong);
        SoundLoader.PlaySfxFromKey(MO525_SoundKey.mo523_02_back_02_01);
        var other = drop.Place!.Node;
        other.PunchTurn(8);
        SoundLoader.PlayFromKey(MO525Scene.Sum(piece.dots, other.Get<MO525_Piece>()!.dots));
        MissAndHelp();
    }

    private async Task Join(MO525_Piece piece, MO525_Piece partner)
    {
        // The partner may have been on its way home.
        Game.Tweens.Kill(partner.Node);
        piece.Complete();
        partner.Complete();
        SoundLoader.PlaySfxFromKey(MO525_SoundKey.d0262_04_smalldown);
        Burst(piece.Node);
        Burst(partner.Node);
        var (more, less) = piece.dots >= partner.dots ? (piece, partner) : (partner, piece);
        var row = answers[_rows++];
        var isLast = _rows == answers.Length;
        var joined = Pause(MO525_Piece.JoinSeconds);
        // Whoever goes on meanwhile doesn't hear it to the end.
        await Task.WhenAny(isLast ? Tell() : GoOn(Tell));
        Visit.ThrowIfCancellationRequested();
        await joined;
        var answer = Node.Picture(card, partner.Node.Position.AsVector2(), order: CardOrder).Node;
        _cards.Add(answer);
        (answer.LocalAngles, answer.IsSwitchedOn) = (partner.Node.LocalAngles, false);
        piece.Node.ExFadeActive(false, FadeSeconds);
        partner.Node.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        answer.ExFadeActive(true, FadeSeconds);
        await Pause(FadeSeconds);
        SoundLoader.PlaySfxFromKey(MO525_SoundKey.c0761_cloth5_2);
        largeParticle.PlayOnce(answer.Position);
        answer.MoveTo(row, 0.7f).Ease(Ease.InOutQuad);
        answer.ScaleTo(answerSize, 0.7f);
        answer.TurnLocalTo(0, 0.7f);
        await Pause(0.8f);
        _full++;
        if (isLast)
            await Reveal();

        async Task Tell()
        {
            await Pause(0.3f);
            await Explain(MO525Scene.Sum(more.dots, less.dots), more.Node, less.Node);
        }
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
        SoundLoader.PlaySfxFromKey(MO525_SoundKey.shine);
        filter.ExFadeActive(true, FlashSeconds);
        await Pause(FlashSeconds);
        hidden.Node.ExFadeActive(true, FlashSeconds);
        filter.ExFadeActive(false, FlashSeconds);
        await ShowCards(false);
        await Task.WhenAll(praised, Pause(FlashSeconds));
        board.ScaleTo(1.15f, 0.6f).Ease(Ease.OutBack);
        hidden.State.Set(0, "correct", loop: true);
        await Say(closing);
        if (!IsLastStage)
            Node.Effect(Particles.Clear, order: 100).PlayOnce();
        await CompleteStage(MO525_SoundKey.mn401_02_stageclear);
    }

    private Task ShowCards(bool areSeen)
    {
        foreach (var answer in _cards)
            answer.ExFadeActive(areSeen, FlashSeconds);
        return Pause(FlashSeconds);
    }
}
