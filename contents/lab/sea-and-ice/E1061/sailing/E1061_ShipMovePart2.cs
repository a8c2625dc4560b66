/*
 * Lets the helped turtle sink straight down and fade, in place of the sideways exit in
 * E1061_ShipMove; the search for the pelican then runs in E1061_ShipSearch.
 */
namespace Tovana.Contents.Exp.E1061;

/// <summary>The way to the pelican.</summary>
public sealed class E1061_ShipMovePart2 : E1061_ShipSearch
{
    private const float Dive = 150, FadeSeconds = 1;

    public E1061_ShipMovePart2() => (joySeconds, leaveSeconds, isWell, goodbye, task, onTheWay, spotted, seen, goThere, calls) = (4, 4, E1061_SoundKey.TurtleIsWell, E1061_SoundKey.kr_E1061_ppi_03, E1061_SoundKey.SailToPelican, E1061_SoundKey.BottlesAndCans, E1061_SoundKey.SpotPelican, E1061_SoundKey.SeePelican, E1061_SoundKey.GoToPelican, [E1061_SoundKey.PelicanCalls, E1061_SoundKey.PelicanAsks, E1061_SoundKey.PelicanPleads]);

    /// <summary>The turtle holds still, and goes down into the sea.</summary>
    protected override async Task Leave(SkeletonRenderer animal)
    {
        await Pause(BreathSeconds);
        animal.TimeScale = 0;
        // Not awaited, since it runs beside the move: it starts after 4 - 1 = 3 seconds and ends
        // with it at 4, so leaveSeconds must not be less than FadeSeconds.
        animal.Node.ExFadeActive(false, FadeSeconds).After(leaveSeconds - FadeSeconds);
        await animal.Node.MoveBy(new(0, -Dive), leaveSeconds).Finished(Visit);
    }
}
