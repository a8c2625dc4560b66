namespace Tovana.Contents.Math.MO417;

/// <summary>Five crabs walk in, and jump while they are counted.</summary>
public sealed class MO417_Intro : AskingStage
{
    private const float FarAway = 1500, WalkSeconds = 2.2f;

    public SkeletonRenderer[] crabs = [];

    /// <summary>How many there are.</summary>
    public Node number = null!;

    protected override async Task Run()
    {
        await Pause(1);
        foreach (var crab in crabs.Skip(1))
            crab.GoBy(FarAway, Gait.Walk, Visit, WalkSeconds, isHeard: false).Forget();
        await Task.WhenAll(crabs[0].GoBy(FarAway, Gait.Walk, MO417_SoundKey.mm501_walk2_4, Visit, WalkSeconds), Say(MO417_SoundKey.kr_mo417_na_01));
        await Pause(0.6f);
        foreach (var (i, crab) in crabs.Index())
        {
            SoundLoader.PlaySfxFromKey(MO417_SoundKey.t0003_16_jump);
            crab.State.PlayOnce("jump");
            await Pause(SpokenNumber.Say(i + 1) + 0.15f);
        }
        await Pause(0.9f);
        PopUp(number);
        await Say(MO417_SoundKey.kr_mo417_na_02);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        number.IsSwitchedOn = false;
        foreach (var crab in crabs)
            crab.Node.LocalPosition -= new Vector3(FarAway, 0, 0);
    }
}
