namespace Tovana.Contents.Exp.E1363;

/// <summary>The photo hangs at the house. Dodu asks how it was, and all say goodbye.</summary>
public sealed class E1363_EndStage : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => CoolHouse.ShowsThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, CoolHouse.Photo, E1363_SoundKey.BGM003);
        await AskHowItWas(E1363_SoundKey.HowWasIt);
        await SayGoodbye(CoolHouse.SaysGoodbye);
        CompleteStage();
    }
}
