using Tovana.Contents.Math.MO651;

namespace Tovana.Contents.Math.MO442;

/// <summary>Four buses, each longer than the last one, and each with a wheel or two missing.</summary>
public sealed class MO442Scene : MO651Scene
{
    protected override IReadOnlyList<Round> Rounds => field ??=
    [
        new("bus", "blue", Cast.Vezo, 1, 1, [2, 1], Backdrops.BusStop.WithRoad, -314, MO442_SoundKey.FirstBus, MO442_SoundKey.OneAndOne, MO651_SoundKey.mo651_12_bus),
        new("bus", "green", Cast.Vovev, 2, 1, [1, 3], Backdrops.Beach.WithRoad, -314, MO442_SoundKey.SecondBus, MO442_SoundKey.TwoAndOne, MO651_SoundKey.mo651_12_bus),
        new("bus", "red", Cast.Bimo, 1, 2, [1, 2], Backdrops.AmusementPark, -285, MO442_SoundKey.ThirdBus, MO442_SoundKey.OneAndTwo, MO651_SoundKey.mo651_12_bus),
        new("bus", "purple", Cast.Komi, 3, 1, [2, 1], Backdrops.Street.At(Daytime.Evening).WithRoad, -314, MO442_SoundKey.FourthBus, MO442_SoundKey.ThreeAndOne, MO651_SoundKey.mo651_12_bus),
    ];

    protected override Color Cover => Color.Rgb(0xFBC6D4);
}
