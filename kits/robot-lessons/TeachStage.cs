namespace Tovana.Modules.RobotLessons;

/// <summary>
/// The child teaches a robot: it carries card after card to the pile of its kind, and the robot scans each, and says what it sees. With a single
/// pile there is nothing to choose, only much to show.
/// </summary>
public abstract class TeachStage : StageBase
{
    private const float Swelling = 1.1f;

    private readonly List<DropPlace> _piles = [];

    /// <summary>What was brought to a wrong pile before.</summary>
    private readonly HashSet<LessonCard> _missed = [];

    /// <summary>Ends what the robot does with the last card.</summary>
    private CancellationTokenSource _untilNext = new();
    private ParticleSystem _joy = null!;

    public LearningRobot robot = null!;
    public CardTable table = null!;

    /// <summary>The keys of what is said after every second card, if anything. Whoever brings the next one at once needn't hear it.</summary>
    public IReadOnlyList<string> remarks = [];

    /// <summary>So long the robot only looks before it says anything.</summary>
    public float looks = LearningRobot.SaysAfter;

    /// <summary>Whether the next card can be brought while the robot still looks at the last one, which it has seen enough of then.</summary>
    protected virtual bool GoesOn => false;

    /// <summary>Whether the robot isn't through with a card, and goes on with that when the next one comes; only the last one ends it.</summary>
    protected virtual bool IsBusy => false;

    /// <summary>Ends whatever is still shown and told when the child has had enough of teaching.</summary>
    protected virtual CancellationToken Enough => Visit;

    protected IReadOnlyList<DropPlace> Piles => _piles;

    /// <summary>How many cards the child has brought.</summary>
    protected int Learned => StageResult!.correctCount.Value;

    /// <summary>Adds a pile for one kind of card, or for all.</summary>
    /// <param name="pile">It has an area, or is a picture.</param>
    /// <param name="spot">Where the first, the second, the third card comes to lie, seen from the pile.</param>
    public DropPlace AddPile(Node pile, object? kind, int room, Func<int, Vector2> spot)
    {
        var place = pile.Add<DropPlace>();
        _piles.Add(place);
        (place.Takes, place.Room, place.Spot) = (piece => piece.Node.Get<LessonCard>() is { } card && (kind is null || card.kind.Equals(kind)), room, spot);
        return place;
    }

    protected override void OnCreate()
    {
        _joy = Node.Effect(Particles.Stars, order: 100);
        foreach (var card in table.cards)
        {
            var piece = card.Node.Get<LoosePiece>()!;
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.Touched);
            piece.Dropped += drop => PlayUntil(() => Judge(card, drop), Enough).Forget();
            piece.Slipped += static _ => SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.Home);
        }
    }

    protected sealed override async Task Run()
    {
        await Begin();
        OpenTurn();
        ShowTask();
    }

    /// <summary>The first cards come, and the task is said.</summary>
    protected abstract Task Begin();

    /// <summary>Shows what is asked for.</summary>
    protected virtual void ShowTask() => ShowHow();

    /// <summary>The robot looks at a card that the child has brought, and knows one more.</summary>
    protected virtual async Task Learn(LessonCard card)
    {
        await Scan(card);
        SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.Learned);
        _joy.PlayOnce(card.Node.Position);
        Count(Learned);
        await Practise(card);
    }

    /// <summary>The robot learns from a card while the child can bring the next one.</summary>
    protected virtual Task React(LessonCard card, string remark) => GoOn(async () =>
    {
        await Learn(card);
        await Say(remark);
    });

    /// <summary>The key of what is said after so many cards, if anything.</summary>
    protected virtual string RemarkAfter(int learned) => learned % 2 == 0 && learned / 2 <= remarks.Count ? remarks[(learned / 2) - 1] : "";

    /// <summary>The same where it matters which card the child has brought.</summary>
    protected virtual string RemarkOn(LessonCard card) => RemarkAfter(Learned);

    /// <summary>The robot has learned one more.</summary>
    protected virtual void Count(int learned) { }

    /// <summary>It tries out what it has learned from this card, or is only glad.</summary>
    protected virtual Task Practise(LessonCard card)
    {
        robot.Rejoice((float)Learned / table.cards.Count);
        return Task.CompletedTask;
    }

    /// <summary>All cards have been brought.</summary>
    protected abstract Task Finish();

    private async Task Scan(LessonCard card)
    {
        _untilNext = CancellationTokenSource.CreateLinkedTokenSource(Enough);
        try
        {
            await robot.Scan(card, _untilNext.Token, looks: looks);
        }
        catch (OperationCanceledException) when (!Enough.IsCancellationRequested)
        {
            // The next card is there.
            SoundLoader.StopNarration();
        }
    }

    private async Task Judge(LessonCard card, Drop drop)
    {
        if (drop.IsRight)
        {
            await Teach(card, drop.Place!);
            return;
        }
        SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.Wrong);
        // Who brings it there again sees where it belongs, too.
        if (!_missed.Add(card))
            _piles.Find(pile => pile.Takes(drop.Piece))?.Node.Pulse(Swelling, 1, times: 3);
        await MissAndReply(card.reason);
    }

    private async Task Teach(LessonCard card, DropPlace pile)
    {
        CloseTurn();
        Hit();
        table.Take(card);
        // What comes last lies on top.
        foreach (var renderer in card.Node.FindAll<Renderer>())
            renderer.SortingOrder += pile.Pieces.Count;
        SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.InPlace);
        if (!IsBusy || table.IsEmpty)
            _untilNext.Cancel();
        var remark = RemarkOn(card);
        if (GoesOn && !table.IsEmpty)
        {
            await table.Deal(Visit);
            await React(card, remark);
            return;
        }
        await Learn(card);
        await table.Deal(Visit);
        if (!table.IsEmpty)
        {
            await GoOn(() => Say(remark));
            return;
        }
        await Say(remark);
        await Finish();
        CompleteStage();
    }
}
