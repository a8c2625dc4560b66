namespace Tovana.Contents.Social.SE424;

/// <summary>Dodu shows what his hands can do.</summary>
public sealed class SE424_Hello : StageBase
{
    private const float Apart = 0.8f;

    public SkeletonRenderer hero = null!;

    protected override async Task Run()
    {
        var said = Say(SE424_SoundKey.kr_se424_na1_01);
        foreach (var deed in new[] { "hold", "greeting", "give" })
        {
            hero.State.PlayOnce(deed);
            await Pause(Apart);
        }
        await said;
        CompleteStage();
    }
}
