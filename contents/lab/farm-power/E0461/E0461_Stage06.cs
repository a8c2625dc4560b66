namespace Tovana.Contents.Exp.E0461.Scripts;

/// <summary>The farmer calls once more, and the child sees itself on the telephone.</summary>
public sealed class E0461_Stage06 : FennikExpStage
{
    protected override Func<Storyboard> FirstFilm => FarmStory.CallsAgain;

    protected override async Task Run()
    {
        SoundLoader.StopBGM(0);
        await PlayCall(FirstFilm);
        SoundLoader.PlayBgm(E0461_SoundKey.BGM003);
        CompleteStage();
    }
}
