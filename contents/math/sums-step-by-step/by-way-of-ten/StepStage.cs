namespace Tovana.Contents.Math.Steps;

/// <summary>
/// The child touches the number that is taken away, and it falls apart: one part leads to ten, and what is left then is asked for; the other
/// part leads to the answer.
/// </summary>
public class StepStage : TrovikStageBase
{
    private const float TakeSeconds = 0.45f, TakeHeight = 60, LeastCount = 0.5f;

    public StepRound round = null!;

    /// <summary>The things on the two plates: those by themselves, and the ten.</summary>
    public IReadOnlyList<Node> single = [], ten = [];

    /// <summary>"13 - 5 = 8"</summary>
    public TrovikNumberFormula formula = null!;

    /// <summary>The number that is taken away, in two parts.</summary>
    public TrovikNumberSplitBranch parts = null!;

    /// <summary>What is left after the first part, and what has still to be taken from that.</summary>
    public TrovikNumberAnswerBox between = null!;
    public TrovikNumberQuestionBox rest = null!;
    public Node minus = null!;

    /// <summary>From the whole and its first part to what is left, and from the second part to where it is taken away.</summary>
    public SplitLine toBetween = null!, toRest = null!;

    public AnswerRow answers = null!;

    private TrovikNumberQuestionBox Whole => formula.Questions[0];

    private TrovikNumberQuestionBox Taken => formula.Questions[1];

    protected override bool KeepsMistakes => false;

    /// <summary>Heard when the child touches the number that falls apart.</summary>
    protected virtual string SplitKey => Steps_SoundKey.mo613_11_getcoin01;

    /// <summary>How long each new part of the sum is seen before it is told.</summary>
    protected virtual float LookSeconds => 1;

    protected override string TouchedKey => Steps_SoundKey.mo613_11_getcoin01;

    protected override string ClearedKey => Steps_SoundKey.MM413_cleaned_up_1;

    protected override void OnCreate()
    {
        foreach (var later in new[] { between.Node, rest.Node, minus })
            later.IsSwitchedOn = false;
    }

    protected override async Task StartStageAsync()
    {
        friend!.State.PlayOnce("greeting");
        await Explain(round.Story, Whole.Node, Taken.Node);
        await Pause(LookSeconds / 2);
        await AskForTaken();
        await FallApart();
        await TakeFirst();
        await TakeRest();
        await Answer();
        await Pause(LookSeconds);
        await Explain(round.RestSum, between.Node, rest.Node, formula.Answers[0].Node);
        SetPale(true, between, rest);
        SetPale(false, Whole, Taken);
        await Pause(LookSeconds / 2);
        await Explain(round.Sum, formula.Parts);
        friend.State.Set(0, "clear", loop: true);
        if (!IsLastStage || RingsAtEnd)
            Burst(formula.Answers[0].Node);
        await Pause(LookSeconds);
    }

    /// <summary>The other number is no answer, and whoever touches it hears what it tells.</summary>
    private async Task AskForTaken()
    {
        var other = NumberGlass.Over(Whole);
        OnlyShown.Add(other, Steps_SoundKey.Whole);
        await AskAbout([Taken.Node], Steps_SoundKey.Touch, Taken);
        other.Destroy();
    }

    private async Task FallApart()
    {
        SoundLoader.PlayFromKey(SplitKey);
        await parts.Show();
        SetPale(true, Taken);
        await Pause(LookSeconds);
        await Explain(round.SplitSum, Taken.Node, parts.First.Node, parts.Second.Node);
        await Pause(LookSeconds);
    }

    private async Task TakeFirst()
    {
        parts.First.Show(TileLook.Marked);
        await Say(Steps_SoundKey.First);
        await Take(single);
        await toBetween.Draw();
        Appear(between.Node);
        await Find("", [between.Node], Steps_SoundKey.Left, between);
        await Explain(round.FirstSum, Whole.Node, parts.First.Node, between.Node);
        SetPale(true, Whole, parts.First);
        await Pause(LookSeconds);
    }

    private async Task TakeRest()
    {
        parts.Second.Show(TileLook.Marked);
        await toRest.Draw();
        Appear(minus);
        Appear(rest.Node);
        SetPale(true, parts.Second);
        await Pause(2 * LookSeconds);
        await Say(Steps_SoundKey.More);
        await Take(ten.TakeLast(round.Rest));
    }

    private async Task Answer()
    {
        var answer = formula.Answers[0];
        answer.Show(TileLook.Asked);
        answer.Node.Pulse(1.2f);
        SoundLoader.PlaySfxFromKey(Steps_SoundKey.mn607_09_whoosh);
        await Find(answers, round.Question, friend!, (TrovikMathOperationCommonSound.d0262_04_smalldown, Steps_SoundKey.c0361_12_blockfail), between.Node, rest.Node);
        answer.Show(TileLook.Marked);
    }

    /// <summary>What has been used, or isn't needed yet, is pale.</summary>
    private static void SetPale(bool isPale, params ReadOnlySpan<NumberBox> numbers)
    {
        foreach (var number in numbers)
            number.SetPale(isPale);
    }

    private static void Appear(Node thing)
    {
        thing.IsSwitchedOn = true;
        thing.Pulse();
    }

    /// <summary>They go one by one, and are counted.</summary>
    private async Task Take(IEnumerable<Node> things)
    {
        foreach (var (i, thing) in things.Index())
        {
            Remove(thing);
            await Pause(MathF.Max(LeastCount, SpokenNumber.Say(i + 1)));
        }
        await Pause(TakeSeconds);
    }

    /// <summary>One of the things is taken away: it goes to the friend.</summary>
    protected virtual void Remove(Node thing)
    {
        SoundLoader.PlaySfxFromKey(Steps_SoundKey.mo503_03_touch);
        var middle = friend!.Node.Position + new Vector3(0, friend.LocalBounds.Height * 0.6f, 0);
        thing.JumpTo(middle, TakeHeight, TakeSeconds).OnComplete(() => thing.IsSwitchedOn = false);
        friend.State.PlayOnce(round.Taking);
    }
}
