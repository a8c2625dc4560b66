namespace Tovana.Modules.LooseBlocks;

/// <summary>A shelf with a ten and some ones, a sum above it, and below it a friend with a box. Its effects are heard without being listed.</summary>
public abstract class TakeAwayScene : Lecture
{
    private const float BlockSize = 92, SumSize = 96;

    private static readonly Vector2 s_sum = new(0, 362), s_shelf = new(0, 128), s_box = new(-70, -325), s_friend = new(440, -480);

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
                stage.round = round;
                round.Where.AddTo(stage.Node);
                var board = Things.Board(620, 130);
                stage.formula = stage.Node.Picture(board, s_sum, board.Size.Y, order: 10).Node.Add<Formula>().Write(round.Sum, SumSize, Colors.Ink, order: 11);
                stage.blocks = stage.Node.Shelf(round.Whole, s_shelf, BlockSize, wood, color: color);
                stage.box = BlockBox.Add(stage.Node, round.Taken, s_box, BlockSize, boxColor);
                stage.friend = stage.Node.Figure(round.Friend, s_friend, 400 / round.Friend.Bounds.Height, order: 15);
                stage.stepParticle = stage.Node.Effect(Particles.Stars, order: 60);
                stage.clearParticle = stage.Node.Effect(Particles.Clear, order: 70);
                addMore?.Invoke(stage, i);
            });
    }
}
