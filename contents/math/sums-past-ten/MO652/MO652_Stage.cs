namespace Tovana.Contents.Math.MO652.Scripts;

/// <summary>Vezo hops on to a flag. Where that is more than ten places away, a rocket takes him over the first ten.</summary>
public sealed class MO652_Stage : TensHopStage
{
    private const float FlySeconds = 1.4f;

    public ParticleSystem clearParticle = null!;

    /// <summary>The keys of what Vezo says first, and of what the child shall do with the button for ones.</summary>
    public string opening = "", task = "";

    protected override string TensKey => MO652_SoundKey.Rocket;

    protected override string TaskKey => task;

    protected override async Task Begin()
    {
        await LookAhead(opening);
        // The button comes.
        SoundLoader.PlaySfxFromKey(SumHops_SoundKey.mn607_09_whoosh);
    }

    protected override async Task Leap(Island next)
    {
        if (Stride == 1)
        {
            await base.Leap(next);
            return;
        }
        Follow(next, FlySeconds);
        SoundLoader.PlaySfxFromKey(MO652_SoundKey.c0761_cloth3_3);
        await hero.Rocket(next.Landing.Position, FlySeconds);
        Line.Arrive(Line.At + Stride);
    }

    /// <summary>He has the flag now.</summary>
    protected override Task Ask()
    {
        SoundLoader.PlaySfxFromKey(SumHops_SoundKey.mn412_step_clear__2_2);
        StageResult!.wrongCount.Skip(1).Subscribe(static _ => SoundLoader.PlaySfxFromKey(MO652_SoundKey.kr_l_mm_07_2)).AddTo(this);
        return base.Ask();
    }

    protected override async Task Finish()
    {
        clearParticle.PlayOnce(hero.Node.Position);
        if (!IsLastStage)
            SoundLoader.PlaySfxFromKey(SumHops_SoundKey.mn407_05_clear);
        await Say(MO652_SoundKey.Flag[Index]);
        await Pause(0.8f);
    }
}
