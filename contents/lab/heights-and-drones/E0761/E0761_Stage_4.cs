namespace Tovana.Contents.Exp.E0761;

/// <summary>On the way up snow lies on the road, and then a cloud hides the goat. Behind it one sees that it can't be reached.</summary>
public sealed class E0761_Stage_4 : FennikExpStage
{
    private const float SecondsForSnow = 10, SecondsForCloud = 20;

    public E0761_4_Game game = null!, game2 = null!;
    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => UpTheMountain.SetsOff;

    protected override async Task Run()
    {
        await PlayVideo_1(FirstFilm, isPlayBgm: true);
        SoundLoader.StopBGM();
        await Rub(UpTheMountain.StandsBeforeSnow, game, SecondsForSnow, E0761_SoundKey.RubSnow, E0761_SoundKey.RoadIsFree);
        await PlayVideo_1(UpTheMountain.DrivesOn);
        await Rub(UpTheMountain.LooksUp, game2, SecondsForCloud, E0761_SoundKey.RubCloud, E0761_SoundKey.ThereHeIs, E0761_SoundKey.ThereHeIs);
        await PlayVideo_1(UpTheMountain.CannotReachHim);
        await SayGoodbye(lastTalk, E0761_SoundKey.bi_06);
        CompleteStage();
    }

    /// <summary>The story waits for nobody.</summary>
    /// <param name="seconds">From the first word of the task; then the wind takes what is left.</param>
    /// <param name="otherwise">Said where the child hasn't rubbed it all away.</param>
    private async Task Rub(Func<Storyboard> film, E0761_4_Game game, float seconds, string task, string praise, string otherwise = "")
    {
        game.Appear();
        await PlayVideo_1(film, isLoop: true);
        GiveTask(task);
        ShowNextMove(Visit).Forget();
        await await Task.WhenAny(Wait.Until(() => game.IsClear, Visit), Wait.Seconds(seconds, Visit));
        CloseTurn();
        var isRubbed = game.IsClear;
        if (isRubbed)
            Hit();
        else
            await game.BlowAway(Visit);
        await Say(isRubbed ? praise : otherwise);
        game.Node.IsSwitchedOn = false;
    }
}
