namespace Tovana.Contents.Exp.E1861.Scripts;

/// <summary>The farmer calls for help, and has a basket ready.</summary>
public sealed class E1861_Calling : FennikExpStage
{
    public IncomingCall callRoot = null!;
    public FilmButton basket = null!;

    protected override async Task Run()
    {
        await Pause(0.5f);
        await callRoot.Take(E1861_SoundKey.kr_E1861_bi_10, Visit);
        await PlayCall(FruitHarvest.Calls);
        await PlayVideo_1(FruitHarvest.Welcomes);
        await basket.Press(E1861_SoundKey.TakeBasket, Visit);
        SoundLoader.PlayBgm(E1861_SoundKey.BGM001);
        CompleteStage();
    }
}
