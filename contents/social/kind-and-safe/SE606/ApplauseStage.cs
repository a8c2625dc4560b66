namespace Tovana.Contents.Social.SE606.Scripts;

/// <summary>Somebody has danced, and all clap.</summary>
public sealed class ApplauseStage : SE606_Stage
{
    private const float NearSeconds = 2;

    protected override async Task Happen()
    {
        hero.State.Set(0, "dance", loop: true);
        await Say(SE606_SoundKey.narr_5);
        hero.State.Set(0, "arms_up", loop: true);
        SoundLoader.PlaySfxFromKey(SE606_SoundKey.fanfare);
        SoundLoader.PlaySfxFromKey(SE606_SoundKey.clap);
        await LookAtFace(SE606_SoundKey.girl_narr_0, NearSeconds);
        hero.State.Set(0, "idle", loop: true);
    }
}
