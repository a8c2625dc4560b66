namespace Tovana.Contents.Logic.LS416;

/// <summary>An alien gathers what it needs for its journey, and flies home.</summary>
public sealed class LS416Canvas : RoadTrip
{
    private const float BoardSeconds = 0.6f, JumpHeight = 160, LegSeconds = 1, FlySeconds = 5;

    private static readonly Vector2 s_away = new(1000, 1000);

    private static readonly string[] s_waiting = ["smile", "idle"];

    public SkeletonRenderer ufo = null!;

    /// <summary>What the saucer stands on.</summary>
    public Node legs = null!;

    protected override RoadSounds Sounds { get; } = new(
        LS416_SoundKey.ls603_06_squeak_02, "", LS416_SoundKey.ld409_03_success, LS416_SoundKey.ls416_placed,
        LS416_SoundKey.kr_l_char_04_01, LS416_SoundKey.c0263_11_blockfail, LS416_SoundKey.mo523_03_dragtouch)
    { Ready = LS416_SoundKey.mo523_01_smalldrop };

    private UlviSpinePlayer Player => Node.GetOrAdd<UlviSpinePlayer>();

    /// <summary>It waits in two ways, one after the other.</summary>
    public override void OnQnA() => Player.PlayIdleLoop(mainCharacter, s_waiting, neverShowRelay: true);

    /// <summary>The lecture ends as the saucer flies off.</summary>
    public override async Task ArrivedStageEndPos()
    {
        mainCharacter.State.Set(0, "greeting", loop: true);
        await Say(LS416_SoundKey.end);
        await mainCharacter.Node.JumpTo(ufo.Node.Position, JumpHeight, BoardSeconds).Finished(Lifetime.Token);
        mainCharacter.Node.IsSwitchedOn = false;
        ufo.Seat(mainCharacter.Data!);
        SoundLoader.PlayFromKey(LS416_SoundKey.mo616_06_spaceshipdoor);
        await legs.ScaleTo(new Vector3(1, 0, 1), LegSeconds).Finished(Lifetime.Token);
        ufo.TimeScale = 1;
        SoundLoader.PlayFromKey(LS416_SoundKey.mn540_05_spaceship05_02);
        ufo.Node.MoveBy(s_away, FlySeconds);
    }

    protected override string Joy(bool all) => all ? "correct" : "clear";

    protected override Task Find(Node reward, string found)
    {
        if (reward == ufo.Node)
            return Say(found);
        Collect(reward, found, LS416_SoundKey.ls403_02_inthebasket_03);
        return Task.CompletedTask;
    }

    protected override void Act(string animation)
    {
        if (animation is "greeting" or "surprise")
            base.Act(animation);
        else
            Player.React(mainCharacter, animation, OnQnA).Forget();
    }
}
