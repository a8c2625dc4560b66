namespace Tovana.Contents.Math.MO513.Scripts;

/// <summary>The child rolls a die. One hand raises some fingers by itself, and the child raises those of the other until both show the number.</summary>
public sealed class MO513_Stage : CustomShareDataStage<MO513_ShareData>, IKnowsNextMoves
{
    private const float Below = 700;

    private bool _isDiceClicked;

    /// <summary>What the die shows, and how many fingers are raised without the child.</summary>
    public int number, startNumber;

    public Die dice = null!;
    public CountingHand autoHand = null!, interactionHand = null!;

    /// <summary>The parent of both hands.</summary>
    public Node handParent = null!;

    /// <summary>How many fingers each hand shows, the left one first.</summary>
    public TextRenderer[] numbers = [];
    public SkeletonRenderer friend = null!;

    /// <summary>Where the die lies while the fingers are counted, and how large.</summary>
    public Vector2 diceRest;
    public float diceRestSize;

    private CountingHand[] Hands => [.. new[] { autoHand, interactionHand }.OrderBy(static hand => hand.Node.LocalPosition.X)];

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        WhenTapped(dice.Node, () =>
        {
            if (!_isDiceClicked)
            {
                Roll().Forget();
                return;
            }
            SpokenNumber.Say(number);
            dice.Node.Pulse();
        });
        WhenTapped(interactionHand.Node, () =>
        {
            if (_isDiceClicked)
                Raise().Forget();
        });
        Begin().Forget();
    }

    protected override void OnCreate()
    {
        handParent.LocalPosition += new Vector3(0, -Below, 0);
        foreach (var label in numbers)
            label.Node.Parent!.LocalScale = default;
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? [new Move.Tap(_isDiceClicked ? interactionHand.Node : dice.Node)] : [];

    private async Task Begin()
    {
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(MO513_SoundKey.c0162_13_spring);
        dice.Node.Pulse(1.15f, 0.6f, 2);
        await Say(IsFirstStage ? MO513_SoundKey.kr_mo513_na3_01 : MO513_SoundKey.kr_mo513_na3_02);
        OpenTurn();
    }

    private async Task Roll()
    {
        (_isDiceClicked, Interact!.CanInteract) = (true, false);
        SoundLoader.PlaySfxFromKey(MO513_SoundKey.MO408_rollingdown_6);
        await dice.Roll(number).OrThrow();
        SoundLoader.PlaySfxFromKey(MO513_SoundKey.mo411_dicefix_3);
        dice.Node.Pulse(1.15f);
        friend.State.PlayOnce("surprise");
        await Pause(SpokenNumber.Say(number) + 0.2f);
        dice.Node.MoveTo(diceRest, 0.8f).Ease(Ease.InOutQuad);
        dice.Node.ScaleTo(diceRestSize, 0.8f);
        handParent.MoveBy(new(0, Below), 0.8f).Ease(Ease.OutBack);
        await Pause(0.9f);
        if (Index < 2)
            await Say(MO513_SoundKey.kr_mo513_na3_05);
        await autoHand.Raise(startNumber, static _ => SoundLoader.PlaySfxFromKey(MO513_SoundKey.mo615_08_finger)).OrThrow();
        Label(autoHand);
        await Explain($"Question{Index}", autoHand.Node, interactionHand.Node, dice.Node);
        Interact.CanInteract = true;
    }

    /// <summary>One finger more, and the number that all of them make now.</summary>
    private async Task Raise()
    {
        Interact!.CanInteract = false;
        SoundLoader.PlaySfxFromKey(MO513_SoundKey.mo615_08_finger);
        var rising = interactionHand.Raise(interactionHand.Count + 1);
        var shown = startNumber + interactionHand.Count;
        await Pause(SpokenNumber.Say(shown));
        await rising.OrThrow();
        if (shown == number)
            await Finish();
        else
            Interact.CanInteract = true;
    }

    private async Task Finish()
    {
        Hit();
        SoundLoader.PlaySfxFromKey(MO513_SoundKey.mo613_11_getcoin01);
        customShareData.particle.PlayOnce(interactionHand.Tip(0).Position);
        Label(interactionHand);
        friend.State.PlayOnce("correct");
        await Pause(0.8f);
        var hands = Hands;
        autoHand.Wiggle();
        interactionHand.Wiggle();
        await Explain($"{hands[0].Count} + {hands[1].Count} = {number}", numbers[0].Node, numbers[1].Node, dice.Node);
        friend.State.Set(0, "clear", loop: true);
        await Say(MO513_SoundKey.mn401_02_stageclear);
        CompleteStage();
    }

    private void Label(CountingHand hand)
    {
        var label = numbers[Array.IndexOf(Hands, hand)];
        label.Text = $"{hand.Count}";
        label.Node.Parent!.ScaleTo(1, 0.7f).Ease(Ease.OutElastic);
    }
}
