namespace Tovana.Modules.RobotLessons;

/// <summary>
/// The robot shows what it has learned, and files it: what it knows has a place of its own, where it stays in sight. All else it sends away.
/// </summary>
public abstract class FilingStage : TestStage
{
    private const float GoneSeconds = 0.4f, Apart = 0.5f, BreathSeconds = 0.2f;

    private readonly List<LessonCard> _filed = [];

    /// <summary>The things to test it with. One that it files always lies there.</summary>
    public CardTable table = null!;

    /// <summary>How long a gap stays on the table. The child can go on with the other cards meanwhile.</summary>
    public float gapSeconds;

    /// <summary>Where a card is filed; null for what the robot doesn't keep.</summary>
    public Func<LessonCard, DropPlace?> placeOf = null!;

    protected override bool IsOver => _filed.Count == table.cards.Count(IsKept);

    protected override IEnumerable<Move> NextMoves() => table.Lying.Where(IsKept).Select(static card => new Move.Tap(card.Node));

    protected override void OnCreate()
    {
        (things, table.leadsOn) = (table.cards, IsKept);
        base.OnCreate();
    }

    /// <summary>Any card that the robot keeps will do, so the hand is at another one each time.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        if (NextMoves().ToArray() is { Length: > 0 } moves && HandGuideUtils.Show(shareData?.HandGuide, Game.Random.Pick(moves)) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    /// <summary>What is said when the robot has filed a card, or while it sends it away.</summary>
    protected virtual Task Comment(LessonCard card, bool isKept) => Task.CompletedTask;

    /// <summary>It smiles at what it knows, and dances when that is filed. It shakes its head about what it doesn't want.</summary>
    protected override void React(LessonCard thing)
    {
        if (IsKept(thing))
            robot.figure.State.Set(0, "smile", loop: true);
        else
            robot.figure.State.PlayOnce("wrong");
    }

    /// <summary>The robot doesn't want a card: it is gone in a little cloud.</summary>
    protected virtual async Task Refuse(LessonCard card)
    {
        SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.c0162_11_explode);
        Node.Effect(Particles.Puff, order: 100).PlayOnce(card.Node.Position);
        await card.Node.ExFadeActive(false, GoneSeconds).Finished(Visit);
    }

    /// <summary>What the robot does when it has filed a card.</summary>
    protected virtual void Rejoice() => robot.Rejoice(1);

    protected sealed override async Task Answer(LessonCard thing)
    {
        table.Take(thing);
        // What is filed isn't scanned again.
        thing.Node.Get<ClickableObject>()!.Enabled = false;
        Task said;
        if (placeOf(thing) is { } place)
        {
            _filed.Add(thing);
            await Keep(thing, place);
            Rejoice();
            said = Comment(thing, isKept: true);
        }
        else
        {
            said = Comment(thing, isKept: false);
            await Refuse(thing);
        }
        if (IsOver)
        {
            await said;
            return;
        }
        // Whoever tests the next card at once needn't hear the comment out, but that it has begun.
        said.Forget();
        await Pause(BreathSeconds);
        FillGap().Forget();
    }

    /// <summary>The other cards go, and the robot comes to the front. What it has kept swells one after the other.</summary>
    /// <param name="feet">Where it comes to.</param>
    /// <param name="line">The key of what is said meanwhile.</param>
    /// <param name="breath">So long the robot stands there before that.</param>
    protected async Task Present(Vector2 feet, string line, float breath = 0)
    {
        foreach (var other in table.Lying)
            other.Node.ExFadeActive(false, GoneSeconds);
        robot.Come(feet);
        await Pause(breath);
        var said = Say(line);
        foreach (var card in _filed)
        {
            card.Node.Pulse();
            SoundLoader.PlaySfxFromKey(LearningRobot_SoundKey.Touched);
            await Pause(Apart);
        }
        await said;
    }

    private async Task FillGap()
    {
        await Pause(gapSeconds);
        await table.Deal(Visit);
    }

    private bool IsKept(LessonCard card) => placeOf(card) is not null;
}
