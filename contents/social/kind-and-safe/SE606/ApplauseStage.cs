namespace Tovana.Contents.Social.SE606.Scripts;

/// <summary>Somebody has danced, and all clap.</summary>
public sealed class ApplauseStage : SE606_Stage
{
    private const float NearSeconds = 2, ClapSeconds = 2.5f;

    protected override async Task Happen()
    {
        hero.State.Set(0, "dance", loop: true);
        await Say(SE606_SoundKey.narr_5);
        hero.State.Set(0, "arms_up", loop: true);
        SoundLoader.PlaySfxFromKey(SE606_SoundKey.fanfare);
        // It grows silent before anybody is asked.
        var silence = SoundLoader.PlaySfxLoopFromKey(SE606_SoundKey.clap)?.FadeAway(ClapSeconds).Finished(Visit) ?? Task.CompletedTask;
        await LookAtFace(SE606_SoundKey.girl_narr_0, NearSeconds);
        await silence;
        hero.State.Set(0, "idle", loop: true);
    }
}
