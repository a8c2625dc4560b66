namespace Tovana.Contents.Exp.E0761;

/// <summary>On the way up snow lies on the road, and then a cloud hides the goat. Behind it one sees that it can't be reached.</summary>
public sealed class E0761_Stage_4 : FennikExpStage
{
    public E0761_4_Game game = null!, game2 = null!;
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => UpTheMountain.SetsOff;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm, isPlayBgm: true);
        await Rub(UpTheMountain.StandsBeforeSnow, game, E0761_SoundKey.RubSnow, E0761_SoundKey.RoadIsFree);
        await PlayVideo_1(UpTheMountain.DrivesOn, isPlayBgm: true);
        await Rub(UpTheMountain.LooksUp, game2, E0761_SoundKey.RubCloud, E0761_SoundKey.ThereHeIs);
        await PlayVideo_1(UpTheMountain.CannotReachHim);
        await SayGoodbye(lastTalk, E0761_SoundKey.bi_06);
        CompleteStage();
    }

    private async Task Rub(Func<Storyboard> film, E0761_4_Game game, string task, string praise)
    {
        game.Appear();
        await PlayVideo_1(film, isLoop: true, isPlayBgm: true);
        GiveTask(task);
        ShowNextMove(Visit).Forget();
        await Wait.Until(() => game.IsClear, Visit);
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(E0761_SoundKey.smalldown);
        await Say(praise);
        game.Node.IsSwitchedOn = false;
    }
}
