namespace Tovana.Contents.Coding.C1265;

/// <summary>After a game: how was it, and shall there be another job?</summary>
public sealed class C1265_Phase4 : C1265_Phase
{
    private const int GamesOfRobot = 6;
    private const float PopSeconds = 0.4f, RestSeconds = 0.5f, LookSeconds = 1;

    public IReadOnlyList<Node> smileButtons = [];
    public Node checkButton = null!, retryButton = null!;
    public ParticleSystem smileButtonClickParticle = null!;

    public C1265_Phase4() => isInRoom = true;

    /// <summary>The robot tries some jobs before it ends.</summary>
    public override IEnumerable<Move> NextMoves() =>
        base.NextMoves().OrderBy(move => move is Move.Tap tap && tap.Thing == (c1265Share.SelectedJobData.Games >= GamesOfRobot ? retryButton : checkButton));

    protected override async Task Run()
    {
        var (room, jobs) = (Stage.room, c1265Share.SelectedJobData);
        Show([], [.. smileButtons, checkButton, retryButton]);
        // Some jobs can't be tried without a camera.
        var hasPlayed = jobs.HasPlayed(jobs.Index);
        room.Mark(jobs);
        await Pause(RestSeconds);
        Show(smileButtons, []);
        var question = hasPlayed ? C1265_SoundKey.kr_c1265_na3_54 : C1265_SoundKey.HowAreYou;
        SoundLoader.PlayFromKey(question);
        await Pause(PopSeconds);
        OfferEnd().Forget();
        var smile = await Choose(question, smileButtons);
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.phase4SmileButtonClick);
        smileButtonClickParticle.PlayOnce(smile.Position);
        Show([], smileButtons);
        await Pause(LookSeconds);
        room.jake.Feel(Mood.Glad);
        room.jake.State.PlayOnce("cheer");
        await Say(hasPlayed ? C1265_SoundKey.kr_c1265_na3_55 : "");
        room.jake.Feel(Mood.Calm);
        await Pause(LookSeconds);
        Show([checkButton, retryButton], []);
        SoundLoader.PlayFromKey(C1265_SoundKey.kr_c1265_na3_56);
        await Pause(PopSeconds);
        var isOver = await Choose(C1265_SoundKey.kr_c1265_na3_56, [checkButton, retryButton]) == checkButton;
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0262_01_waterpop);
        Show([], [checkButton, retryButton]);
        await Pause(RestSeconds);
        await Say(!isOver ? C1265_SoundKey.kr_c1265_na3_58 : jobs.Games > 0 ? C1265_SoundKey.kr_c1265_na3_57 : "");
        if (isOver)
        {
            End();
            return;
        }
        Stage.main.TakeBack();
        GoTo(C1265_MainStage.EPhaseType.Phase2_1);
    }

    /// <summary>The tick has just ended the game. Whoever still touches it doesn't mean all of the day.</summary>
    private async Task OfferEnd()
    {
        await SoundLoader.Quiet(Visit);
        Stage.main.OfferEnd(End);
    }

    private void End()
    {
        Stage.main.TakeBack();
        Stop();
        BreakOff();
        Stage.CompleteStage();
    }

    private static void Show(IReadOnlyList<Node> come, IReadOnlyList<Node> go)
    {
        foreach (var button in go)
            button.IsSwitchedOn = false;
        foreach (var button in come)
        {
            button.IsSwitchedOn = true;
            button.PopUp();
        }
    }
}
