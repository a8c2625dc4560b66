namespace Tovana.Contents.Exp.E1463;

/// <summary>The ship leaves the earth behind, and comes near Mars. The music goes on when the child flies it.</summary>
public sealed class E1463_Stage1 : FennikExpStage
{
    protected override Func<Storyboard> FirstFilm => MarsStory.LeavesTheEarth;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        SoundLoader.PlayBgm(E1463_SoundKey.BGM011);
        await ChangeScene(MarsStory.FliesToMars);
        await PlayVideo_1(MarsStory.FliesToMars, isPlayBgm: true);
        CompleteStage();
    }
}
