/*
 * Switches a node on and, if it has a particle system, clears that and plays it again.
 */
namespace Tovana.Modules.Common.Gorlund;

/// <summary>Shows particles anew.</summary>
public static class GorlundAnimationUtil
{
    public static void ShowParticleSystem(Node obj)
    {
        obj.IsSwitchedOn = true;
        if (obj.Get<ParticleSystem>() is not { } system)
            return;
        system.Stop(clear: true);
        system.Play();
    }
}
