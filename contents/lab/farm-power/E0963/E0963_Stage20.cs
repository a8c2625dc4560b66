namespace Tovana.Contents.Exp.E0963;

/// <summary>The farm shines in the night. The farmer admires the child's photo, and Dodu asks how it was.</summary>
public sealed class E0963_Stage20 : FennikExpStage
{
    public FilmPhoto photo = null!;
    public PlavoExpEmoticonSelection emoticonSelection = null!;

    public E0963_Stage20() => hasStar = false;

    protected override async Task Run()
    {
        await PlayVideo_1(LightStory.ShowsThePhoto, events: [new(LightStory.Photo, photo.Show)]);
        photo.Hide();
        await PlayVideo_1(LightStory.Wonders, isLoop: true);
        await emoticonSelection.Ask(E0963_SoundKey.HowWasIt, Visit);
        await SayGoodbye(LightStory.SaysGoodNight);
        CompleteStage();
    }
}
