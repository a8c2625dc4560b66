namespace Tovana.Modules.Common.Trovik._7th.MathOperation;

/// <summary>What all stages of a lecture on sums share: the little effects that celebrate a right touch.</summary>
public class TrovikMathOperationShareData : ShareData
{
    private const int Order = 1200;

    private readonly List<PlavoParticleComponentPool> _smallParticlePools = [];

    /// <summary>Those that a lecture may see, one at a time.</summary>
    public List<ParticleSettings> smallParticles = [Particles.Stars, Particles.Sparkle, Particles.Hearts];

    public override void Initialize()
    {
        base.Initialize();
        foreach (var particles in smallParticles)
        {
            var node = new Node("effects", Node);
            _smallParticlePools.Add(node.Add<PlavoParticleComponentPool>(pool => pool.prefab = node.Effect(particles, order: Order)));
        }
    }

    public void PlayRandomParticle(Vector3 position) => _smallParticlePools.ExPick().PlayParticle(position);
}
