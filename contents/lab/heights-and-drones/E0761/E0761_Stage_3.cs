namespace Tovana.Contents.Exp.E0761;

/// <summary>The goat tells what has happened, and the child lets the fire engine set off.</summary>
public sealed class E0761_Stage_3 : FennikExpStage
{
    public FilmButton touchEvent = null!;

    protected override Func<Storyboard> FirstFilm => SnowedInPhone.IsClean;

    protected override async Task Run()
    {
        await PlayCall(FirstFilm);
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E0761_SoundKey.BGM001);
        await PlayVideo_1(UpTheMountain.WaitsForTheSiren, isLoop: true, isPlayBgm: true);
        SoundLoader.PlaySfxFromKey(E0761_SoundKey.maptile);
        await touchEvent.Press(E0761_SoundKey.Siren, Visit);
        CompleteStage();
    }
}
