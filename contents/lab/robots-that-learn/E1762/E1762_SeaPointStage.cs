namespace Tovana.Contents.Exp.E1762;

/// <summary>The child brings robots into all seas, two into each.</summary>
public sealed class E1762_SeaPointStage : StageBase
{
    private const float GoneSeconds = 0.5f;

    private static readonly string[]
        s_farewells = [E1762_SoundKey.kr_E1762_pong_03, E1762_SoundKey.kr_E1762_pong_04, E1762_SoundKey.kr_E1762_pong_05],
        s_returns = [E1762_SoundKey.kr_E1762_pong_06, E1762_SoundKey.kr_E1762_pong_07, E1762_SoundKey.kr_E1762_pong_08];

    public IReadOnlyList<E1762_SeaPoint> seas = [];
    public IReadOnlyList<LoosePiece> robots = [];

    /// <summary>They look on, and are glad.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    /// <summary>From where the robots start.</summary>
    public Node ship = null!;

    protected override void OnCreate()
    {
        ship.IsSwitchedOn = false;
        foreach (var robot in robots)
        {
            robot.Node.IsSwitchedOn = false;
            robot.Dropped += Judge;
            robot.Slipped += _ => SendBack();
        }
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1762_SoundKey.BGM003);
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.Slide);
        foreach (var coming in robots.Select(static robot => robot.Node).Prepend(ship))
            coming.PopUp();
        GiveTask(E1762_SoundKey.kr_E1762_pong_02);
        await Wait.While(static () => SoundLoader.IsSaying(E1762_SoundKey.kr_E1762_pong_02), Visit);
        if (robots.All(static robot => robot.IsLoose))
            ShowHow();
        await Wait.Until(() => seas.All(static sea => sea.IsDone), Visit);
        CloseTurn();
        ship.ExFadeActive(false, GoneSeconds);
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.mn509_01_clear);
        foreach (var sea in seas)
            Node.Effect(Particles.Stars, order: 70).PlayOnce(sea.Node.Position);
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        await Pause(1);
        await Say(E1762_SoundKey.kr_E1762_bi_01);
        foreach (var sea in seas)
            sea.Greet();
        await Say(E1762_SoundKey.kr_E1762_go_01);
        await Pause(GoneSeconds);
        CompleteStage();
    }

    /// <summary>Unless somebody speaks, the child hears where a robot wants to go.</summary>
    private void SendBack()
    {
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.c0162_07_down_02);
        SoundLoader.PlayFromKeyIfNonePlaying(Game.Random.Pick(s_returns));
    }

    private void Judge(Drop drop)
    {
        if (!drop.IsRight)
        {
            SendBack();
            return;
        }
        Hit();
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.Splash);
        Node.Effect(Particles.Splash, order: 60).PlayOnce(drop.Place!.Node.Position);
        if (!seas.All(static sea => sea.IsDone))
            SoundLoader.PlayFromKeyIfNonePlaying(Game.Random.Pick(s_farewells));
    }
}
