/*
 * Lets the child decorate the biscuits one after another by tapping one of two bowls of cream. Run
 * brings the tray out of the oven, fades over to the table and opens the turn. From then on each
 * tap starts Decorate, which closes the turn, puts the cream on the biscuit in front and slides
 * the next plate in before it opens the turn again. The list of creams in the shared data holds
 * the choices and also tells which biscuit is in turn.
 */
namespace Tovana.Contents.Coding.C0264;

/// <summary>The biscuits come out of the oven, and the child chooses a cream for each of them.</summary>
public sealed class C0264_InteractionStage : BakerStage, IKnowsNextMoves
{
    /// <summary>How far one plate is from the next.</summary>
    public const float Apart = 540;

    private const float FadeSeconds = 2, SlideSeconds = 1, BagSeconds = 0.4f, LookSeconds = 0.2f, SqueezeSeconds = 0.8f, BelowTable = 420, Pale = 0.4f;

    /// <summary>The oven, and the table on which the biscuits are decorated.</summary>
    public Node phase1 = null!, phase2 = null!;

    public SkeletonRenderer oven = null!;

    /// <summary>The tray.</summary>
    public Node pan = null!;
    public ParticleSystem steam = null!, completeParticle = null!;

    /// <summary>All plates; the first one stands before the child.</summary>
    public Node plates = null!;

    /// <summary>What the child may put on each biscuit, by the creams.</summary>
    internal IReadOnlyList<IReadOnlyDictionary<Cream, Node>> icings = [];

    /// <summary>The bowls that the child touches, and the bags that come then.</summary>
    internal IReadOnlyDictionary<Cream, (Node Bowl, Node Bag)> choices = new Dictionary<Cream, (Node, Node)>();

    /// <summary>
    /// Its length is the number of the biscuit in front, so it has to be empty when the stage
    /// begins.
    /// </summary>
    private List<Cream> Made => customShareData.Creams;

    /// <summary>
    /// The cream used least comes first: after two strawberry and one chocolate, the chocolate bowl
    /// leads. While the turn is closed there are no moves.
    /// </summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? choices.OrderBy(choice => Made.Count(cream => cream == choice.Key)).Select(static choice => new Move.Tap(choice.Value.Bowl)) : [];

    protected override void OnCreate()
    {
        phase2.IsSwitchedOn = pan.IsSwitchedOn = false;
        foreach (var icing in icings.SelectMany(static icing => icing.Values).Concat(choices.Values.Select(static choice => choice.Bag)))
            icing.IsSwitchedOn = false;
        foreach (var (cream, choice) in choices)
            WhenTapped(choice.Bowl, () => Decorate(cream).Forget());
    }

    protected override async Task Run()
    {
        await Pause(1);
        steam.PlayOnce();
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.c0261_10_bell);
        oven.Node.Pulse(1.06f);
        await Pause(0.5f);
        pan.TakeOut(oven, pan.Position, Visit).Forget();
        await Tell(C0264_SoundKey.kr_c0264_mini_20);
        // The halves are switched inside the fade. The bowls wait 2 - 1 = 1 second and slide for
        // one more, so they arrive just as it ends, before the task is given.
        VaskScreenshotFadeout.From(Node).StartFade(() =>
        {
            (phase1.IsSwitchedOn, phase2.IsSwitchedOn) = (false, true);
            foreach (var (bowl, _) in choices.Values)
                bowl.MoveLocalTo(bowl.LocalPosition, SlideSeconds).From(bowl.LocalPosition - new Vector3(0, BelowTable, 0)).After(FadeSeconds - SlideSeconds);
        }, fadeDuration: FadeSeconds);
        await Pause(FadeSeconds);
        GiveTask(C0264_SoundKey.kr_c0264_mini_21, [.. choices.Values.Select(static choice => choice.Bowl)]);
        ShowHow();
    }

    protected override Task RepeatTask(CancellationToken token) => Remind(C0264_SoundKey.kr_c0264_mini_22, token);

    /// <summary>
    /// Closing the turn comes first, so that no second tap takes the same biscuit. The search for
    /// the other bowl holds for exactly two creams; with a third, Single would throw.
    /// </summary>
    private async Task Decorate(Cream cream)
    {
        CloseTurn();
        Hit();
        var (bowl, bag) = choices[cream];
        bowl.Pulse();
        // One sees that the other one has to wait.
        var other = choices.Single(choice => choice.Key != cream).Value.Bowl;
        other.ExFadeTo(Pale, BagSeconds);
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.c0262_01_waterpop);
        // Taken before the cream is added: at the eighth biscuit the count is still 7, the last
        // index. After adding it would be 8 and out of range.
        var icing = icings[Made.Count][cream];
        Made.Add(cream);
        bag.IsSwitchedOn = true;
        bag.PopUp(BagSeconds);
        await Pause(BagSeconds);
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.mm605_clockup_1);
        icing.IsSwitchedOn = true;
        icing.PopUp(SqueezeSeconds);
        // The shaking lasts as long as the icing takes to grow, so bag and cream finish together.
        await bag.ShakePlace(new(30, 14), SqueezeSeconds).Finished(Visit);
        bag.IsSwitchedOn = false;
        other.ExFadeTo(1, BagSeconds);
        mini.State.PlayOnce("correct");
        if (Made.Count < Biscuits.Count)
        {
            await Pause(LookSeconds);
            SoundLoader.PlaySfxFromKey(C0264_SoundKey.c0262_03_moving02);
            // Moving by one distance brings the next plate to the middle: plate 3 starts at 1620
            // and is at 0 after three moves. The turn opens once it stands still.
            await plates.MoveBy(new(-Apart, 0), SlideSeconds).Ease(Ease.InOutQuad).Finished(Visit);
            ReopenTurn();
            return;
        }
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.Success);
        // After the last biscuit the turn stays closed, and the stage ends when the baker has
        // spoken.
        completeParticle.PlayOnce(icing.Position);
        foreach (var (emptied, _) in choices.Values)
            emptied.MoveBy(new(0, -BelowTable), SlideSeconds);
        await Tell(C0264_SoundKey.AllDecorated);
        CompleteStage();
    }
}
