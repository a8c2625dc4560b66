namespace Tovana.Contents.Exp.E1963;

/// <summary>Lina shows the child's photo, and what she does after work. Dodu wants a high five, and then both say goodbye.</summary>
public sealed class E1963Stage9 : PhotoEndStage
{
    protected override Func<Storyboard> FirstFilm => BaseStory.ShowsThePhoto;

    protected override async Task Run()
    {
        await ShowPhoto(BaseStory.ShowsThePhoto, BaseStory.Photo, E1963_SoundKey.BGM002);
        await PlayVideo_1(AfterWork.For(PackedModules.Load()), isPlayBgm: true);
        await PlayVideo_1(BaseStory.DoduComes, isPlayBgm: true);
        await GiveFive(BaseStory.WaitsForAHighFive, E1963_SoundKey.HighFive);
        await PlayVideo_1(BaseStory.SaysGoodbye);
        CompleteStage();
    }
}
