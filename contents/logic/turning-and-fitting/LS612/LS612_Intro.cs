namespace Tovana.Contents.Logic.LS612;

/// <summary>Bimo has five toys, and hides them.</summary>
public sealed class LS612_Intro : StageBase
{
    private const float Apart = 0.15f, FadeSeconds = 0.3f;

    public SkeletonRenderer hero = null!;

    public Node[] toys = [];

    protected override async Task Run()
    {
        await Say(LS612_SoundKey.kr_l_3bi_02);
        hero.State.Set(0, "laugh", loop: true);
        var line = Say(LS612_SoundKey.kr_l_3bi_03);
        await Pause(1.5f);
        foreach (var toy in toys)
        {
            SoundLoader.PlaySfxFromKey(LS612_SoundKey.c0562_pop_up_object_3);
            toy.ExFadeActive(false, FadeSeconds);
            await Pause(Apart);
        }
        await line;
        CompleteStage();
    }
}
