namespace Tovana.Contents.Math.SumsToBring;

/// <summary>Two groups of things come together. The child sees how many they are then, or taps the coin with the answer.</summary>
public abstract class BringSumStage : AskingStage
{
    private const float CoinHop = 150, CoinSeconds = 0.5f;

    /// <summary>Who looks on.</summary>
    public SkeletonRenderer character = null!;

    /// <summary>The sum; its parts are pale until their things are there.</summary>
    public Formula formula = null!;

    /// <summary>The keys of what is asked when both groups are there, and of what the friend says in the end.</summary>
    public string question = "", cheer = "";

    /// <summary>How many seconds after one thing the next is counted.</summary>
    public float pace = 0.8f;

    /// <summary>Coins to choose from, where the child finds the answer.</summary>
    public Node[] coins = [];
    public Node? rightCoin;
    public AnswerRow? answers;

    private bool _isAsking;
    private int _sentBack;

    protected override string AskedSum => _isAsking ? formula.Seen : "";

    /// <summary>The keys of the sounds of a right and a wrong coin, of coins that come, of one that jumps, and of the sum.</summary>
    protected abstract (string Right, string Wrong, string Coins, string Jump, string Bell) Sounds { get; }

    /// <summary>The coins come so long after the first word of the question.</summary>
    protected abstract float SecondsToCoins { get; }

    /// <summary>So long one looks at all that was counted, or at the right coin, before the sum is there.</summary>
    protected virtual float SecondsToSum => 0;

    /// <summary>All that comes before the question. It ends with <see cref="FindSum"/>.</summary>
    protected abstract override Task Run();

    /// <summary>What is seen when the sum is known.</summary>
    protected virtual Task Leave() => Task.CompletedTask;

    protected override void OnCreate()
    {
        formula.Show(0, isPale: true);
        formula.Show(2, isPale: true);
        formula.Ask(4);
        answers?.Set(coins, 270, coin => coin == rightCoin);
    }

    /// <summary>Something was let go where it doesn't belong. Beside all places that is no mistake, but the friend says where it goes, and the hand shows it every second time.</summary>
    protected void SendBack(Drop drop, string sound, string line)
    {
        SoundLoader.PlaySfxFromKey(sound);
        character.State.PlayOnce(drop.Place is null ? "curious" : "wrong");
        if (++_sentBack % 2 == 0)
            ShowNextMove(Visit).Forget();
        if (SoundLoader.IsSaying(task))
            SoundLoader.PlayFromKey(line);
        else
            SoundLoader.PlayFromKeyIfNonePlaying(line);
    }

    /// <summary>The first or the second group is there.</summary>
    protected void ShowPart(bool isFirst)
    {
        var part = isFirst ? 0 : 2;
        formula.Show(part);
        formula.Parts[part].Pulse(1.4f, 0.6f);
    }

    /// <summary>Both groups are there: how many are they together?</summary>
    protected async Task FindSum(IReadOnlyList<Node> things)
    {
        task = question;
        if (answers is not null)
        {
            BeginTask(question, formula.Parts[0], formula.Parts[2]);
            await Pause(SecondsToCoins);
            SoundLoader.PlaySfxFromKey(Sounds.Coins);
            await answers.Rise();
            foreach (var coin in coins)
                Node.Effect(Particles.SmallTwinkle, order: 70).PlayOnce(coin.Position);
            _isAsking = true;
            OpenTurn(question);
            await FindCoin(answers);
            await formula.Read(Visit);
            SoundLoader.PlaySfxFromKey(Sounds.Jump);
            rightCoin!.JumpTo(rightCoin!.Position, CoinHop, CoinSeconds);
            await Pause(CoinSeconds);
        }
        else
        {
            await Explain(question, formula.Parts[0], formula.Parts[2]);
            await Pause(0.2f);
            await CountAloud(things, apart: pace);
        }
        await Pause(SecondsToSum);
        SoundLoader.PlaySfxFromKey(Sounds.Bell);
        formula.Show(4);
        Burst(formula.Parts[4]);
        foreach (var thing in things)
            thing.Pulse(1.2f);
        await Pause(0.5f);
        // Whoever has found the coin has heard it already.
        if (answers is null)
            await formula.Read(Visit);
        await Leave();
        character.State.Set(0, "clear", loop: true);
        await Say(cheer);
        await Pause(0.5f);
        CompleteStage();
    }

    private async Task FindCoin(AnswerRow row)
    {
        await Find(row, react: coin =>
        {
            Interact!.Choose(SumPieces.NumberOn(coin));
            SoundLoader.PlaySfxFromKey(Sounds.Wrong);
            character.State.PlayOnce("wrong");
        });
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        Burst(rightCoin!);
        character.State.PlayOnce("correct");
        await Pause(0.4f);
    }
}
