namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Shows particles that wait in the scene, switched off, until they are needed.</summary>
public static class Effects
{
    /// <summary>
    /// Puts particles on a node of their own. They wait there, as large as the node says, until something shows them.
    /// </summary>
    public static ParticleSystem Effect(this Node parent, ParticleSettings particles, string name = "effect", Vector2 at = default, int order = 0) =>
        new Node(name, parent) { LocalPosition = new(at, 0) }.Add<ParticleSystem>(system =>
        {
            (system.Settings, system.PlaysAtOnce) = (particles, false);
            (system.SortingLayer, system.SortingOrder) = (SortingLayers.Foreground, order);
        });

    /// <summary>Shows it from the beginning, at another place if one is given. It is switched off when the last particle is gone.</summary>
    /// <param name="seconds">How long one that would never end goes on; 0 for ever.</param>
    public static void PlayOnce(this ParticleSystem effect, Vector3? at = null, float seconds = 0)
    {
        if (at is { } place)
        {
            // Where it begins at several places at once, it is seen at each of them.
            if (effect is { IsPlaying: true, Count: 0 } && effect.Node.Position != place)
                (effect = effect.Copy(effect.Node.Parent)).DestroysNode = true;
            effect.Node.Position = place;
        }
        // Whatever an earlier play had still to do ends with it.
        effect.Node.IsSwitchedOn = false;
        effect.Node.IsSwitchedOn = true;
        effect.Play();
        effect.StartRoutine(End(effect, effect.Settings is { Loops: true } ? seconds : 0));
    }

    /// <summary>How long new particles come.</summary>
    public static float Length(this ParticleSystem effect) => effect.Settings?.Duration ?? 0;

    private static System.Collections.IEnumerator End(ParticleSystem effect, float seconds)
    {
        if (seconds > 0)
        {
            yield return Yield.Seconds(seconds);
            effect.Stop();
        }
        yield return Yield.While(() => effect.Node.FindAll<ParticleSystem>().Any(static system => system.IsPlaying));
        effect.Node.IsSwitchedOn = false;
    }
}
