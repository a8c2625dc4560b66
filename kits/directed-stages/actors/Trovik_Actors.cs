namespace Tovana.Modules.Common.Trovik;

/// <summary>What can be done with every actor.</summary>
public static class Trovik_Actors
{
    /// <summary>What its figure plays; null for one without a figure.</summary>
    public static Trovik_SpineAttribute? SpineAttribute(this Trovik_IActorable actor) => actor.Node.Find<ISkeletonView>()?.Node.GetOrAdd<Trovik_SpineAttribute>();

    /// <summary>Shows or hides it at once.</summary>
    /// <param name="involveScale">Whether it is as small as nothing at first, for a director that lets it grow.</param>
    public static void OnActive(this Trovik_IActorable actor, bool enabled, bool involveScale = false)
    {
        actor.Node.LocalScale = involveScale ? new(0, 0, 1) : Vector3.One;
        actor.Node.ExSetAlpha(1);
        actor.Node.IsSwitchedOn = enabled;
    }
}
