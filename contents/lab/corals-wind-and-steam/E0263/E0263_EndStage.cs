namespace Tovana.Contents.Exp.E0263;

/// <summary>The detective keeps the photo, gives her helper five, and asks how it was. The puppy plays outside again.</summary>
public sealed class E0263_EndStage : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => WhoWasIt.HangsUpThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, WhoWasIt.Photo, E0263_SoundKey.BGM002);
        await GiveFive(WhoWasIt.IsSolved, E0263_SoundKey.kr_E0263_Q_03, goesOnAtOnce: true);
        await AskHowItWas(E0263_SoundKey.kr_E0263_Q_06);
        await SayGoodbye(WhoWasIt.PlaysOutside);
        CompleteStage();
    }
}
