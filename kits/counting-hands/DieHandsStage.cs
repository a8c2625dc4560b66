namespace Tovana.Modules.CountingHands;

/// <summary>The child rolls a die. One hand raises some fingers by itself, and the child raises those of the other until both show the number.</summary>
public sealed class DieHandsStage : StageBase, IKnowsNextMoves
{
    private const float Below = 700, Far = 0.6f, Near = 0.85f;

    private static readonly PictureFilter s_brightEdge = PictureFilter.Outline(Color.White, BrightEdge.Width);

    private bool _isDiceClicked;
    private Tween? _calling, _coming;

    /// <summary>What the die shows, and how many fingers are raised without the child.</summary>
    public int number, startNumber;

    /// <summary>The key of the sum of both hands, from the left.</summary>
    public string sum = "";

    /// <summary>The keys of what is said before the die rolls, when the hands come, and when the child shall count.</summary>
    public string task = "", handsCome = "", question = "";

    public Die dice = null!;

    /// <summary>The left and the right one.</summary>
    public CountingHand[] hands = [];
    public bool isLeftInteractionHand;

    /// <summary>The parent of both hands.</summary>
    public Node handParent = null!;

    /// <summary>How many fingers each hand shows.</summary>
    public TextRenderer[] numbers = [];
    public SkeletonRenderer friend = null!;

    /// <summary>What the friend says with the die.</summary>
    public Node bubble = null!;
    public ParticleSystem particle = null!;

    /// <summary>Where the die is while the fingers are counted, and how large.</summary>
    public Vector2 diceRest;
    public float diceRestSize;

    /// <inheritdoc cref="RingsAtEnd"/>
    public bool ringsAtEnd;

    protected override bool RingsAtEnd => ringsAtEnd;

    private CountingHand AutoHand => hands[isLeftInteractionHand ? 1 : 0];

    private CountingHand InteractionHand => hands[isLeftInteractionHand ? 0 : 1];

    /// <summary>One finger may be taken for enough.</summary>
    protected override bool IsBegun => InteractionHand.Count > 0;

    protected override bool TellsRest => IsBegun;

    protected override async Task Run()
    {
        WhenTapped(dice.Node, () => Roll().Forget()).ClickPredicate += (_, _) => !_isDiceClicked;
        WhenTapped(InteractionHand.Node, () =>
        {
            if (_isDiceClicked)
                Raise().Forget();
        });
        WhenTapped(AutoHand.Node, () =>
        {
            AutoHand.Node.Pulse();
            SoundLoader.PlayFromKey(DieHands_SoundKey.IsDone);
        });
        // It comes near, and nearer still when it rolls.
        _coming = dice.Node.ScaleTo(Near, 1);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(DieHands_SoundKey.c0162_13_spring);
        _calling = dice.Node.Pulse(1.15f, 1).Repeat();
        dice.Node.Get<SkeletonRenderer>()!.Filter = s_brightEdge;
        GiveTask(task);
        await Pause(1);
        if (!_isDiceClicked)
            SoundLoader.PlaySfxFromKey(DieHands_SoundKey.c0162_13_spring);
    }

    protected override void OnCreate()
    {
        handParent.LocalPosition += new Vector3(0, -Below, 0);
        dice.Node.LocalScale = new(Far);
        foreach (var label in numbers)
            label.Node.Parent!.LocalScale = default;
        bubble.LocalScale = default;
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? [new Move.Tap(_isDiceClicked ? InteractionHand.Node : dice.Node)] : [];

    /// <summary>The hand that waits for the child swells, too.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        if (_isDiceClicked)
            InteractionHand.Node.Pulse(1.1f, 1, times: 2);
        await Hint(token);
    }

    private async Task Roll()
    {
        CloseTurn();
        _isDiceClicked = true;
        dice.Node.Get<SkeletonRenderer>()!.Filter = null;
        _calling?.Kill();
        _coming?.Kill();
        dice.Node.ScaleTo(1, 0.2f);
        SoundLoader.PlaySfxFromKey(DieHands_SoundKey.MO408_rollingdown_6);
        await dice.Roll(number);
        SoundLoader.PlaySfxFromKey(DieHands_SoundKey.mo411_dicefix_3);
        dice.Node.PopUp(1, from: 0.7f);
        friend.State.PlayOnce("surprise");
        await Pause(SpokenNumber.Say(number) + 0.2f);
        dice.Node.MoveTo(diceRest, 0.8f).Ease(Ease.InOutQuad);
        dice.Node.ScaleTo(diceRestSize, 0.8f);
        bubble.PopUp();
        handParent.MoveBy(new(0, Below), 0.8f).Ease(Ease.OutBack);
        await Pause(0.9f);
        await Say(handsCome);
        await AutoHand.Raise(startNumber, static _ => SoundLoader.PlaySfxFromKey(DieHands_SoundKey.mo615_08_finger));
        // It comes when the question names it.
        Label(AutoHand, 1);
        InteractionHand.Glow(true);
        GiveTask(question, AutoHand.Node, InteractionHand.Node, dice.Node);
    }

    /// <summary>One finger more, and the number that all of them make now.</summary>
    private async Task Raise()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(DieHands_SoundKey.mo615_08_finger);
        var rising = InteractionHand.Raise(InteractionHand.Count + 1);
        var shown = startNumber + InteractionHand.Count;
        var said = SpokenNumber.Say(shown);
        await (shown < number ? rising : Task.WhenAll(Pause(said), rising));
        if (shown == number)
            await Finish();
        else
            ReopenTurn();
    }

    private async Task Finish()
    {
        Hit();
        InteractionHand.Glow(false);
        SoundLoader.PlaySfxFromKey(DieHands_SoundKey.mo613_11_getcoin01);
        particle.PlayOnce(InteractionHand.Tip(0).Position);
        friend.State.PlayOnce("correct");
        await Pause(0.5f);
        Label(InteractionHand);
        await Pause(MathF.Max(0.8f, SpokenNumber.Say(InteractionHand.Count) + 0.2f));
        foreach (var hand in hands)
            hand.Wiggle();
        SoundLoader.PlaySfxFromKey(DieHands_SoundKey.mn607_07_marimba);
        await Pause(1);
        await Explain(sum, numbers[0].Node.Parent!, numbers[1].Node.Parent!, dice.Node);
        friend.State.Set(0, "clear", loop: true);
        await CompleteStage(DieHands_SoundKey.mn401_02_stageclear);
    }

    private void Label(CountingHand hand, float after = 0)
    {
        var label = numbers[Array.IndexOf(hands, hand)];
        label.Text = $"{hand.Count}";
        label.Node.Parent!.ScaleTo(1, 0.7f).After(after).Ease(Ease.OutElastic);
    }
}
