namespace Tovana.Contents.Exp.E1763;

/// <summary>The whale sharks come to see the child and its photo. Bimo asks how it was, wants a high five, and says goodbye.</summary>
public sealed class E1763_Farewell : FennikExpStage
{
    public FilmPhoto PhotoFrameRoot = null!;
    public PlavoExpEmoticonSelection SmileSelect = null!;
    public FilmButton HighfiveObject = null!;
    public ParticleSystem HightfiveTouchEffect = null!;
    public FennikLastTalk lastTalk = null!;

    public E1763_Farewell() => hasStar = false;

    protected override async Task Run()
    {
        await PlayVideo_1(SearchStory.SayThankYou, events: [new(SearchStory.Photo, PhotoFrameRoot.Show)]);
        PhotoFrameRoot.Hide();
        await PlayVideo_1(SearchStory.Waits, isLoop: true);
        await SmileSelect.Ask(E1763_SoundKey.HowWasIt, Visit);
        await WaitForPress(E1763_SoundKey.kr_E1763_all_01, HighfiveObject, HightfiveTouchEffect);
        await SayGoodbye(lastTalk, E1763_SoundKey.Goodbye);
        CompleteStage();
    }
}
