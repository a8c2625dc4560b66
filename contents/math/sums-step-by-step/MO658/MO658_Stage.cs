using Tovana.Modules.Islands;

namespace Tovana.Contents.Math.MO658.Scripts;

/// <summary>Rudov hops back to something tasty, and eats it when the child has found out on which number it stands.</summary>
public sealed class MO658_Stage : SumHopStage
{
    private const int Bites = 3;

    public ParticleSystem successParticle = null!;

    protected override string TaskKey => $"Back{From - To}";

    protected override Task Introduce() => LookAhead($"narr_{Index}");

    protected override async Task Finish()
    {
        successParticle.PlayOnce(hero.Node.Position);
        for (var bite = Bites - 1; bite >= 0; bite--)
        {
            hero.Figure.State.PlayOnce("eat");
            SoundLoader.PlaySfxFromKey(MO658_SoundKey.eat);
            await Pause(0.3f);
            TakePrize((float)bite / Bites);
            await Pause(0.4f);
        }
        hero.Figure.State.Set(0, "clear", loop: true);
        await base.Finish();
    }
}
