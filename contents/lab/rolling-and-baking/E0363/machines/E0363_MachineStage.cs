namespace Tovana.Contents.Exp.E0363;

/// <summary>Cupcakes come along the belt. A machine gives each what its block says, and each wants what has the colour of its case.</summary>
public abstract class E0363_MachineStage : BeltMachineStage
{
    private const float JoySeconds = 4, LookSeconds = 6;

    /// <summary>The keys of what is said when a cupcake has got the right thing, and when it has got the wrong one.</summary>
    public IReadOnlyDictionary<Flavour, (string Right, string Wrong)> about = new Dictionary<Flavour, (string, string)>();

    public ParticleSystem correctEffect = null!;

    /// <summary>Is seen when the machine has done its last row.</summary>
    public ParticleSystem? clearEffect;

    protected override bool ShowsPanelFirst => false;

    protected override bool KeepsAnswer => true;

    protected override bool AnswersInSlots => false;

    protected static Cupcake CupcakeOn(Node thing) => thing.Find<Cupcake>()!;

    /// <summary>Whoever knows the machine has time to look at the cases before the blocks come.</summary>
    protected override Task Appear() => Task.WhenAll(base.Appear(), Pause(isMachineNew ? 0 : LookSeconds));

    /// <summary>Whoever has filled all boxes, right or wrong, finds out with the button how the cupcakes like it.</summary>
    private bool IsFull => codingController.IsReady && playButton.Interactable && !NeedsAnswer;

    protected override Task RepeatTask(CancellationToken token) => IsFull ? Remind(whenReady, token) : base.RepeatTask(token);

    protected override Task ShowWay(CancellationToken token) => IsFull && HandGuideUtils.Show(shareData?.HandGuide, new Move.Tap(playButton.Node)) is { } hand
        ? hand.SequenceToUniTask(token)
        : base.ShowWay(token);

    protected override void Renew(Node thing) => CupcakeOn(thing).Renew();

    protected override void Stand()
    {
        foreach (var thing in things)
            CupcakeOn(thing).Jolt();
    }

    /// <summary>A cupcake has got what it wants.</summary>
    protected void Praise(int step)
    {
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.smalldown);
        correctEffect.PlayOnce(CupcakeOn(things[step]).Top);
    }

    protected override Task Fail()
    {
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.fail);
        return base.Fail();
    }

    protected override async Task Rejoice()
    {
        if (clearEffect is null)
            return;
        SoundLoader.PlaySfxFromKey(E0363_SoundKey.clear);
        clearEffect.PlayOnce();
        await Pause(JoySeconds);
    }

    protected override string About(Node thing, bool isRight)
    {
        var (right, wrong) = about[CupcakeOn(thing).Flavour];
        return isRight ? right : wrong;
    }
}
