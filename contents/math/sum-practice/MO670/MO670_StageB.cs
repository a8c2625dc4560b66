namespace Tovana.Contents.Math.MO670.Scripts;

/// <summary>The last sum becomes two: what the first one leaves is where the second one begins.</summary>
public sealed class MO670_StageB : MO670_Stage
{
    private const float Seconds = 1, Way = 300;

    /// <summary>The sum as a whole, and the two that it is made of.</summary>
    public Node whole = null!, steps = null!;

    public TrovikNumberFormula first = null!, second = null!;

    /// <summary>Carries the first answer to the second sum.</summary>
    public SplitLine carry = null!;

    protected override void OnCreate()
    {
        steps.IsSwitchedOn = false;
        second.Questions[0].Show(TileLook.Empty);
    }

    protected override async Task StartStageAsync()
    {
        await Introduce();
        SoundLoader.PlaySfxFromKey(MO670_SoundKey.mn618_poing_2);
        await Swap(whole, steps, Way);
        await Say(MO670_SoundKey.kr_mo670_bi_43);
        await Solve(first, 1, sum.FirstQuestion, sum.First);
        SoundLoader.PlaySfxFromKey(MO670_SoundKey.mm501_walk2_4);
        await carry.Draw();
        second.Questions[0].Show(TileLook.Marked);
        await Say(MO670_SoundKey.kr_mo670_bi_45);
        await Solve(second, 2, sum.SecondQuestion, sum.Second);
        row.Answer.Show(TileLook.Marked);
        column.Answer.Show(TileLook.Marked);
        await Swap(steps, whole, -Way);
        await ExplainBoth(sum.Text, 0, 1, 2, 4);
        await bimo.ShowWithSmile();
        await Say(ending);
    }

    private async Task Solve(TrovikNumberFormula formula, int step, string question, string solved)
    {
        await things.Play(step);
        formula.Answers[0].Show(TileLook.Asked);
        HearBrought(question, formula.Answers, formula.Questions);
        await FindNumber(question, formula.Parts, formula.Answers[0]);
        await Explain(solved, formula.Parts);
    }

    /// <summary>One page goes up or down, and the next one comes after it.</summary>
    private async Task Swap(Node page, Node next, float way)
    {
        next.LocalPosition = new(0, -way, 0);
        page.MoveLocalYTo(way, Seconds);
        next.MoveLocalYTo(0, Seconds);
        page.ExFadeActive(false, Seconds * 0.6f);
        next.ExFadeActive(true, Seconds);
        await Pause(Seconds);
        // Now that all of it is there, its posts stand behind whoever comes up.
        next.Get<SortingGroup>()?.Destroy();
    }
}
