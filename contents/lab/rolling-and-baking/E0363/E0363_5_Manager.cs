namespace Tovana.Contents.Exp.E0363;

/// <summary>The party: the photo is shown, Dozo wants a high five, and asks how it was.</summary>
public sealed class E0363_5_Manager : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => CupcakeParty.Celebrate;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, CupcakeParty.ShowPhoto, E0363_SoundKey.BGM019);
        await GiveFive(CupcakeParty.WaitsForAHighFive, E0363_SoundKey.ppi_15, goesOnAtOnce: true);
        await PlayVideo_1(CupcakeParty.IsHappy, isPlayBgm: true);
        await AskHowItWas(E0363_SoundKey.ppi_16);
        await PlayVideo_1(CupcakeParty.SaysGoodbye, events: [WhenNearlyOver()]);
        CompleteStage();
    }
}
