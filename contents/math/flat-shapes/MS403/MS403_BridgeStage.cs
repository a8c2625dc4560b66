namespace Tovana.Contents.Math.MS403;

/// <summary>A straight line becomes a bridge, and Bimo gets to Vezez.</summary>
public sealed class MS403_BridgeStage : MS403_LineStage
{
    private const float CheerSeconds = 1, CrossSeconds = 2.3f, Apart = 190;

    public SkeletonRenderer bimo = null!, vezez = null!;

    public Node bridge = null!;

    protected override Node Thing => bridge;

    protected override string FollowLine => MS403_SoundKey.StraightAcross;

    protected override void OnCreate()
    {
        base.OnCreate();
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
        await Change(MS403_SoundKey.kr_ms403_bi_02);
        bimo.State.PlayOnce("correct");
        vezez.State.PlayOnce("correct");
        await Pause(CheerSeconds);
        await Land();
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.c0462_10_drop);
        await bimo.GoBy(vezez.Node.Position.X - Apart - bimo.Node.Position.X, Gait.Walk, MS403_SoundKey.lm403_01_walking, Visit, CrossSeconds);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.HighFive);
        bimo.State.PlayOnce("greeting", "correct");
        vezez.State.PlayOnce("greeting", "correct");
        await Say(MS403_SoundKey.Visit);
    }
}
