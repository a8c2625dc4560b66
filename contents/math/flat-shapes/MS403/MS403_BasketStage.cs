namespace Tovana.Contents.Math.MS403;

/// <summary>A curved line becomes a track, on which Vovev's ball gets into the basket.</summary>
public sealed class MS403_BasketStage : MS403_LineStage
{
    private const float RollSeconds = 2.4f, HopHeight = 130, HopSeconds = 0.6f;

    public SkeletonRenderer vovev = null!;
    public Node ball = null!, basket = null!, track = null!;

    /// <summary>Where the middle of the ball goes, and how large it is.</summary>
    public Route way = null!;

    public float ballRadius;

    protected override Node Thing => track;

    protected override string FollowLine => MS403_SoundKey.UpAndDown;

    protected override Task Begin() => Say(MS403_SoundKey.kr_ms403_pk2_01);

    protected override Task Tell() => Say(MS403_SoundKey.kr_ms403_na3_13);

    protected override async Task Result()
    {
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.ls402_04_bubblesuccess);
        vovev.State.Set(0, "correct", loop: true);
        await Change(MS403_SoundKey.Rolls);
        await Land();
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.Rolling);
        await ball.Roll(ballRadius, way, RollSeconds).Ease(Ease.InOutSine).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.c0161_02_jump03);
        await ball.JumpTo(basket.Position, HopHeight, HopSeconds).Finished(Visit);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.c0462_10_drop);
        SoundLoader.PlaySfxFromKey(MS403_SoundKey.MO406_success_01);
        Burst(basket);
        basket.Pulse(1.1f);
        vovev.State.Set(0, "dance", loop: true);
        await Say(MS403_SoundKey.kr_ms403_pk2_02);
    }
}
