namespace Tovana.Contents.Coding.C0861;

/// <summary>The other dogs come, and all are merry together.</summary>
public sealed class C0861_Farewell : StageBase
{
    private const float ClapSeconds = 2;

    public DogRun run = null!;
    public SkeletonRenderer bimo = null!;

    protected override async Task Run()
    {
        CommandEntry.BeginMusic();
        await run.Stop(Visit);
        await Say(C0861_SoundKey.BimoOutroNar1);
        await Task.WhenAll(run.Gather(Visit), Say(C0861_SoundKey.BimoOutroNar2));
        SoundLoader.PlaySfxFromKey(C0861_SoundKey.BimoClap);
        run.Dog.State.Set(0, "clear", loop: true);
        bimo.State.Set(0, "clap", loop: true);
        await Pause(ClapSeconds);
        SoundLoader.PlaySfxFromKey(C0861_SoundKey.BoriBark);
        bimo.State.Set(0, "greeting", loop: true);
        await Say(C0861_SoundKey.LectureOutroNar);
        CompleteStage();
    }
}
