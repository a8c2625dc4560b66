using Tovana.Modules.Islands;

namespace Tovana.Contents.Math.MO658.Scripts;

/// <summary>Rudov hops back to something tasty, and eats it when the child has found out on which number it stands.</summary>
public sealed class MO658_Stage : SumHopStage
{
    private const int Bites = 3;
    private const float FoodInHand = 130;

    /// <summary>What stands at the end of the way.</summary>
    public SpriteRenderer food = null!;
    public ParticleSystem successParticle = null!;

    protected override string TaskKey => $"Back{From - To}";

    protected override async Task Introduce()
    {
        Follow(islands[To], 1);
        food.Node.Pulse(1.3f, 1, 2);
        await Say($"narr_{Index}");
        Follow(islands[From], 1);
        await Pause(1);
    }

    protected override void Land()
    {
        base.Land();
        if (AreaNumber == To)
            Take(FoodInHand);
    }

    protected override async Task Finish()
    {
        successParticle.PlayOnce(hero.Node.Position);
        for (var bite = Bites - 1; bite >= 0; bite--)
        {
            hero.Figure.State.PlayOnce("eat");
            SoundLoader.PlaySfxFromKey(MO658_SoundKey.eat);
            await Pause(0.3f);
            Take(FoodInHand * bite / Bites);
            await Pause(0.4f);
        }
        hero.Figure.State.Set(0, "clear", loop: true);
        await base.Finish();
    }

    private void Take(float size)
    {
        food.Node.IsSwitchedOn = false;
        hero.Figure.Hold(size > 0 ? food.Sprite!.Picture : null, size);
    }
}
