namespace Tovana.Contents.Math.MS416;

/// <summary>Vezez gets a letter, and asks the child for help.</summary>
public sealed class MS416_IntroStage : StageBase
{
    public SkeletonRenderer hero = null!;

    /// <summary>A story keeps no record.</summary>
    public MS416_IntroStage() => records = 0;

    protected override async Task Run()
    {
        hero.State.PlayOnce("correct");
        await Say(MS416_SoundKey.kr_ms416_po_01);
        await Say(MS416_SoundKey.kr_ms416_po_02);
        CompleteStage();
    }
}
