namespace Tovana.Contents.Exp.E1061;

/// <summary>The dolphin is well again, too, and jumps away through the waves. Then the friends sail home.</summary>
public sealed class E1061_ShipMovePart4 : E1061_ShipMove
{
    private const float WayHome = 3000, JoySeconds = 2.2f, FadeSeconds = 2, WaveSeconds = 1, DiveSeconds = 1, Surface = -500, Ahead = 90;
    private const int Before = 20;

    private static readonly Vector2 s_leap = new(460, 0), s_down = new(260, -320);

    public E1061_ShipMovePart4() => (isWell, goodbye) = (E1061_SoundKey.DolphinIsWell, E1061_SoundKey.kr_E1061_ppi_08);

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1061_SoundKey.BGM011);
        await SayGoodbye();
        drive.car.StopAt(drive.car.X + WayHome);
        await Say(E1061_SoundKey.kr_E1061_bi_15);
        Rejoice();
        Celebrate(Ship.Node.Position + new Vector3(0, 400, 0));
        await Pause(JoySeconds);
        SoundLoader.StopBGM(FadeSeconds);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        var splash = Node.Effect(Particles.Splash, order: Before);
        helped!.State.Complete += _ =>
        {
            splash.PlayOnce(new Vector3(helped.Node.Position.X + Ahead, Surface, 0));
            SoundLoader.PlaySfxFromKey(E1061_SoundKey.Splash);
        };
    }

    /// <summary>Comes down first, leaps once more, and dives.</summary>
    protected override async Task Leave(SkeletonRenderer animal)
    {
        var leap = animal.State.Current()!;
        leap.Loop = false;
        await Task.WhenAll(Wait.Until(() => leap.IsComplete, Visit), Pause(WaveSeconds));
        await animal.Node.MoveBy(s_leap, animal.State.Set(0, "jump").Duration).Finished(Visit);
        await animal.Node.MoveBy(s_down, DiveSeconds).Finished(Visit);
    }

    /// <summary>They are still on their way when the story goes on.</summary>
    protected override Task Arrive() => Task.CompletedTask;
}
