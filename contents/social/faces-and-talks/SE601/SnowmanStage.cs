namespace Tovana.Contents.Social.SE601.Scripts;

/// <summary>The sun melts a boy's snowman, and a friend helps him to build a new one.</summary>
public sealed class SnowmanStage : SE601_Stage
{
    private const float MeltSeconds = 2, BuildSeconds = 1.6f, Taller = 1.35f;

    /// <summary>It stands on its foot, and so does what is left of it.</summary>
    public Node snowman = null!, puddle = null!;

    public Vector3 place;

    protected override async Task Happen()
    {
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(SE601_SoundKey.melt);
        snowman.ScaleTo(new Vector3(0.8f, 0, 1), MeltSeconds);
        puddle.IsSwitchedOn = true;
        puddle.ScaleTo(1, MeltSeconds).From(new Vector3(0.3f));
        await Pause(MeltSeconds / 2);
        hero.Feel(mood);
        await Say(SE601_SoundKey.snowman);
        await Pause(0.4f);
    }

    protected override async Task GoOn()
    {
        await Task.WhenAll(other.Go(place, Gait.Walk, Visit), Say(SE601_SoundKey.again));
        foreach (var one in new[] { hero, other })
            one.State.Set(0, "dig", loop: true);
        SoundLoader.PlaySfxFromKey(SE601_SoundKey.build);
        puddle.ExFadeActive(false, BuildSeconds / 2);
        await snowman.ScaleTo(Taller, BuildSeconds).Ease(Ease.OutBack).Finished(Visit);
        foreach (var one in new[] { hero, other })
            one.State.Set(0, "idle", loop: true);
        await Task.WhenAll(Laugh(1), Say(SE601_SoundKey.kr_se601_ch_02));
    }

    protected override void OnCreate() => puddle.IsSwitchedOn = false;
}
