namespace Tovana.Contents.Math.MN610;

/// <summary>Two piggy banks get coins. The child taps the one that gets more.</summary>
public sealed class MN610_Stage : ChoiceRound
{
    public MN610_Pig leftPig = null!, rightPig = null!;

    public ParticleSystem clearEffect = null!;

    /// <summary>Whether there are ones, and not only tens.</summary>
    public bool hasOnes;

    /// <summary>The key of the question, and those of what is said about the answer.</summary>
    public string question = "";
    public string[] results = [];

    protected override IEnumerable<Node> Choices => [leftPig.Node, rightPig.Node];

    protected override Node Answer => Bigger.Node;

    private MN610_Pig Bigger => leftPig.curCount > rightPig.curCount ? leftPig : rightPig;
    private MN610_Pig Smaller => Bigger == leftPig ? rightPig : leftPig;

    protected override async Task Ask()
    {
        await Pause(0.5f);
        await Task.WhenAll(leftPig.ShowCoin(hasOnes), rightPig.ShowCoin(hasOnes));
        GiveTask(question);
        leftPig.skelAnim.State.Set(0, "outline", loop: true);
        rightPig.skelAnim.State.Set(0, "outline", loop: true);
    }

    protected override void Refuse(Node choice)
    {
        Smaller.skelAnim.State.PlayOnce("wrong", then: "outline");
        SoundLoader.PlaySfxFromKey(MN610_SoundKey.c0162_04_boing);
    }

    protected override async Task Celebrate()
    {
        SoundLoader.PlaySfxFromKey(MN610_SoundKey.mn610_03_clear);
        clearEffect.PlayOnce(Bigger.Node.Position);
        Bigger.skelAnim.State.PlayOnce("correct");
        Smaller.skelAnim.State.Set(0, "idle", loop: true);
        await Pause(0.8f);
        await Task.WhenAll(leftPig.TakeCoins(hasOnes), rightPig.TakeCoins(hasOnes));
        foreach (var result in results)
            await Explain(result, Bigger.Node);
        Smaller.Lose();
        Bigger.Win();
        clearEffect.PlayOnce(Bigger.Node.Position);
        // With ones it was said in full.
        await Pause(hasOnes ? 0.5f : SpokenNumber.Say(Bigger.curCount));
        await RingOut(MN610_SoundKey.mn610_02_stageclear_02);
    }
}
