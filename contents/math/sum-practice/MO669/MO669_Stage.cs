namespace Tovana.Contents.Math.MO669.Scripts;

/// <summary>A balance leans. A few steps further on the child finds out what is missing, and then the balance becomes level.</summary>
public sealed class MO669_Stage : TrovikStageBase
{
    /// <summary>How far it is from the balance to the board on which the sum is solved.</summary>
    public const float Way = Backdrop.Width;

    private const float WaySeconds = 1, FadeSeconds = 1, CardSeconds = 0.6f, SumSeconds = 0.6f, SecondsToLook = 3, Breath = 0.5f, SecondsAfterNumber = 0.4f;

    /// <summary>From this stage on the child looks for what is missing in the written sum, not on the pan.</summary>
    private const int Written = 2;

    public MO669_Sum sum = null!;

    /// <summary>What passes by while the friend walks.</summary>
    public Node world = null!;

    public MO669_Balance balance = null!;

    /// <summary>The sum beside the balance, and the one that is solved.</summary>
    public TrovikNumberFormula presentedEquation = null!, interactableEquation = null!;

    /// <summary>The things of the left side, to be counted.</summary>
    public TenTrays trays = null!;

    /// <summary>The second number in two parts, where the way leads by ten.</summary>
    public TrovikNumberSplitBranch? parts;

    /// <summary>What the left side leads to.</summary>
    public NumberBox branch = null!;

    /// <summary>The lines to it, and from it to the number that is missing.</summary>
    public SplitLine toBranch = null!;
    public SplitLine[] finalLines = [];

    /// <summary>What is told of the balance, said before a number shall fall apart and when it shall, asked at last, and told at the end.</summary>
    public string story = "", splitReason = "", splitTask = "", finalTask = "", ending = "";

    private NumberBox Mystery => interactableEquation.Answers[sum.Unknown];

    protected override string TouchedKey => branch.Look == TileLook.Asked ? MO669_SoundKey.mn452_insectsuccess_01 : base.TouchedKey;

    protected override string ClearedKey => MO669_SoundKey.mn415_clear_4;

    protected override float SecondsToCover => 0;

    protected override void OnCreate()
    {
        foreach (var equation in new[] { presentedEquation, interactableEquation })
            for (var i = 0; i < equation.Answers.Count; i++)
                equation.Answers[i].Show(i == sum.Unknown ? TileLook.Asked : TileLook.Plain);
        branch.Node.IsSwitchedOn = false;
    }

    protected override async Task StartStageAsync()
    {
        await balance.Lean();
        PointOutMystery().Forget();
        await Say(story);
        await Pause(Breath);
        await Explain(sum.Question, presentedEquation.Parts);
        presentedEquation.Node.ExFadeActive(false, SumSeconds);
        await Walk(-Way);
        await Introduce();
        if (parts is not null)
            await Split(parts);
        await FindBranch();
        await FindMystery();
        Rewind();
        await Pause(FadeSeconds);
        await Explain(sum.Text, interactableEquation.Parts);
        await Walk(0);
        await Pause(Breath);
        presentedEquation.Answers[sum.Unknown].Show(TileLook.Plain);
        presentedEquation.Node.ExFadeActive(true, SumSeconds);
        await Pause(SumSeconds + Breath);
        await balance.SetHorizontal();
        friend!.State.Set(0, "clear", loop: true);
        await Say(ending);
        await Pause(Breath);
    }

    private async Task PointOutMystery()
    {
        if (Index >= Written)
        {
            presentedEquation.Answers[sum.Unknown].Node.Pulse(1.2f, 1, times: 2);
            return;
        }
        await Pause(SecondsToLook);
        balance.HighlightQuestion();
    }

    /// <summary>The number that the child touches falls apart, so that the other one can become ten.</summary>
    private async Task Split(TrovikNumberSplitBranch parts)
    {
        var whole = interactableEquation.Questions[1];
        interactableEquation.Questions[0].Node.Pulse(1.2f, 1, times: 2);
        await Say(splitReason);
        whole.Show(TileLook.Marked);
        Show(TileLook.Asked);
        await parts.Show();
        await Pause(CardSeconds);
        await Ask<NumberBox>(splitTask, isShown: true, isRight: false, whole);
        SoundLoader.PlaySfxFromKey(MO669_SoundKey.mn452_insectsuccess_01);
        Celebrate(whole.Node);
        Show(TileLook.Marked);
        await Explain(sum.Split, whole.Node, parts.First.Node, parts.Second.Node);
        await Pause(SecondsAfterNumber);
        whole.Show(TileLook.Plain);
        Show(TileLook.Plain);
        whole.SetPale(true);
        parts.Second.SetPale(true);

        void Show(TileLook look)
        {
            parts.First.Show(look);
            parts.Second.Show(look);
        }
    }

    private async Task FindBranch()
    {
        NumberBox[] terms = [interactableEquation.Questions[0], parts?.First ?? interactableEquation.Questions[1]];
        foreach (var term in terms)
            term.Show(TileLook.Marked);
        // Only one question mark is meant now.
        Mystery.SetPale(true);
        branch.Show(TileLook.Asked);
        branch.Node.ExFadeActive(true, CardSeconds);
        var line = toBranch.Draw();
        if (parts is not null)
            await trays.FillUp(0);
        HearBrought(sum.BranchQuestion, [branch], terms);
        await Find(sum.BranchQuestion, [terms[0].Node, terms[1].Node, branch.Node], MO669_SoundKey.BrightMark, branch);
        await Task.WhenAll(line, Pause(SecondsAfterNumber));
        foreach (var term in terms)
        {
            term.Show(TileLook.Plain);
            term.SetPale(true);
        }
    }

    private async Task FindMystery()
    {
        var known = interactableEquation.Answers[1 - sum.Unknown];
        known.Show(TileLook.Marked);
        Mystery.SetPale(false);
        parts?.Second.Show(TileLook.Marked);
        parts?.Second.SetPale(false);
        var lines = Draw();
        HearBrought(sum.Missing, [Mystery], [.. interactableEquation.Questions, known, branch]);
        await Find(finalTask, [branch.Node, parts?.Second.Node ?? known.Node, Mystery.Node], MO669_SoundKey.kr_mo669_na7_51, Mystery);
        await Task.WhenAll(lines, Pause(SecondsAfterNumber));

        async Task Draw()
        {
            foreach (var line in finalLines)
                await line.Draw();
        }
    }

    /// <summary>The numbers of the sum swell one after the other, at last the one that is missing.</summary>
    private async Task Introduce()
    {
        var seconds = SoundLoader.PlayFromKey(MO669_SoundKey.kr_mo669_na7_15);
        NumberBox[] numbers = [.. interactableEquation.Questions, interactableEquation.Answers[1 - sum.Unknown], Mystery];
        foreach (var number in numbers)
        {
            number.Node.Pulse(1.2f, 1);
            await Pause(seconds / numbers.Length);
        }
    }

    /// <summary>Only the sum is left; the way to it goes.</summary>
    private void Rewind()
    {
        foreach (var gone in finalLines.Select(static line => line.Node).Append(toBranch.Node).Append(branch.Node))
            gone.ExFadeActive(false, FadeSeconds);
        parts?.Node.ExFadeActive(false, FadeSeconds);
        foreach (var number in interactableEquation.Questions.Concat<NumberBox>(interactableEquation.Answers))
        {
            number.Show(TileLook.Plain);
            number.SetPale(false);
        }
    }

    private async Task Walk(float to)
    {
        var figure = friend!;
        figure.Node.LocalScale = new(to < 0 ? 1 : -1, 1, 1);
        figure.State.Set(0, "walk", loop: true);
        SoundLoader.PlaySfxFromKey(MO669_SoundKey.mm501_walk2_4);
        await world.MoveLocalXTo(to, WaySeconds).Ease(Ease.InOutQuad).Finished(Lifetime.Token);
        figure.Node.LocalScale = Vector3.One;
        figure.State.Set(0, "idle", loop: true);
    }
}
