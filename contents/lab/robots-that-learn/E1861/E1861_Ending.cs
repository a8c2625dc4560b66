using Tovana.Modules.Common.BrovanBase;
using Tovana.Modules.Common.Fennik;

namespace Tovana.Contents.Exp.E1861.Scripts;

/// <summary>The farmer says thank you, and has an idea for the next time.</summary>
public sealed class E1861_Ending : FennikExpStage
{
    public FilmButton highfiveButton = null!;
    public ParticleSystem highfiveEffect = null!;
    public FennikLastTalk lastTalk = null!;

    public E1861_Ending() => hasStar = false;

    protected override async Task Run()
    {
        await PlayVideo_1(FruitHarvest.IsGrateful);
        await Say(E1861_SoundKey.HighFive);
        await highfiveButton.Press(Visit);
        highfiveEffect.PlayOnce();
        await Pause(1);
        await PlayVideo_1(FruitHarvest.HasAnIdea);
        await SayGoodbye(lastTalk, E1861_SoundKey.Goodbye);
        CompleteStage();
    }
}
