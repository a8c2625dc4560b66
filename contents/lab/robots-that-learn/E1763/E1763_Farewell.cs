namespace Tovana.Contents.Exp.E1763;

/// <summary>The whale sharks come to see the child and its photo. Bimo asks how it was, wants a high five, and says goodbye.</summary>
public sealed class E1763_Farewell : PhotoEndStage
{
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => SearchStory.SayThankYou;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, SearchStory.Photo, E1763_SoundKey.BGM002);
        await PlayVideo_1(SearchStory.Waits, isLoop: true, isPlayBgm: true);
        await AskHowItWas(E1763_SoundKey.HowWasIt);
        await GiveFive(SearchStory.Waits, E1763_SoundKey.kr_E1763_all_01);
        await SayGoodbye(lastTalk, E1763_SoundKey.Goodbye);
        CompleteStage();
    }
}
