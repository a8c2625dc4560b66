namespace Tovana.Contents.Exp.E1363;

/// <summary>The photo hangs at the house. Dodu asks how it was, and all say goodbye.</summary>
public sealed class E1363_EndStage : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => CoolHouse.ShowsThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(FirstFilm, CoolHouse.Photo, E1363_SoundKey.BGM003);
        var face = await AskHowItWas(E1363_SoundKey.HowWasIt);
        await Say(face switch { 0 => E1363_SoundKey.LovedIt, 1 => E1363_SoundKey.WasExciting, _ => E1363_SoundKey.IsDone });
        await SayGoodbye(CoolHouse.SaysGoodbye);
        CompleteStage();
    }
}
