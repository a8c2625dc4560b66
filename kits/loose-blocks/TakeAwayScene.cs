namespace Tovana.Modules.LooseBlocks;

/// <summary>A shelf with a ten and some ones, a sum above it, and below it a friend with a box. Its effects are heard without being listed.</summary>
public abstract class TakeAwayScene : Lecture
{
    public override IEnumerable<int> Numbers => Enumerable.Range(1, Rounds.Max(static round => round.Taken));

    public override IEnumerable<string> Sums => Rounds.Select(static round => round.Sum);

    protected abstract IReadOnlyList<TakeAwayRound> Rounds { get; }

    /// <param name="color">That of the blocks; tens are green and ones yellow unless it is given.</param>
    /// <param name="addMore">Adds what is special, and knows which round it is.</param>
    protected void Build<TStage>(Color cover, Color wood, Color boxColor, Color? color = null, Action<TStage, int>? addMore = null) where TStage : TakeAwayStage, new()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(cover);
        foreach (var (i, round) in Rounds.Index())
            scene.Stage<TStage>(stage =>
            {
                stage.Lay(round, wood, boxColor, color);
                addMore?.Invoke(stage, i);
            });
    }
}
