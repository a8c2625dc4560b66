namespace Tovana.Contents.Exp.E1162;

/// <summary>The rope is level, and the sloth sits there. Which end has to be higher?</summary>
public sealed class E1162_Stage_2 : FennikExpStage
{
    public FilmChoice buttons = null!;

    protected override Func<Storyboard> FirstFilm => SlothOnARope.DoesNotSlide;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm);
        await Choose(SlothOnARope.Waits, buttons, E1162_SoundKey.HowToSlide, E1162_SoundKey.OtherEnd, music: E1162_SoundKey.BGM001);
        await PlayVideo_1(SlothOnARope.SlidesByItself);
        SoundLoader.PlayBgm(E1162_SoundKey.BGM001);
        CompleteStage();
    }
}
