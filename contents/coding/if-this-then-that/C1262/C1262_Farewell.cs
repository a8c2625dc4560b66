namespace Tovana.Contents.Coding.C1262;

/// <summary>Ray says thank you, and Vezez comes to clap.</summary>
public sealed class C1262_Farewell : StageBase
{
    private const float ComeSeconds = 1, ClapSeconds = 1.5f, Rise = 660;

    public Ray ray = null!;
    public SkeletonRenderer vezez = null!;

    protected override async Task Run()
    {
        CommandEntry.BeginMusic();
        await Say(C1262_SoundKey.kr_c1262_na2_18);
        await vezez.Node.MoveBy(new(0, Rise), ComeSeconds).Finished(Visit);
        ray.IsQuiet = true;
        await Say(C1262_SoundKey.kr_c1262_pc_02);
        SoundLoader.PlaySfxFromKey(C1262_SoundKey.lm601_04_clap_01);
        vezez.State.Set(0, "clap", loop: true);
        ray.Figure.State.Set(0, "dance", loop: true);
        await Pause(ClapSeconds);
        vezez.State.Set(0, "greeting", loop: true);
        await Say(C1262_SoundKey.kr_c1262_pc_03_1);
        CompleteStage();
    }
}
