namespace Tovana.Contents.Math.MS602;

/// <summary>All rockets fly at once. The child finds the segment, the ray and the straight line among what they have drawn.</summary>
public sealed class MS602_FindStage : StageBase
{
    private const int Swells = 2;
    private const float SecondsToLook = 2, SecondsToVanish = 1;

    private static readonly (LineKind Kind, string Task)[] s_tasks =
    [
        (LineKind.Segment, MS602_SoundKey.kr_ms602_na3_16), (LineKind.Ray, MS602_SoundKey.kr_ms602_na3_17), (LineKind.Straight, MS602_SoundKey.kr_ms602_na3_18),
    ];

    /// <summary>Each with the planet on which it stands, and where it flies to, if it ends anywhere.</summary>
    public List<(MS602_Spaceship Ship, Node From, Node? To)> flights = [];

    /// <summary>Where all of them fly.</summary>
    public float degrees;

    public ParticleSystem clear = null!;

    protected override float SecondsAfterMistake => 0;

    protected override async Task Run()
    {
        await Say(MS602_SoundKey.Watch);
        foreach (var flight in flights)
            flight.Ship.Fly();
        await Pause(MS602_Spaceship.FlightSeconds);
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.c0662_upgrade_4);
        foreach (var flight in flights)
            flight.Ship.Harden();
        await Pause(MS602_Spaceship.HardeningSeconds);
        foreach (var (kind, task) in s_tasks)
            await Find(kind, task);
        foreach (var flight in flights)
        {
            flight.Ship.line.Node.ExFadeActive(true, 0.5f);
            flight.Ship.line.Swell(Swells);
        }
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var (ship, from, to) in flights)
        {
            ship.line.Node.IsSwitchedOn = false;
            ship.Land(from, to, degrees, 0.01f);
        }
    }

    /// <summary>All lines swell: they are longer than what is usually chosen from.</summary>
    protected override Task ShowWay(CancellationToken token)
    {
        foreach (var flight in flights)
            flight.Ship.line.Swell(Swells);
        return Wait.Seconds(Swells * DotLine.SwellSeconds, token);
    }

    /// <summary>Lines lie flat: whatever moves only to and fro seems to stand still.</summary>
    private static void Refuse(Node line)
    {
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.ld401_03_fail);
        TrovikTweenPresets.Shake(line);
    }

    private async Task Find(LineKind kind, string task)
    {
        shareData?.MindSet?.Reset();
        BeginTask(task);
        var line = flights.Find(flight => flight.Ship.Kind == kind).Ship.line;
        Node[] left = [.. flights.Select(static flight => flight.Ship.line.Node).Where(static one => one.IsSwitchedOn)];
        await Find(left, one => one == line.Node, static one => MS602_SoundKey.ReasonOf(one.Get<DotLine>()!.Kind), Refuse);
        SoundLoader.PlaySfxFromKey(MS602_SoundKey.e0263_13_clear);
        clear.PlayOnce(new(line.Middle, 0));
        line.Swell(2);
        await Task.WhenAll(Say(MS602_SoundKey.NameOf(kind)), Vanish(line.Node));
    }

    private async Task Vanish(Node line)
    {
        await Pause(SecondsToLook);
        line.ExFadeActive(false, SecondsToVanish);
        await Pause(SecondsToVanish);
    }
}
