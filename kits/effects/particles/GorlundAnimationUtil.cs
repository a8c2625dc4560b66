/*
 * Plays a node's particle system once; without one nothing happens.
 */
namespace Tovana.Modules.Common.Gorlund;

/// <summary>Shows particles anew.</summary>
public static class GorlundAnimationUtil
{
    public static void ShowParticleSystem(Node obj) => obj.Get<ParticleSystem>()?.PlayOnce();
}
