namespace Tovana.Contents.Math.MO691.Scripts;

/// <summary>A kangaroo hops back to her baby. In the first stage one sees how she has got so far away.</summary>
public sealed class MO691_Stage : SumHopStage
{
    private const float LookSeconds = 0.6f, SecondsToGoOn = 5;

    public SkeletonRenderer baby = null!;
    public ParticleSystem particle = null!;

    protected override string TaskKey => Index < 2 ? MO691_SoundKey.kr_mo691_na3_02 : MO691_SoundKey.kr_mo691_na3_03;

    protected override async Task Introduce()
    {
        if (IsFirstStage)
            await HopAway();
        else
        {
            baby.State.PlayOnce("jump");
            await LookAhead(MO691_SoundKey.Mama);
        }
        LookBackwards();
    }

    /// <summary>The question comes first.</summary>
    protected override void Give(string task) =>
        TellAndAsk(() => Explain(QuestionKey, islands[From].Number.Node, hero.Node, baby.Node), task);

    protected override void Land()
    {
        base.Land();
        if (IsThere)
            SoundLoader.PlaySfxFromKey(MO691_SoundKey.mn412_step_clear__2_2);
        else
            AskToGoOn(AreaNumber).Forget();
    }

    protected override async Task Finish()
    {
        particle.PlayOnce(baby.Node.Position);
        baby.State.Set(0, "clear", loop: true);
        SoundLoader.PlaySfxFromKey(SumHops_SoundKey.mn407_05_clear);
        await Say(MO691_SoundKey.kr_mo691_na3_04);
        await Pause(1);
    }

    /// <summary>On the posts she hops away from the baby, until she notices that it isn't there.</summary>
    private async Task HopAway()
    {
        Line.StandAt(islands.PlaceOf(To));
        await Explain(MO691_SoundKey.Hopping, hero.Node, baby.Node);
        while (AreaNumber < From)
        {
            Follow(islands[AreaNumber + 1], LookSeconds);
            SoundLoader.PlaySfxFromKey(HopSounds.Leap);
            hero.Figure.State.PlayOnce("jump");
            await Line.Leap(1);
        }
        Line.StandAt(Line.At);
        SoundLoader.PlaySfxFromKey(MO691_SoundKey.c0461_01_skid);
        hero.Figure.State.PlayOnce("surprise");
        await Say(MO691_SoundKey.kr_mo691_na3_01);
    }

    /// <summary>Whoever counts the post on which she begins stops one hop too early, and waits.</summary>
    private async Task AskToGoOn(int landed)
    {
        await Pause(SecondsToGoOn);
        if (AreaNumber == landed)
            SoundLoader.PlayFromKeyIfNonePlaying(MO691_SoundKey.NotYet);
    }

    private void LookBackwards() => hero.Node.LocalScale = new(-1, 1, 1);
}
