using Tovana.Common.Script.BaseFramework.Etc;

namespace Tovana.Contents.Math.MS407;

/// <summary>Only rectangles fly with this airplane.</summary>
public sealed class MS407_AirplaneStage : RideStage
{
    private const float FlightSeconds = 5, From = 500, Way = 1500, Climb = 140;

    /// <summary>Where those stand who wait.</summary>
    public Node ground = null!;

    /// <summary>Hides the picture while the airplane gets above the clouds.</summary>
    public CanvasFader cover = null!;

    protected override float BrakesAfter => 1.1f;

    protected override RideLines Lines { get; } = new()
    {
        Arrives = MS407_SoundKey.kr_ms407_na3_09,
        Task = MS407_SoundKey.kr_ms407_na3_10,
        Leaves = MS407_SoundKey.AllAboard,
        Horn = MS407_SoundKey.ld409_06_aircraft02_02,
    };

    protected override string ReasonFor(Node choice) => choice.Name == "circle" ? MS407_SoundKey.IsCircle : MS407_SoundKey.IsTriangle;

    /// <summary>The airplane flies off, and comes by once more, high above the clouds.</summary>
    protected override async Task Leave()
    {
        var tail = vehicle.LocalBounds;
        vehicle.Node.Effect(Particles.Smoke with { StaysBehind = true, Rate = 12, Speed = (0, 30) }, "trail", new(tail.Left + 60, tail.Center.Y), order: -1).Play();
        await Pause(1);
        await cover.Change(() => ComeBy().Forget(), Visit);
        await Pause(1);
    }

    private async Task ComeBy()
    {
        ground.IsSwitchedOn = false;
        foreach (var other in choices.Except(answers))
            other.IsSwitchedOn = false;
        vehicle.Node.LocalScale = new(-1, 1, 1);
        vehicle.Node.ExSetLocalPositionX(From);
        vehicle.Node.MoveBy(new(-Way, Climb), FlightSeconds);
        await Say(MS407_SoundKey.kr_l_char_04_01);
        await Say(MS407_SoundKey.kr_l_char_05_01);
    }
}
