using Tovana.Modules.Islands;

namespace Tovana.Contents.Math.MO660.Scripts;

/// <summary>Somebody hops back over shells to a thing that was left behind.</summary>
public sealed class MO660_Stage1 : SumHopStage
{
    /// <summary>The key of what is missing.</summary>
    public string lost = "";

    public ParticleSystem clearEffect = null!;

    protected override string TaskKey => $"Back{From - To}";

    protected override Task Introduce() => LookAhead(lost);

    protected override Task Finish()
    {
        clearEffect.PlayOnce(hero.Node.Position);
        return base.Finish();
    }
}
