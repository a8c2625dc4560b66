namespace Tovana.VaskLab;

/// <summary>An effect that a lecture shows again and again: a tap, a right answer, the end of a stage.</summary>
public sealed class VaskParticle : IDisposable
{
    private readonly VaskDelayCall _delayCall = new();

    /// <param name="numParticles">How many come in the first burst; below 1 as many as the scene says.</param>
    public VaskParticle(ParticleSystem ps, int numParticles = -1)
    {
        particleSystem = ps;
        if (numParticles > 0)
            ps.SetFirstBurst(numParticles);
    }

    /// <summary>The effect on a child, found by its name or path.</summary>
    public VaskParticle(Node parent, string name, int numParticles = -1)
        : this(parent.Child(name)?.Get<ParticleSystem>() ?? throw new InvalidOperationException($"\"{parent.Name}\" has no particles \"{name}\"."), numParticles) { }

    public ParticleSystem particleSystem { get; }

    public Node Node => particleSystem.Node;

    /// <summary>Lifts all that flies to a place among the other things.</summary>
    public int sortingOrder
    {
        set
        {
            foreach (var renderer in Node.FindAll<Renderer>(Among.ShownBelow))
                if (renderer.Enabled)
                    renderer.SortingOrder = value;
        }
    }

    /// <summary>Shows it from the beginning, or from so many seconds after it.</summary>
    /// <param name="duration">How long new particles come, but never less than it takes to see what it is. Those in the air finish their flight.</param>
    public void Shot(float duration = 0.1f, float simulateTime = 0)
    {
        _delayCall.Dispose();
        particleSystem.Simulate(simulateTime);
        particleSystem.Play();
        _delayCall.Add(MathF.Max(duration, particleSystem.Length()), () =>
        {
            if (particleSystem.IsAlive)
                particleSystem.Stop();
        });
    }

    public void StopEmittingAndClear(bool withChildren = true) => particleSystem.Stop(clear: true, withChildren);

    public VaskParticle SetPos(Vector3 position)
    {
        Node.Position = position;
        return this;
    }

    public void Dispose() => _delayCall.Dispose();
}
