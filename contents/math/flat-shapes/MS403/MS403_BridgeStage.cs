namespace Tovana.Contents.Math.MS403;

/// <summary>A straight line becomes a bridge, and Bimo gets to Vezez.</summary>
public sealed class MS403_BridgeStage : ULVITraceStageBase
{
    private const float BurstSeconds = 0.6f, FadeSeconds = 0.3f, CheerSeconds = 1, Fall = 40, FallSeconds = 1, CrossSeconds = 2.3f, Apart = 190;

    public SkeletonRenderer bimo = null!, vezez = null!;

    /// <summary>What the painted line becomes. It belongs where it lies at first.</summary>
    public Node bridge = null!;

    /// <summary>What is drawn stays, however often the child lets go.</summary>
    public MS403_BridgeStage() => useCancel = false;

    protected override void OnCreate()
    {
        base.OnCreate();
        bridge.IsSwitchedOn = false;
        bridge.LocalPosition += new Vector3(0, Fall, 0);
        bimo.State.Set(0, "think", loop: true);
        vezez.State.Set(0, "think", loop: true);
    }

    protected override async Task Begin()
    {
        await Say(MS403_SoundKey.kr_ms403_na3_05);
        await Say(MS403_SoundKey.kr_ms403_bi_01);
    }

    protected override Task Tell() => Say(MS403_SoundKey.kr_ms403_na3_07);

    protected override async Task Result()
    {
        Burst(bridge);
        await Pause(BurstSeconds);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.c0262_07_bigdown);
        SoundLoader.PlayFromKey(MS403_SoundKey.kr_ms403_bi_02);
        bimo.State.PlayOnce("correct");
        vezez.State.PlayOnce("correct");
        traceInput.Node.ExFadeActive(false, FadeSeconds);
        bridge.ExFadeActive(true, FadeSeconds);
        await Pause(CheerSeconds);
        await bridge.MoveBy(new(0, -Fall), FallSeconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.c0462_10_drop);
        await bimo.GoBy(vezez.Node.Position.X - Apart - bimo.Node.Position.X, Gait.Walk, MS403_SoundKey.lm403_01_walking, Visit, CrossSeconds);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.HighFive);
        bimo.State.PlayOnce("greeting", "correct");
        vezez.State.PlayOnce("greeting", "correct");
        await Say(MS403_SoundKey.Visit);
    }
}
