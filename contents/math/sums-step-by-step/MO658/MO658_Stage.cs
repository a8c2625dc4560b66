namespace Tovana.Contents.Math.MO658.Scripts;

/// <summary>Rudov hops back to something tasty, and eats it when the child has found out on which number it stands.</summary>
public sealed class MO658_Stage : SumHopStage
{
    public ParticleSystem successParticle = null!;

    protected override string TaskKey => $"Back{From - To}";

    protected override Task Introduce() => LookAhead($"narr_{Index}");

    protected override async Task Finish()
    {
        successParticle.PlayOnce(hero.Node.Position);
        await EatPrize();
        await base.Finish();
    }
}
