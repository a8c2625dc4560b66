using Tovana.Contents.Math.HopsBack;

namespace Tovana.Contents.Math.MO660.Scripts;

/// <summary>Somebody hops back over shells to a thing that was left behind.</summary>
public sealed class MO660_Stage1 : HopBackStage
{
    /// <summary>Whether it can be eaten.</summary>
    public bool isTasty;

    /// <summary>Puts it on, if it can be worn.</summary>
    public Action<SkeletonRenderer>? wear;

    public ParticleSystem clearEffect = null!;

    protected override bool KeepsMistakes => false;

    protected override string TaskKey => MO660_SoundKey.Back.Of(From - To);

    protected override async Task Finish()
    {
        clearEffect.PlayOnce(hero.Node.Position);
        if (isTasty)
            await EatPrize();
        if (wear is not null)
        {
            TakePrize(0);
            wear(hero.Figure);
        }
        await base.Finish();
    }
}
