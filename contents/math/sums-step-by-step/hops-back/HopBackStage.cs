namespace Tovana.Contents.Math.HopsBack;

/// <summary>Somebody turns round and hops back to a thing. The sum is written down when the hops are done.</summary>
public abstract class HopBackStage : SumHopStage
{
    private const float Breath = 1, StartSeconds = 1.6f, HopsSeconds = 2, Swelling = 1.4f;

    /// <summary>The key of what is said of the thing.</summary>
    public string lost = "";

    protected override float LeastCount => 1;

    protected override void OnCreate()
    {
        base.OnCreate();
        formula.Node.IsSwitchedOn = false;
    }

    protected override async Task Introduce()
    {
        await TurnRound();
        await LookAhead(lost);
    }

    protected override async Task Ask()
    {
        SoundLoader.PlaySfxFromKey(SumHops_SoundKey.mn412_step_clear__2_2);
        await Retell();
        formula.Node.PopUp();
        using var answered = StageResult!.tryCount.Skip(1).Subscribe(_ => Speak(isRight: StageResult.consecutiveWrongCount.Value == 0));
        await base.Ask();
    }

    /// <summary>Nothing is counted any more.</summary>
    protected void HideHops()
    {
        foreach (var hop in Line.Arcs)
            hop.IsSwitchedOn = false;
    }

    /// <summary>The hero is glad or astonished at an answer, and is heard to be.</summary>
    private static void Speak(bool isRight) => SoundLoader.PlaySfxFromKey(isRight ? SumHops_SoundKey.success_cha : SumHops_SoundKey.fail_cha);

    /// <summary>The number where the way began and that of the hops are told, and swell: from them the sum is made.</summary>
    private async Task Retell()
    {
        var line = $"We started at {NumberWords.Of(From)}, and took {NumberWords.Of(From - To)} hops back.";
        await Task.WhenAll(SoundLoader.Learn([(line, line)]), Pause(Breath));
        await GoTo(islands[From]);
        var seconds = SoundLoader.PlayFromKey(line);
        islands[From].Number.Node.Pulse(Swelling, times: 2);
        await Pause(StartSeconds);
        await GoTo(Here);
        Line.Arcs[^1].Pulse(Swelling, times: 2);
        await Pause(MathF.Max(HopsSeconds, seconds - StartSeconds));
    }
}
