namespace Tovana.Contents.Social.SE406.Scripts;

/// <summary>A big dog comes: she loves dogs, and he is afraid of it until she holds it.</summary>
public sealed class DogStage : SE406_Stage
{
    private const float BesideHer = -620, Place = -470, Held = -85, Near = 330, BackSeconds = 0.7f, SecondsBetween = 0.5f;

    public SkeletonRenderer dog = null!;

    protected override async Task Happen()
    {
        SoundLoader.PlaySfxFromKey(SE406_SoundKey.bark);
        // One sees her face.
        await dog.Go(new(BesideHer, dog.Node.Position.Y, 0), Gait.Run, Visit);
        girl.Feel(Mood.Glad);
        girl.State.PlayOnce("clear");
        await Say(SE406_SoundKey.kr_se406_ch_01);
        await Pause(SecondsBetween);
        boy.Feel(Mood.Afraid);
        boy.State.Set(0, "shiver", loop: true);
        await Say(SE406_SoundKey.scared);
    }

    protected override async Task GoOn()
    {
        // She stands behind the dog, with a hand on its neck.
        await Task.WhenAll(
            dog.Go(dog.Node.Position with { X = Place }, Gait.Walk, Visit, BackSeconds),
            girl.Go(girl.Node.Position with { X = Place + Held }, Gait.Walk, Visit, BackSeconds));
        girl.Skeleton.ScaleX = 1;
        girl.State.Set(0, "hold", loop: true);
        dog.State.PlayOnce("greeting");
        await Say(SE406_SoundKey.kr_se406_na_06_1);
        boy.Feel(Mood.Surprised);
        await boy.Go(boy.Node.Position with { X = dog.Node.Position.X + Near }, Gait.Walk, Visit);
        boy.State.PlayOnce("give");
        SoundLoader.PlaySfxFromKey(SE406_SoundKey.bark);
        await Pause(BackSeconds);
        Feel(Mood.Glad);
        await Say(SE406_SoundKey.brave);
        Both("clear");
        await Pause(0.8f);
    }
}
