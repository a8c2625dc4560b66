namespace Tovana.Contents.Exp.E0262;

/// <summary>The child reads the graph. Each answer tells more about the puppy.</summary>
public sealed class E0262_ClearStage : E0262_PressStage
{
    /// <summary>What is asked, the signs to choose from, and the film that tells what the right one means.</summary>
    public IReadOnlyList<(string Question, FilmChoice Signs, Func<Storyboard> Meaning)> questions = [];

    public FennikLastTalk lastTalk = null!;

    protected override Func<Storyboard> FirstFilm => TheGraphTells.IsReady;

    protected override Task ShowExample(CancellationToken token) => ShowPresses(token);

    /// <summary>The hand presses as often as the first time.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await (NeedsAnswer ? ShowPresses(token) : ShowWay(token));
    }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(FirstFilm, isPlayBgm: true);
        // Whoever has found the sign in the graph touches it there first.
        var graph = Node.OverFilm("graph");
        graph.Area(TheGraphTells.GraphArea, TheGraphTells.GraphPlace);
        OnlyShown.Add(graph, E0262_SoundKey.OnTheCards);
        foreach (var (question, signs, meaning) in questions)
        {
            await Choose(TheGraphTells.Waits, signs, question, isPlayBgm: true);
            await PlayVideo_1(meaning, isPlayBgm: true);
        }
        graph.Destroy();
        expShare.SetNextStageProgress();
        await PlayVideo_1(TheGraphTells.WhoShowedThem, events: [WhenNearlyOver()]);
        await SayGoodbye(lastTalk, E0262_SoundKey.EndingNarraition);
        CompleteStage();
    }
}
