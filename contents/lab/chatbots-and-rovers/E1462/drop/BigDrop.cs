namespace Tovana.Contents.Exp.E1462;

/// <summary>The big rover is so heavy that one airbag after the other bursts.</summary>
public sealed class BigDrop : E1462_Stage2
{
    private const float BurstSeconds = 4, LookSeconds = 1;

    protected override DropLines Lines { get; } = new(E1462_SoundKey.kr_E1462_mini_10, E1462_SoundKey.kr_E1462_mini_11, E1462_SoundKey.kr_E1462_mini_12, E1462_SoundKey.kr_E1462_mini_13, E1462_SoundKey.kr_E1462_mini_14);

    protected override IReadOnlyList<Bounce> Bounces { get; } = [new(70, 90, 0.65f, 30), new(60, 60, 0.55f, -70), new(50, 34, 0.45f, 90), new(30, 16, 0.35f, -50)];

    protected override float Nearness => 1.7f;

    protected override void OnCreate()
    {
        base.OnCreate();
        BeNear();
    }

    protected override async Task Meet()
    {
        expShare.SetNextStageProgress();
        await LetVezoCome();
        await Say(E1462_SoundKey.kr_E1462_mini_09);
        await Pause(LookSeconds);
    }

    protected override void Bump(int bounce)
    {
        Node.Effect(Particles.Puff, order: 40).PlayOnce(airbagManager.Node.Position - new Vector3(0, airbagManager.Reach, 0));
        SoundLoader.PlaySfxFromKey(bounce % 2 == 0 ? E1462_SoundKey.mn607_06_drop : E1462_SoundKey.e0363_fall_2);
        if (bounce == airbagManager.Bags.Count)
            return;
        SoundLoader.PlaySfxFromKey(E1462_SoundKey.Bang);
        airbagManager.Burst(airbagManager.Bags[bounce]);
    }

    protected override async Task Land()
    {
        await Task.WhenAll(Say(E1462_SoundKey.kr_E1462_mini_15), Pause(BurstSeconds));
        bimo.State.PlayOnce("surprise");
        await Say(E1462_SoundKey.kr_E1462_bi_01);
    }
}
