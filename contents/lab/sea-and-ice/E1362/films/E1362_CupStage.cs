namespace Tovana.Contents.Exp.E1362;

/// <summary>A hot cup stands on the ice. When the child touches it, it sinks in.</summary>
public sealed class E1362_CupStage : FennikExpStage
{
    public FilmButton cup = null!;

    protected override Func<Storyboard> FirstFilm => WarmAir.IceIsThin;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        await PlayVideo_1(WarmAir.CupStandsOnIce, isLoop: true);
        SoundLoader.PlaySfxFromKey(E1362_SoundKey.c0162_02_maptile_02);
        await cup.Press(E1362_SoundKey.Cup, Visit);
        await PlayVideo_1(WarmAir.CupSinks);
        SoundLoader.PlayBgm(E1362_SoundKey.BGM001);
        CompleteStage();
    }
}
