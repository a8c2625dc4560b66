namespace Tovana.Contents.Math.HopsBack;

/// <summary>Somebody turns round and hops back to a thing. The sum is written down when the hops are done.</summary>
public abstract class HopBackStage : SumHopStage
{
    private const float TurnHeight = 60, TurnSeconds = 0.35f, SwellSeconds = 0.5f;

    /// <summary>The key of what is said of the thing.</summary>
    public string lost = "";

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

    /// <summary>The number where the way began and that of the hops swell: from them the sum is made.</summary>
    protected override async Task Ask()
    {
        SoundLoader.PlaySfxFromKey(SumHops_SoundKey.mn412_step_clear__2_2);
        islands[From].Number.Node.Pulse(1.4f, SwellSeconds);
        await Pause(SwellSeconds);
        Line.Arcs[^1].Pulse(1.4f, SwellSeconds);
        formula.Node.PopUp();
        using var answered = StageResult!.tryCount.Skip(1).Subscribe(_ => Speak(isRight: StageResult.consecutiveWrongCount.Value == 0));
        await base.Ask();
    }

    /// <summary>The hero is glad or astonished at an answer, and is heard to be.</summary>
    private static void Speak(bool isRight) => SoundLoader.PlaySfxFromKey(isRight ? SumHops_SoundKey.success_cha : SumHops_SoundKey.fail_cha);

    private async Task TurnRound()
    {
        SoundLoader.PlaySfxFromKey(SumHops_SoundKey.c0161_02_jump03);
        hero.Node.LocalScale = new(-1, 1, 1);
        await hero.Node.JumpTo(hero.Node.Position, TurnHeight, TurnSeconds).Finished(Visit);
    }
}
