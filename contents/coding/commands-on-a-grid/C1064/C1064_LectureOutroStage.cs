/*
 * Brings the loaded train in, lets the dwarf speak of his jewels, and ends the stage after a
 * cheer. The scene must have set the train before Run.
 */
namespace Tovana.Contents.Coding.C1064;

/// <summary>The train comes back with all the jewels, and the dwarf is happy.</summary>
public sealed class C1064_LectureOutroStage : StageBase
{
    private const float ComeSeconds = 2, CheerSeconds = 1.8f, Stop = 230;

    public MineTrain train = null!;

    protected override async Task Run()
    {
        // Not awaited, so it sounds while the train drives; the speech waits until the train
        // stands.
        SoundLoader.PlaySfxFromKey(C1064_SoundKey.c1062_trainslowgo);
        await train.Drive(Stop, ComeSeconds, Ease.OutQuad);
        train.Driver.State.Set(0, "talk", loop: true);
        await Explain(C1064_SoundKey.kr_c1064_mch_07, train.Jewels);
        SoundLoader.PlaySfxFromKey(C1064_SoundKey.c1064_dwarf);
        train.Driver.State.Set(0, "cheer", loop: true);
        Node.Effect(Particles.Confetti).PlayOnce(new(0, -540, 0));
        await Pause(CheerSeconds);
        CompleteStage();
    }
}
