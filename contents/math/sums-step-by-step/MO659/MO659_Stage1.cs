namespace Tovana.Contents.Math.MO659.Scripts;

/// <summary>The child finds what a number lacks to ten, then what is left of the other one: that makes the answer easy.</summary>
public sealed class MO659_Stage1 : TrovikStageBase
{
    private const float BreathSeconds = 0.5f, LookSeconds = 1;

    public MO659_Sum sum = null!;
    public string story = "";
    public TrovikNumberFormula formula = null!;

    /// <summary>What is counted.</summary>
    public TenTrays trays = null!;

    /// <summary>The two parts of the smaller number, the ten, and what comes to it at last.</summary>
    public TrovikNumberSplitBranch parts = null!;
    public NumberBox toTen = null!, rest = null!, ten = null!, last = null!;
    public Node plus = null!;
    public SplitLine toTenLine = null!, lastLine = null!;

    /// <summary>The two numbers themselves, where the child shall say which one becomes ten.</summary>
    public AnswerRow? bigClick;
    public AnswerRow firstClick = null!, secondClick = null!;

    private NumberBox Big => formula.Questions[sum.SplitsFirst ? 1 : 0];

    private NumberBox Small => formula.Questions[sum.SplitsFirst ? 0 : 1];

    protected override bool KeepsMistakes => false;

    protected override string ClearedKey => MO659_SoundKey.MM413_cleaned_up_1;

    protected override bool RingsAtEnd => true;

    protected override void OnCreate()
    {
        foreach (var later in new[] { ten.Node, last.Node, plus })
            later.IsSwitchedOn = false;
        toTen.Show(TileLook.Asked);
        rest.Show(TileLook.Asked);
    }

    protected override async Task StartStageAsync()
    {
        // Later sums are seen that long before they are told of, too.
        if (IsFirstStage)
            await Pause(LookSeconds);
        friend!.State.PlayOnce("greeting");
        await Explain(story, formula.Questions[0].Node, formula.Questions[1].Node);
        await Pause(BreathSeconds);
        await Explain(sum.Question, formula.Parts);
        if (IsFirstStage)
            await Say(MO659_SoundKey.kr_mo659_na7_02);
        await Pause(BreathSeconds);
        if (bigClick is not null)
        {
            using (StageResult!.tryCount.Skip(1).Subscribe(static _ => SoundLoader.PlaySfxFromKey(MO659_SoundKey.mo503_03_touch)))
                await Find(bigClick, MO659_SoundKey.kr_mo659_na7_35, MO659_SoundKey.AlmostFull, Big, formula.Questions[0], formula.Questions[1]);
        }
        await MakeTen();
        await FindRest();
        await Explain(sum.Last, ten.Node, last.Node, formula.Answers[0].Node);
        Small.SetPale(false);
        await Task.WhenAll(Explain(sum.Text, formula.Parts), ShowResult());
    }

    /// <summary>The result turns up when it is named, at the end of the sum.</summary>
    private async Task ShowResult()
    {
        await Pause(SoundLoader.GetAudioClipLengthFromKey(sum.Text) * (formula.Parts.Count - 1) / formula.Parts.Count);
        formula.Answers[0].Show(TileLook.Marked);
        Burst(formula.Answers[0].Node);
        SoundLoader.PlaySfxFromKey(MO659_SoundKey.mn412_step_clear__2_2);
        friend!.State.Set(0, "clear", loop: true);
    }

    /// <summary>The smaller number falls apart: so much of it goes to the bigger one.</summary>
    private async Task MakeTen()
    {
        Big.Show(TileLook.Marked);
        await parts.Show(toTen);
        await Pause(LookSeconds);
        await toTenLine.Draw();
        Appear(ten);
        // Some want to fill the gaps themselves, and haven't said yet how many that takes.
        trays.Listen(sum.SplitsFirst ? 0 : 1, () => toTen.Look == TileLook.Asked, static _ =>
        {
            SoundLoader.PlaySfxFromKey(MO659_SoundKey.mo503_03_touch);
            SoundLoader.PlayFromKeyIfNotSaying(MO659_SoundKey.HowManyGoOver);
        });
        await Find(firstClick, sum.TenQuestion, "", toTen, Big, toTen, ten);
        await trays.FillUp(sum.SplitsFirst ? 1 : 0);
        await Explain(sum.TenSum, Big.Node, toTen.Node, ten.Node);
    }

    private async Task FindRest()
    {
        await parts.Show(rest);
        await Find(secondClick, sum.RestQuestion, "", rest, Small, toTen, rest);
        await Pause(BreathSeconds);
        await Explain(sum.Split, Small.Node, toTen.Node, rest.Node);
        Small.SetPale(true);
        await lastLine.Draw();
        plus.IsSwitchedOn = true;
        Appear(last);
        formula.Answers[0].Show(TileLook.Asked);
        await Pause(LookSeconds);
    }

    /// <summary>A number shines in its place, also where a question mark was.</summary>
    private void Found(NumberBox box)
    {
        box.Show(TileLook.Marked);
        box.Node.Pulse(1.2f);
        Burst(box.Node);
    }

    private void Appear(NumberBox box)
    {
        box.Node.IsSwitchedOn = true;
        box.Show(TileLook.Marked);
        box.Node.Pulse();
    }

    /// <param name="why">The key of what is said of a wrong answer; without it the child hears what that makes.</param>
    /// <param name="found">Where the right answer shines as soon as it is touched.</param>
    private async Task Find(AnswerRow answers, string question, string why, NumberBox found, params IEnumerable<NumberBox> boxes)
    {
        using var right = StageResult!.correctCount.Skip(1).Subscribe(_ => Found(found));
        await Find(answers, question, _ => why, friend!, (MO659_SoundKey.d0262_04_smalldown, MO659_SoundKey.c0361_12_blockfail), [.. boxes.Select(static box => box.Node)]);
    }
}
