namespace Tovana.Contents.Coding.C1064;

/// <summary>The dwarf comes through a cave in his train, and goes on into the mountain.</summary>
public sealed class C1064_LectureIntroStage : StageBase
{
    private const float ComeSeconds = 2, GoSeconds = 1.6f, Stop = 60, OutOfSight = 1900;

    public MineTrain train = null!;

    public C1064_LectureIntroStage() => hasStar = false;

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(C1064_SoundKey.c1062_trainslowgo);
        train.Driver.State.Set(0, "greeting", loop: true);
        await Task.WhenAll(train.Drive(Stop, ComeSeconds, Ease.OutQuad), Greet());
        SoundLoader.PlaySfxFromKey(C1064_SoundKey.c1062_trainslowgo);
        await train.Drive(OutOfSight, GoSeconds, Ease.InQuad);
        CompleteStage();
    }

    private async Task Greet()
    {
        await Pause(ComeSeconds / 2);
        await Say(C1064_SoundKey.kr_c1064_mch_01);
    }
}
