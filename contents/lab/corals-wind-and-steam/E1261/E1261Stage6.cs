namespace Tovana.Contents.Exp.E1261;

/// <summary>The bus has stopped. The child finds a stick that tells how full its tank is, and a book that tells what it drinks.</summary>
public sealed class E1261Stage6 : FennikExpStage
{
    public FilmChoice sticks = null!, books = null!;

    protected override Func<Storyboard> FirstFilm => BusStops.OnTheWay;

    /// <summary>The reason is heard to its end.</summary>
    protected override float SecondsAfterMistake => float.PositiveInfinity;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm);
        SoundLoader.PlayBgm(E1261_SoundKey.BGM004);
        await ChangeScene(BusStops.LooksIntoTheTank);
        await Choose(BusStops.LooksIntoTheTank, sticks, E1261_SoundKey.Bimo18, E1261_SoundKey.LastStick, isPlayBgm: true);
        await PlayVideo_1(BusStops.IsDry, isPlayBgm: true);
        expShare.SetNextStageProgress();
        await ChangeScene(BusStops.LooksForABook);
        await Choose(BusStops.LooksForABook, books, E1261_SoundKey.Bimo6, isPlayBgm: true);
        await ChangeScene(BusStops.DrinksFuel);
        await PlayVideo_1(BusStops.DrinksFuel);
        expShare.SetNextStageProgress();
        await PlayVideo_1(BusStops.IsTowed);
        CompleteStage();
    }
}
