namespace Tovana.Modules.LooseBlocks;

/// <summary>Lays out a stage in which blocks are carried away.</summary>
public static class TakeAwayPieces
{
    private const float BlockSize = 92, SumSize = 96;

    private static readonly Vector2 s_sum = new(0, 362), s_shelf = new(0, 128), s_box = new(-70, -325), s_friend = new(440, -480);

    /// <param name="color">That of the blocks; tens are green and ones yellow unless it is given.</param>
    public static void Lay(this TakeAwayStage stage, TakeAwayRound round, Color wood, Color boxColor, Color? color = null)
    {
        stage.round = round;
        round.Where.AddTo(stage.Node);
        var board = Things.Board(620, 130);
        stage.formula = stage.Node.SumOn(board, round.Sum, s_sum, SumSize, order: 10);
        stage.blocks = stage.Node.Shelf(round.Whole, s_shelf, BlockSize, wood, color: color);
        stage.box = BlockBox.Add(stage.Node, round.Taken, s_box, BlockSize, boxColor);
        stage.friend = stage.Node.Figure(round.Friend, s_friend, height: 400, order: 15);
        stage.stepParticle = stage.Node.Effect(Particles.Stars, order: 60);
        stage.clearParticle = stage.Node.Effect(Particles.Clear, order: 70);
    }
}
