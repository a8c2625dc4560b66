namespace Tovana.Contents.Math.MO670.Scripts;

/// <summary>The sum stands there twice, in a row and below each other. What the child finds in one is found in the other, too.</summary>
public sealed class MO670_StageA : MO670_Stage
{
    private const int TakingAway = 3;

    /// <summary>The share of the line after which it names the first two numbers.</summary>
    private const float BeforeFirstTwo = 0.7f;

    private const float SecondsToRestore = 0.8f;

    /// <summary>Whether this is a new kind of sum.</summary>
    private bool IsNew => IsFirstStage || Index == TakingAway;

    protected override async Task StartStageAsync()
    {
        if (IsNew)
            await Introduce();
        else
            await Tell();
        if (IsNew)
            await PointOutFirstTwo();
        await FirstStep();
        await SecondStep();
        row.Restore();
        column.Restore();
        SoundLoader.PlaySfxFromKey(MO670_SoundKey.mn452_insectsuccess_01);
        await Pause(SecondsToRestore);
        await ExplainBoth(sum.Text, 0, 1, 2, 4);
        if (Index != 1)
            await bimo.ShowWithSmile();
        await Say(ending);
    }

    /// <summary>They light up in the row, and then in the column.</summary>
    private async Task PointOutFirstTwo()
    {
        var seconds = SoundLoader.PlayFromKey(MO670_SoundKey.kr_mo670_bi_03);
        await Pause(seconds * BeforeFirstTwo);
        LightUp(row);
        await Pause(seconds * (1 - BeforeFirstTwo));
        LightUp(column);
        await Say(MO670_SoundKey.kr_mo670_bi_12);

        static void LightUp(MO670_Notation notation)
        {
            notation.Show(TileLook.Marked, 0, 1);
            notation.Boxes[0].Node.Pulse(Swelling, 1);
            notation.Boxes[1].Node.Pulse(Swelling, 1);
        }
    }

    private async Task FirstStep()
    {
        SoundLoader.PlaySfxFromKey(TrovikMathOperationCommonSound.MM413_pluck_4);
        var coming = Task.WhenAll(row.ShowBranch(), column.ShowBranch(), things.Play(1));
        HearBrought(sum.FirstQuestion, [row.Branch, column.Branch], [.. row.Boxes.Take(3), .. column.Boxes.Take(3)]);
        TellAndAsk(() => ExplainBoth(sum.FirstQuestion, 0, 1, 3), MO670_SoundKey.kr_mo670_bi_04);
        await FindNumber(row.Branch, column.Branch);
        await coming;
        await ExplainBoth(sum.First, 0, 1, 3);
    }

    private async Task SecondStep()
    {
        await column.Collapse();
        foreach (var notation in new[] { row, column })
        {
            notation.Show(TileLook.Marked, 2);
            notation.Show(TileLook.Asked, 4);
        }
        var leadOn = Task.WhenAll(row.LeadOn(), things.Play(2));
        HearBrought(sum.SecondQuestion, [row.Answer, column.Answer], [row.Branch, column.Branch]);
        TellAndAsk(AskSecond, MO670_SoundKey.kr_mo670_bi_04);
        await FindNumber(row.Answer, column.Answer);
        await leadOn;
    }

    private async Task AskSecond()
    {
        if (IsFirstStage)
            await Say(MO670_SoundKey.kr_mo670_bi_05);
        await ExplainBoth(sum.SecondQuestion, 3, 2, 4);
    }
}
