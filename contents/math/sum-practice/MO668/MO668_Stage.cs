namespace Tovana.Contents.Math.MO668.Scripts;

/// <summary>One number of a sum is missing. The biggest one falls apart in a friend's thoughts, and there it is found.</summary>
public abstract class MO668_Stage : TrovikStageBase
{
    private const float SecondsToStory = 1, SecondsToBurst = 1;

    public MO668_Sum sum = null!;

    /// <summary>The sum in a line.</summary>
    public TrovikNumberFormula formula = null!;

    /// <summary>What the friend tells at first and at last.</summary>
    public string story = "", ending = "";

    /// <summary>The numbers of the line, as they are read.</summary>
    protected NumberBox[] Numbers => [.. formula.Questions, .. formula.Answers];

    /// <summary>Asks for the biggest number.</summary>
    protected virtual string BiggestTask => MO668_SoundKey.kr_mo668_na7_05;

    protected override string ClearedKey => MO668_SoundKey.mn616_stageclear_4;

    protected override float SecondsToCover => 0;

    protected override void OnCreate()
    {
        formula.Answers[0].Show(TileLook.Plain);
        Numbers[sum.Unknown].Show(TileLook.Asked);
    }

    protected override async Task StartStageAsync()
    {
        // Later ones begin as their cover goes.
        if (IsFirstStage)
            await Pause(SecondsToStory);
        await Say(story);
        await Explain(sum.Question, formula.Parts);
        await Solve();
        Numbers[sum.Unknown].Show(TileLook.Plain);
        await Explain(sum.Text, formula.Parts);
        BurstLater().Forget();
        friend!.State.Set(0, "clear", loop: true);
        await Say(ending);
    }

    /// <summary>Until the missing number is found.</summary>
    protected abstract Task Solve();

    /// <summary>The child touches the biggest number, and finds in the cloud what is missing. Then the cloud can go.</summary>
    /// <param name="numbers">Those of the part, as they are read.</param>
    protected async Task Think(MO668_Cloud cloud, MO668_Sum part, NumberBox[] numbers)
    {
        var (whole, known, missing) = (numbers[sum.WholeAt], numbers[sum.KnownAt], numbers[sum.Unknown]);
        Node[] others = [Answer(known, part.Comparison), Answer(missing, MO668_SoundKey.Unknown)];
        await Ask(BiggestTask, isShown: true, isRight: false, whole);
        foreach (var other in others)
            other.Destroy();
        whole.Show(TileLook.Marked);
        friend!.State.PlayOnce("curious");
        await cloud.Show();
        await Explain(part.Split, cloud.Whole.Node, cloud.Known.Node, cloud.Question.Node);
        HearBrought(part.Question, [cloud.Question], [whole, known, cloud.Whole, cloud.Known]);
        await Ask(MO668_SoundKey.kr_mo668_na7_06, isShown: true, cloud.Question);
        missing.Show(TileLook.Marked);
        missing.Node.Pulse(1.2f, 1, times: 2);
        await cloud.Question.Complete();
        cloud.Found.Node.IsSwitchedOn = true;
        await CountAloud(cloud.Found.Items);
        await Explain(part.Parts, cloud.Whole.Node, cloud.Known.Node, cloud.Question.Node);
        whole.Show(TileLook.Plain);
        missing.Show(TileLook.Plain);
    }

    /// <summary>Whoever takes a number for the biggest one hears why it isn't, and the next time what is asked.</summary>
    private Node Answer(NumberBox number, string whyNot)
    {
        var (glass, isTold) = (NumberGlass.Over(number), false);
        WhenTapped(glass, () =>
        {
            if (SoundLoader.IsSaying(whyNot))
                return;
            SoundLoader.PlayFromKeyIfNotSaying(isTold ? BiggestTask : whyNot);
            isTold = !isTold;
        });
        return glass;
    }

    private async Task BurstLater()
    {
        await Pause(SecondsToBurst);
        Burst(Numbers[sum.Unknown].Node);
        SoundLoader.PlaySfxFromKey(MO668_SoundKey.ld409_02_success);
    }
}
