/*
 * Sends the helped pelican off by the sideways exit of E1061_ShipMove, in 2 seconds, and gives
 * E1061_ShipSearch the keys for the dolphin.
 */
namespace Tovana.Contents.Exp.E1061;

/// <summary>The way to the dolphin.</summary>
public sealed class E1061_ShipMovePart3 : E1061_ShipSearch
{
    public E1061_ShipMovePart3() => (joySeconds, leaveSeconds, isWell, goodbye, task, onTheWay, spotted, seen, goThere, calls) = (4, 2, E1061_SoundKey.PelicanIsWell, E1061_SoundKey.kr_E1061_ppi_05, E1061_SoundKey.SailToDolphin, E1061_SoundKey.ItGetsLate, E1061_SoundKey.SpotDolphin, E1061_SoundKey.SeeDolphin, E1061_SoundKey.GoToDolphin, [E1061_SoundKey.DolphinCalls, E1061_SoundKey.DolphinAsks, E1061_SoundKey.DolphinPleads]);

    protected override async Task Leave(SkeletonRenderer animal)
    {
        await base.Leave(animal);
        // SayGoodbye awaits this too, so it switches the animal off half a second later.
        await Pause(BreathSeconds);
    }
}
