namespace Tovana.Contents.Exp.E1363;

/// <summary>The photo hangs at the house. Dodu asks how it was, and all say goodbye.</summary>
public sealed class E1363_EndStage : FennikExpStage
{
    public FilmPhoto photo = null!;
    public PlavoExpEmoticonSelection smileSelect = null!;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(CoolHouse.ShowsThePhoto, events: [new(CoolHouse.Photo, photo.Show)]);
        photo.Hide();
        await smileSelect.Ask(E1363_SoundKey.HowWasIt, Visit);
        await SayGoodbye(CoolHouse.SaysGoodbye);
        CompleteStage();
    }
}
