namespace Tovana.Contents.Exp.E1163;

/// <summary>The photo is looked at, and the sloth asks how it was.</summary>
public sealed class E1163_Stage_4 : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => OnTop.LooksAtThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, OnTop.ShowPhoto, E1163_SoundKey.BGM002);
        await PlayVideo_1(OnTop.Waits, isLoop: true, isPlayBgm: true);
        var face = await AskHowItWas(E1163_SoundKey.HowWasIt);
        await Pause(0.5f);
        await PlayVideo_1(face == 0 ? OnTop.IsGlad : OnTop.WillTryAgain);
        CompleteStage();
    }
}
