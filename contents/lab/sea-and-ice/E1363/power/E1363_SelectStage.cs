namespace Tovana.Contents.Exp.E1363;

/// <summary>The child decides from what the house gets its power. Both are good.</summary>
public sealed class E1363_SelectStage : FennikExpStage
{
    private const float BeforeWords = 1;

    public FilmChoice choice = null!;
    public PowerChoice power = null!;

    protected override Func<Storyboard> FirstFilm => CoolHouse.IsTooWarm;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm);
        using var untilChosen = StageResult!.correctCount.Skip(1).Subscribe(static _ => SoundLoader.StopBGM());
        SoundLoader.PlayBgm(E1363_SoundKey.BGM003);
        await Pause(BeforeWords);
        power.Source = PowerSource.All[await Choose(CoolHouse.Wonders, choice, E1363_SoundKey.kr_E1363_pong_01, isPlayBgm: true)];
        CompleteStage();
    }
}
