namespace Tovana.Contents.Exp.E0263;

/// <summary>There is a trail, and the detective wants to follow it on her scooter.</summary>
public sealed class E0263_ScooterStage : FennikExpStage
{
    public FilmButton kickBoard = null!;

    protected override Func<Storyboard> FirstFilm => WhoWasIt.HasATrail;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        SoundLoader.PlayBgm(E0263_SoundKey.BGM001);
        await PlayVideo_1(WhoWasIt.WantsToRide, isLoop: true, isPlayBgm: true);
        await kickBoard.Press(E0263_SoundKey.kr_E0263_Q_02, Visit);
        await Pause(0.5f);
        CompleteStage();
    }
}
