namespace Tovana.Contents.Exp.E1163;

/// <summary>The photo is looked at, and the sloth asks how it was.</summary>
public sealed class E1163_Stage_4 : FennikExpStage
{
    public FilmPhoto resultPhoto = null!;
    public PlavoExpEmoticonSelection smileButton = null!;

    private int _face;

    protected override async Task Run()
    {
        smileButton.OnEmoticonSelectEvent += face => _face = face;
        expShare.SetNextStageProgress();
        await PlayVideo_1(OnTop.LooksAtThePhoto, events: [new(OnTop.ShowPhoto, resultPhoto.Show)]);
        resultPhoto.Hide();
        await PlayVideo_1(OnTop.Waits, isLoop: true);
        await smileButton.Ask(E1163_SoundKey.HowWasIt, Visit);
        await SayGoodbye(_face == 0 ? OnTop.IsGlad : OnTop.WillTryAgain);
        CompleteStage();
    }
}
