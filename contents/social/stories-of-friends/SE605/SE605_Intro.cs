namespace Tovana.Contents.Social.SE605.Scripts;

/// <summary>A girl listens, and says what is to come.</summary>
public sealed class SE605_Intro : StageBase
{
    public SkeletonRenderer hero = null!;

    public SE605_Intro() => hasStar = false;

    protected override async Task Run()
    {
        hero.State.PlayOnce("curious");
        await Say(SE605_SoundKey.kr_se605_fch_01);
        CompleteStage();
    }
}
