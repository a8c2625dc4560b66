namespace Tovana.Contents.Exp.E0862;

/// <summary>The child closes the gaps between a battery and a lamp. With the last piece the power sets out, and one sees how far it gets.</summary>
public sealed class E0862_CodingStage : StageBase, IShowsOnCard
{
    private const float SettleSeconds = 0.2f, SecondsToSee = 0.4f, DelightSeconds = 1, DawnSeconds = 1.2f, PraiseSeconds = 1.5f, EnterSeconds = 0.5f, TrembleSeconds = 0.5f, LookSeconds = 1;

    /// <summary>After so many mistakes the gaps show what belongs there.</summary>
    private const int HintViewNoAnswerCount = 3;

    private static readonly string[] s_praises = [E0862_SoundKey.Wonderful, E0862_SoundKey.Hurray, E0862_SoundKey.Wow, E0862_SoundKey.ThatFits];

    public WireBoard board = null!;
    public SkeletonRenderer vezez = null!;
    public WaitingPeople people = null!;
    public ParticleSystem clearEffect = null!;

    /// <summary>The tray with the pieces; it comes from below.</summary>
    public Node tray = null!;

    /// <summary>Lies over the hall, and how much of it is left when the lamp shines.</summary>
    public SpriteRenderer darkness = null!;
    public float dusk;

    /// <summary>The keys of what the child shall do, and of what is said when the lamp shines.</summary>
    public string task = "", praise = "";

    /// <summary>Whether the hand shows at once how it is done.</summary>
    public bool isNew;

    private WirePiece? _touched;

    public E0862_CodingStage() => noReactionGuideInterval = Hesitation.Short;

    Node IShowsOnCard.OnCard => board.Node;

    /// <summary>The child may try the power as often as it likes.</summary>
    protected override bool KeepsMistakes => false;

    protected override bool IsBegun => board.Gaps.Any(static gap => gap.Piece is not null);

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var piece in tray.FindAll<WirePiece>())
            WhenTapped(piece.Node, () => RefuseToTurn(piece)).ClickPredicate += (_, _) => board.Gaps.Any(gap => gap.Piece == piece && !gap.IsRight);
    }

    protected override async Task Run()
    {
        // Elsewhere one has looked around while the cover went.
        if (isNew)
            await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(E0862_SoundKey.c0162_02_maptile_02);
        tray.MoveLocalYTo(0, EnterSeconds).Ease(Ease.OutBack);
        GiveTask(task);
        Talk().Forget();
        if (isNew)
            ShowHow();
        while (!await TryPower())
            await TakeOutWrongPieces();
        await Celebrate();
        SoundLoader.StopBGM();
        CompleteStage();
    }

    /// <summary>In many games such pieces turn when they are touched. The first touch may be that of a finger that wants to take it out.</summary>
    private void RefuseToTurn(WirePiece piece)
    {
        if (piece == _touched)
            SoundLoader.PlayFromKeyIfNotSaying(E0862_SoundKey.DoesNotTurn);
        _touched = piece;
    }

    /// <summary>True when the power comes round.</summary>
    private async Task<bool> TryPower()
    {
        await Wait.Until(() => board.IsFull, Visit);
        CloseTurn();
        await Pause(SettleSeconds);
        SoundLoader.PlaySfxFromKey(E0862_SoundKey.e0862_light);
        await board.Run(Visit);
        return board.Fault is null;
    }

    /// <summary>One sees where the light stops, and hears why. What was right stays.</summary>
    private async Task TakeOutWrongPieces()
    {
        await Pause(SecondsToSee);
        vezez.State.PlayOnce("wrong");
        board.Fault!.Piece!.Node.SayNo();
        var needsHelp = Miss();
        await Say(board.Fault.LetsIn ? E0862_SoundKey.LeadsAway : E0862_SoundKey.DoesNotTouch);
        WirePiece[] wrong = [.. board.Gaps.Where(static gap => !gap.IsRight).Select(static gap => gap.Piece!)];
        SoundLoader.PlaySfxFromKey(E0862_SoundKey.c0263_11_blockfail);
        foreach (var piece in wrong)
            piece.Node.SayNo();
        await Pause(TrembleSeconds);
        SoundLoader.PlaySfxFromKey(E0862_SoundKey.c0162_07_down_02);
        await Task.WhenAll(wrong.Select(static piece => piece.GoHome()));
        board.IsOn = false;
        ReopenTurn();
        if (Misses >= HintViewNoAnswerCount)
            foreach (var gap in board.Gaps.Where(static gap => gap.Piece is null))
                gap.ShowAnswer();
        if (needsHelp)
            ShowNextMove(Visit).Forget();
    }

    private async Task Celebrate()
    {
        Hit();
        SoundLoader.PlaySfxFromKey(E0862_SoundKey.d0262_04_smalldown);
        people.Cheer();
        await darkness.FadeTo(dusk, DawnSeconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(E0862_SoundKey.mn509_01_clear);
        clearEffect.PlayOnce();
        vezez.State.Set(0, "cheer", loop: true);
        SoundLoader.PlayFromKey(Game.Random.Pick(s_praises));
        await Pause(PraiseSeconds);
        SoundLoader.PlayFromKey(praise);
        await Talk();
        await Pause(DelightSeconds);
    }

    /// <summary>As long as one hears it.</summary>
    private async Task Talk()
    {
        vezez.State.Set(0, "talk", loop: true);
        await SoundLoader.Quiet(Visit);
        vezez.State.Set(0, "idle", loop: true);
    }
}
