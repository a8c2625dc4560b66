namespace Tovana.Contents.Exp.E1462;

/// <summary>The small rover: its airbags catch it softly.</summary>
public sealed class SmallDrop : E1462_Stage2
{
    private const float Away = 1300, DriveSeconds = 3, StillSeconds = 1, SeenSeconds = 1, EmptySeconds = 2.5f, TryOut = 160, TryOutSeconds = 2.5f;

    /// <summary>It waits for its own turn, and makes room until then.</summary>
    public SkeletonRenderer bigRobot = null!;

    protected override DropLines Lines { get; } = new(E1462_SoundKey.kr_E1462_mini_02, E1462_SoundKey.kr_E1462_mini_03, E1462_SoundKey.kr_E1462_mini_04, E1462_SoundKey.kr_E1462_mini_05, E1462_SoundKey.kr_E1462_mini_06);

    protected override IReadOnlyList<Bounce> Bounces { get; } = [new(130, 210, 0.95f, -80), new(110, 120, 0.75f, 160), new(80, 55, 0.55f, -80)];

    protected override float Nearness => 2;

    protected override async Task Meet()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E1462_SoundKey.BGM009);
        await LetVezoCome();
        var near = LookNear();
        bigRobot.State.Set(0, "move", loop: true);
        var leaves = bigRobot.Node.MoveLocalXTo(Away, DriveSeconds).Ease(Ease.InSine).Finished(Visit);
        SoundLoader.PlaySfxFromKey(E1462_SoundKey.Drive);
        await Say(E1462_SoundKey.kr_E1462_mini_01);
        await Task.WhenAll(near, leaves);
        await Pause(SeenSeconds);
    }

    protected override void Bump(int bounce) => SoundLoader.PlaySfxFromKey(E1462_SoundKey.c0361_11_bump_02);

    protected override async Task Land()
    {
        await Pause(StillSeconds);
        bimo.State.PlayOnce("jump");
        await Say(E1462_SoundKey.kr_E1462_mini_07);
        SoundLoader.PlaySfxFromKey(E1462_SoundKey.Air);
        airbagManager.Empty();
        await Pause(EmptySeconds);
        SoundLoader.PlaySfxFromKey(E1462_SoundKey.c0362_06_servoout01_02);
        airbagManager.Rover.State.Set(0, "move", loop: true);
        await airbagManager.Node.MoveBy(new(TryOut, 0), TryOutSeconds).Ease(Ease.InOutSine).Finished(Visit);
        airbagManager.Rover.State.Set(0, "idle", loop: true);
        airbagManager.Rover.State.PlayOnce("jump");
        await Say(E1462_SoundKey.kr_E1462_mini_08);
    }
}
