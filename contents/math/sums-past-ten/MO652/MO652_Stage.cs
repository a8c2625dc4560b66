namespace Tovana.Contents.Math.MO652.Scripts;

/// <summary>Vezo hops on to a flag. Where that is more than ten places away, a rocket takes him over the first ten.</summary>
public sealed class MO652_Stage : TensHopStage
{
    private const float FlySeconds = 1.6f, HopSeconds = 0.8f, SecondsAtFlag = 2, TravelSeconds = 2.5f, BreathSeconds = 1.5f;

    public ParticleSystem clearParticle = null!;

    /// <summary>The keys of what Vezo says first, and of what the child shall do with the button for ones.</summary>
    public string opening = "", task = "";

    protected override string TensKey => MO652_SoundKey.Rocket;

    protected override string TaskKey => task;

    protected override string RightKey => SumHops_SoundKey.d0262_04_smalldown;

    protected override (string Leap, string Landing) HopSounds => Stride == 1 ? base.HopSounds : (MO652_SoundKey.c0761_cloth3_3, base.HopSounds.Landing);

    protected override float LeastCount => 1;

    private bool IsFar => To - From > 10;

    /// <summary>First one sees the flag, and he looks for it on the wrong side. The sum is written down when he is there.</summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        formula.Node.IsSwitchedOn = false;
        LookAtOnce(ViewOf(islands[To].Node.Position.X));
        hero.Node.LocalScale = new(-1, 1, 1);
    }

    protected override async Task Begin()
    {
        prize!.Node.Pulse(1.3f, 1, 2);
        if (IsFar)
            await ComeBack();
        await Say(opening);
        await Pause(BreathSeconds);
        await TurnRound();
        if (IsFar)
            await Pause(BreathSeconds);
        // The button comes.
        SoundLoader.PlaySfxFromKey(SumHops_SoundKey.mn607_09_whoosh);
    }

    protected override async Task Leap(Island next)
    {
        if (Stride == 1)
        {
            await Leap(next, HopSeconds);
            return;
        }
        Follow(next, FlySeconds);
        await hero.Rocket(next.Landing.Position, FlySeconds);
        Line.Arrive(Line.At + Stride);
    }

    /// <summary>Ends when he can be seen.</summary>
    private async Task ComeBack()
    {
        await Pause(SecondsAtFlag);
        Follow(Here, TravelSeconds);
        await Pause(BreathSeconds);
    }

    /// <summary>He has the flag now.</summary>
    protected override async Task Ask()
    {
        SoundLoader.PlaySfxFromKey(SumHops_SoundKey.mn412_step_clear__2_2);
        StageResult!.wrongCount.Skip(1).Subscribe(static _ => SoundLoader.PlaySfxFromKey(MO652_SoundKey.kr_l_mm_07_2)).AddTo(this);
        StageResult.correctCount.Skip(1).Subscribe(static _ => SoundLoader.PlaySfxFromKey(MO652_SoundKey.kr_c_mn_17)).AddTo(this);
        await Tell(islands[From], islands[From].Number.Node, From, 2);
        await Tell(Here, Line.Arcs[^1], Gone, 1);
        formula.Node.PopUp();
        await base.Ask();
    }

    /// <summary>What the sum is made of: where he began, and how far he has come.</summary>
    private async Task Tell(Island where, Node number, int count, float seconds)
    {
        await GoTo(where, seconds);
        number.Pulse(1.4f);
        SpokenNumber.Say(count);
        await Pause(BreathSeconds);
    }

    protected override async Task Finish()
    {
        await Pause(0.8f);
        clearParticle.PlayOnce(hero.Node.Position);
        if (!IsLastStage)
            SoundLoader.PlaySfxFromKey(SumHops_SoundKey.mn407_05_clear);
        await Task.WhenAll(Say(MO652_SoundKey.Flag[Index]), Pause(2));
    }
}
