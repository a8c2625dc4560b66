namespace Tovana.Contents.Exp.E1061;

/// <summary>The dolphin is well again, too, and jumps away through the waves. Then the friends sail home.</summary>
public sealed class E1061_ShipMovePart4 : E1061_ShipMove
{
    private const float WayHome = 3000, JoySeconds = 2.2f, FadeSeconds = 2;

    public E1061_ShipMovePart4() => (hasStar, goodbye) = (false, E1061_SoundKey.kr_E1061_ppi_08);

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1061_SoundKey.BGM011);
        await SayGoodbye();
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.Splash);
        drive.car.StopAt(drive.car.X + WayHome);
        await Say(E1061_SoundKey.kr_E1061_bi_15);
        Cheer("correct");
        Node.Effect(Particles.Clear).PlayOnce(Ship.Node.Position + new Vector3(0, 400, 0));
        SoundLoader.PlaySfxFromKey(E1061_SoundKey.mn509_01_clear);
        SoundLoader.StopBGM(FadeSeconds);
        await Pause(JoySeconds);
        CompleteStage();
    }

    /// <summary>They are still on their way when the story goes on.</summary>
    protected override Task Arrive() => Task.CompletedTask;
}
