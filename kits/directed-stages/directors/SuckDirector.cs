namespace Tovana.Modules.Common.Trovik;

/// <summary>Lets a thing fly into another one.</summary>
/// <param name="particle">Shown there when it arrives.</param>
/// <param name="toOffset">Where to, seen from the other thing.</param>
public sealed class SuckDirector(float duration = 0.5f, ParticleSystem? particle = null, float toScaleFactor = 1, Vector3 toOffset = default)
{
    /// <summary>Gone when it arrives.</summary>
    public Node? Hide { get; init; }

    /// <summary>Seen when it arrives.</summary>
    public Node? Appearance { get; init; }

    public async Task DirectAsync(Node from, Node to)
    {
        from.ScaleTo(toScaleFactor, duration);
        await from.MoveTo(to.Position + toOffset, duration).Finished(from.Lifetime.Token);
        Hide?.IsSwitchedOn = false;
        Appearance?.IsSwitchedOn = true;
        particle?.PlayOnce(to.Position, particle.Length());
    }
}
