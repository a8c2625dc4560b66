namespace Tovana.Contents.Coding.C0266;

/// <summary>Everybody eats a warm fish bun in the snow.</summary>
public sealed class C0266_Outro : StageBase
{
    private const float MusicSeconds = 0.5f, EatSeconds = 1, ClapSeconds = 1;

    /// <summary>The baker.</summary>
    public SkeletonRenderer mini = null!;
    public IReadOnlyList<SkeletonRenderer> guests = [];

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(C0266_SoundKey.c0265_outro_02, MusicSeconds);
        mini.State.PlayOnce("happy");
        foreach (var guest in guests)
        {
            guest.Hold(FishBun.Bun, 78);
            guest.State.Set(0, "eat", loop: true);
        }
        await Pause(EatSeconds);
        await Say(C0266_SoundKey.kr_c0266_mn_17);
        mini.State.Set(0, "clap", loop: true);
        SoundLoader.PlaySfxFromKey(C0266_SoundKey.lm601_04_clap_01);
        foreach (var guest in guests)
            guest.State.Set(0, "cheer", loop: true);
        await Pause(ClapSeconds);
        CompleteStage();
    }
}
