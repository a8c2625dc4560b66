namespace Tovana.Contents.Coding.C0163;

/// <summary>Bimo claps, and the dinosaurs are merry. Now there is music, since nobody has to listen any more.</summary>
public sealed class C0163_Farewell : StageBase
{
    private const float ClapSeconds = 2;

    public Dinosaur dinosaur = null!, little = null!;
    public SkeletonRenderer bimo = null!;

    protected override async Task Run()
    {
        CommandEntry.BeginMusic();
        await Task.WhenAll(dinosaur.Take(Pose.Stands, Visit), little.Take(Pose.Stands, Visit));
        await Say(C0163_SoundKey.NarrationFinish1);
        SoundLoader.PlaySfxFromKey(C0163_SoundKey.Clap);
        bimo.State.Set(0, "clap", loop: true);
        dinosaur.Cheer();
        little.Cheer();
        await Task.WhenAll(Pause(ClapSeconds), Call());
        bimo.State.Set(0, "greeting", loop: true);
        await Say(C0163_SoundKey.NarrationFinish2);
        CompleteStage();

        // First the big one, and then the little one.
        async Task Call()
        {
            await Pause(SoundLoader.PlaySfxFromKey(C0163_SoundKey.AnimalSound1));
            SoundLoader.PlaySfxFromKey(C0163_SoundKey.AnimalSound2);
        }
    }
}
