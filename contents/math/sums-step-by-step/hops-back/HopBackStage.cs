namespace Tovana.Contents.Math.HopsBack;

/// <summary>Somebody turns round and hops back to a thing. The sum is written down when the hops are done.</summary>
public abstract class HopBackStage : SumHopStage
{
    private const float Breath = 1, StartSeconds = 1.6f, HopsSeconds = 2, Swelling = 1.4f, ShakeSeconds = 0.6f;

    /// <summary>After so many wrong answers in a row the way is counted.</summary>
    private const int MissesUntilCount = 3;

    /// <summary>The key of what is said of the thing, if anything.</summary>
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
        var untilNext = new CancellationTokenSource();
        using var answered = StageResult!.tryCount.Skip(1).Subscribe(_ =>
        {
            untilNext.Cancel();
            var misses = StageResult.consecutiveWrongCount.Value;
            Speak(isRight: misses == 0);
            if (misses != MissesUntilCount)
                return;
            untilNext = CancellationTokenSource.CreateLinkedTokenSource(Visit);
            PlayUntil(() => CountBack(untilNext.Token), untilNext.Token).Forget();
        });
        await base.Ask();
    }

    /// <summary>Nothing is counted any more.</summary>
    protected void HideHops()
    {
        foreach (var hop in Line.Arcs)
            hop.IsSwitchedOn = false;
    }

    /// <summary>Each number on the way is shown and said, but the last one: that is for the child to find. Its next answer ends it.</summary>
    private async Task CountBack(CancellationToken token)
    {
        // The wrong answer shakes first.
        await Pause(ShakeSeconds);
        await SoundLoader.Quiet(token);
        for (var number = From; number > To; number--)
        {
            await GoTo(islands[number]);
            islands[number].Number.Show(number);
            islands[number].Number.Node.Pulse(Swelling);
            await Pause(MathF.Max(LeastCount, SpokenNumber.Say(number)));
        }
        await GoTo(Here);
        Here.Number.Node.Pulse(Swelling, times: 2);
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
