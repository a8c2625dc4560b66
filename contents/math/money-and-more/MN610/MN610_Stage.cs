namespace Tovana.Contents.Math.MN610;

/// <summary>Two piggy banks get coins. The child taps the one that gets more.</summary>
public sealed class MN610_Stage : ChoiceRound
{
    public MN610_Pig leftPig = null!, rightPig = null!;

    public ParticleSystem clearEffect = null!;

    /// <summary>Seconds from one coin to the next.</summary>
    public float coinsApart;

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
        await Task.WhenAll(leftPig.ShowCoin(coinsApart), rightPig.ShowCoin(coinsApart));
        GiveTask(question);
        leftPig.skelAnim.State.PlayOnce("outline");
        rightPig.skelAnim.State.PlayOnce("outline");
    }

    protected override void Refuse(Node choice)
    {
        Smaller.skelAnim.State.PlayOnce("wrong");
        SoundLoader.PlaySfxFromKey(MN610_SoundKey.c0162_04_boing);
    }

    protected override async Task Celebrate()
    {
        SoundLoader.PlaySfxFromKey(MN610_SoundKey.mn610_03_clear);
        Bigger.skelAnim.State.PlayOnce("correct");
        await Pause(0.8f);
        foreach (var result in results)
            await Explain(result, Bigger.Node);
        await Task.WhenAll(leftPig.TakeCoins(), rightPig.TakeCoins());
        Smaller.Lose();
        Bigger.Win();
        clearEffect.PlayOnce(Bigger.Node.Position);
        await Pause(SpokenNumber.Say(Bigger.curCount));
        await RingOut(MN610_SoundKey.mn610_02_stageclear_02);
    }
}
