namespace Tovana.Contents.Social.SE605.Scripts;

/// <summary>A girl listens, and says what is to come.</summary>
public sealed class SE605_Intro : StageBase
{
    private const float RestSeconds = 0.5f;

    public SkeletonRenderer hero = null!;

    public SE605_Intro() => records = 0;

    protected override async Task Run()
    {
        hero.State.PlayOnce("curious");
        foreach (var line in new[] { SE605_SoundKey.kr_se605_fch_01, SE605_SoundKey.kr_se605_fch_02, SE605_SoundKey.kr_se605_fch_03 })
        {
            await Say(line);
            await Pause(RestSeconds);
        }
        CompleteStage();
    }
}
