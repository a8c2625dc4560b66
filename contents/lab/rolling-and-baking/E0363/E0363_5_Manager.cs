namespace Tovana.Contents.Exp.E0363;

/// <summary>The party: the photo is shown, Dozo wants a high five, and asks how it was.</summary>
public sealed class E0363_5_Manager : FennikExpStage
{
    public FilmPhoto resultPhoto = null!;
    public FilmButton highFiveButton = null!;
    public ParticleSystem highFiveEffect = null!;
    public PlavoExpEmoticonSelection smileButton = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(CupcakeParty.Celebrate, events: [new(CupcakeParty.ShowPhoto, resultPhoto.Show)]);
        resultPhoto.Hide();
        SoundLoader.PlayBgm(E0363_SoundKey.BGM019);
        await PlayVideo_1(CupcakeParty.WaitsForAHighFive, isLoop: true, isPlayBgm: true);
        await Say(E0363_SoundKey.ppi_15);
        await highFiveButton.Press(Visit);
        highFiveEffect.PlayOnce();
        await PlayVideo_1(CupcakeParty.IsHappy, isPlayBgm: true);
        await smileButton.Ask(E0363_SoundKey.ppi_16, Visit);
        await SayGoodbye(CupcakeParty.SaysGoodbye);
        CompleteStage();
    }
}
