namespace Tovana.Contents.Coding.C1063;

/// <summary>Knights march up with the spears, behind a horse.</summary>
public sealed class C1063_OutroStage : StageBase
{
    private const float WalkSeconds = 4, Way = 1400, LookSeconds = 1;

    /// <summary>The horse, and those who follow it.</summary>
    public IReadOnlyList<SkeletonRenderer> parade = [];

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(C1063_SoundKey.c0463_22_horsewhinny);
        await Task.WhenAll(parade.Select((one, i) => one.Go(one.Node.Position + new Vector3(Way, 0, 0), Gait.Walk, Visit, WalkSeconds, isHeard: i == 0)));
        await Say(C1063_SoundKey.kr_c_male_20);
        await Pause(LookSeconds);
        CompleteStage();
    }
}
