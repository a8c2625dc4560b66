namespace Tovana.Contents.Math.MS403;

/// <summary>A straight line becomes a bridge, and Bimo gets to Vezez.</summary>
public sealed class MS403_BridgeStage : ULVITraceStageBase
{
    private const float Fall = 40, FallSeconds = 1, Apart = 190;

    public SkeletonRenderer bimo = null!, vezez = null!;

    /// <summary>Lies where it belongs, and is out of sight until the line is painted.</summary>
    public Node bridge = null!;

    /// <summary>What is drawn stays, however often the child lets go.</summary>
    public MS403_BridgeStage() => useCancel = false;

    protected override void OnCreate()
    {
        base.OnCreate();
        bridge.IsSwitchedOn = false;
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
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.c0262_07_bigdown);
        bimo.State.PlayOnce("correct");
        vezez.State.PlayOnce("correct");
        var thanks = Say(MS403_SoundKey.kr_ms403_bi_02);
        traceInput.Node.ExFadeActive(false, FallSeconds);
        bridge.IsSwitchedOn = true;
        Burst(bridge);
        bridge.MoveBy(new(0, -Fall), FallSeconds).From(new(bridge.LocalPosition.X, bridge.LocalPosition.Y + Fall)).Ease(Ease.InQuad);
        await Pause(FallSeconds);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.c0462_10_drop);
        await thanks;
        await bimo.GoBy(vezez.Node.Position.X - Apart - bimo.Node.Position.X, Gait.Walk, MS403_SoundKey.lm403_01_walking, Visit);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.HighFive);
        bimo.State.PlayOnce("greeting", "correct");
        vezez.State.PlayOnce("greeting", "correct");
        await Say(MS403_SoundKey.Visit);
        await Pause(0.3f);
    }
}
