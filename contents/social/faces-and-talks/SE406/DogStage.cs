namespace Tovana.Contents.Social.SE406.Scripts;

/// <summary>A big dog comes: she loves dogs, and he is afraid of it.</summary>
public sealed class DogStage : SE406_Stage
{
    private const float Place = 640, BackSeconds = 0.7f;

    public SkeletonRenderer dog = null!;

    protected override async Task Happen()
    {
        dog.Skeleton.ScaleX = -1;
        SoundLoader.PlaySfxFromKey(SE406_SoundKey.bark);
        await dog.Go(new(Place, dog.Node.Position.Y, 0), Gait.Run, Visit);
        girl.Feel(Mood.Glad);
        girl.State.PlayOnce("clear");
        await Say(SE406_SoundKey.kr_se406_ch_01);
        boy.Feel(Mood.Afraid);
        boy.State.Set(0, "shiver", loop: true);
        await Say(SE406_SoundKey.scared);
    }

    protected override async Task GoOn()
    {
        dog.State.PlayOnce("greeting");
        await Say(SE406_SoundKey.kr_se406_na_06_1);
        boy.Feel(Mood.Surprised);
        await boy.GoBy(40, Gait.Walk, Visit, BackSeconds);
        boy.State.PlayOnce("give");
        SoundLoader.PlaySfxFromKey(SE406_SoundKey.bark);
        await Pause(BackSeconds);
        Feel(Mood.Glad);
        await Say(SE406_SoundKey.brave);
        Both("clear");
        await Pause(0.8f);
    }
}
