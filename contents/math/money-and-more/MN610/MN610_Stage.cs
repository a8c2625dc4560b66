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

    protected override bool RingsAtEnd => true;

    protected override IEnumerable<Node> Choices => [leftPig.skelAnim.Node, rightPig.skelAnim.Node];

    protected override Node Answer => Bigger.skelAnim.Node;

    private MN610_Pig Bigger => leftPig.curCount > rightPig.curCount ? leftPig : rightPig;
    private MN610_Pig Smaller => Bigger == leftPig ? rightPig : leftPig;

    /// <summary>Whoever counts the coins hasn't chosen yet.</summary>
    protected override void SetUp()
    {
        foreach (var pig in new[] { leftPig, rightPig })
            foreach (var coin in pig.Coins)
                WhenTapped(coin, () => pig.CountTo(coin));
    }

    protected override async Task Ask()
    {
        await Task.WhenAll(leftPig.ShowCoin(hasOnes), rightPig.ShowCoin(hasOnes));
        GiveTask(question);
        leftPig.skelAnim.State.Set(0, "outline", loop: true);
        rightPig.skelAnim.State.Set(0, "outline", loop: true);
    }

    protected override void Refuse(Node choice)
    {
        Smaller.skelAnim.State.PlayOnce("wrong", then: "outline");
        SoundLoader.PlaySfxFromKey(MN610_SoundKey.c0162_04_boing);
        // Whoever counts coins, and not money, has found more there.
        if (Smaller.curCount % 10 > Bigger.curCount % 10)
            Say(MN610_SoundKey.TenIsMore).Forget();
        // Whoever has learned to look at the golden coins finds no difference there.
        else if (Smaller.curCount / 10 == Bigger.curCount / 10 && StageResult!.consecutiveWrongCount.Value % 2 == 0)
            Say(MN610_SoundKey.SameTens).Forget();
    }

    protected override async Task Celebrate()
    {
        SoundLoader.PlaySfxFromKey(MN610_SoundKey.mn610_03_clear);
        clearEffect.PlayOnce(Bigger.Node.Position);
        foreach (var pig in new[] { leftPig, rightPig })
            pig.skelAnim.State.Set(0, "idle", loop: true);
        await Task.WhenAll(leftPig.TakeCoins(hasOnes), rightPig.TakeCoins(hasOnes));
        await Pause(hasOnes ? 1 : 0.5f);
        foreach (var result in results[..^1])
            await Explain(result, Bigger.Node);
        var told = Explain(results[^1], Bigger.Node);
        // With ones it is a long sentence: she grows while one hears its last words.
        await (hasOnes ? Pause(SoundLoader.GetAudioClipLengthFromKey(results[^1]) - 1) : told);
        Smaller.Lose().Forget();
        Bigger.Win().Forget();
        await Task.WhenAll(told, Pause(0.5f));
        if (!hasOnes)
            await Pause(SpokenNumber.Say(Bigger.curCount));
        clearEffect.PlayOnce(Bigger.Node.Position);
        await RingOut(MN610_SoundKey.mn610_02_stageclear_02, 2);
    }
}
