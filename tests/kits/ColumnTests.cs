using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.Modules.Common.Plavo.Lecture.Coding.Columns;
using Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;
using Tovana.Stock;
using static Tovana.Common.Script.CommonLecture.Coding.CodingDirectionArrowGuide.DirectionType;

namespace Tovana.Kits.Tests;

/// <summary>Two columns with room for two, of which the left one has a piece already.</summary>
public sealed class ColumnTests : PlayedStage
{
    public ColumnTests() => SceneBasics.Add();

    private enum Command
    {
        Drop,
    }

    [Theory]
    [InlineData("DRDD", ColumnFault.None, 0)]
    [InlineData("DRDDL", ColumnFault.None, 0)]
    [InlineData("DRDDR", ColumnFault.OverTheEdge, 0)]
    [InlineData("DRDDD", ColumnFault.ColumnFull, 0)]
    [InlineData("LDRDD", ColumnFault.OverTheEdge, 3)]
    [InlineData("DDRDD", ColumnFault.ColumnFull, 2)]
    [InlineData("DRD", ColumnFault.GapsLeft, 1)]
    [InlineData("DRDD", ColumnFault.None, 0, true)]
    [InlineData("DRDDL", ColumnFault.TooFar, 0, true)]
    [InlineData("DRDDD", ColumnFault.ColumnFull, 0, true)]
    public void AScriptFillsAllColumnsWithNoPieceTooManyAndMayStepOnUnlessAllCounts(string script, ColumnFault fault, int gaps, bool countsAll = false)
    {
        var stage = Begin<Rain>(stage =>
        {
            stage.columns = new Node("columns", stage.Node).Add<PieceColumns>(static columns => (columns.heights, columns.rows, columns.cell) = ([1, 0], 2, new(100)));
            stage.mover = new Node("cloud", stage.Node) { LocalPosition = new(0, 300, 0) };
            stage.AddCoding([.. TileWalkStage.Arrows(Left, Right), new(Command.Drop, Pictures.Star, Colors.Blue)]);
            stage.answer = [Command.Drop, Right, Command.Drop, Command.Drop];
            stage.countsAll = countsAll;
        });
        Step(2);
        foreach (var letter in script)
        {
            var sample = stage.codingController.BlockPanel.SampleOf(letter switch { 'L' => Left, 'R' => Right, _ => Command.Drop });
            Game.Input.Drag(Middle + sample.Node.Position.AsVector2(), Middle + stage.codingController.RootBlock.Node.Position.AsVector2() + new Vector2(540, 0)).Forget();
            Step(1);
        }
        Tap(Middle + stage.playButton.Node.Position.AsVector2());
        Assert.True(Game.StepUntil(() => stage.Result is not null, 30));
        Assert.Equal((fault, gaps), stage.Result);
        // Whoever lets too many fall into a gap has found it.
        Assert.Equal(fault == ColumnFault.ColumnFull, stage.HasOverfilled);
        // After a failure all is as it was.
        Step(4);
        Assert.Equal(fault == ColumnFault.None ? 4 : 1, stage.columns.Pieces.Count(static piece => piece.IsAlive));
        if (fault != ColumnFault.None)
            Assert.Equal(-50, stage.mover.Position.X, 0.1f);
    }

    private sealed class Rain : ColumnStage
    {
        public (ColumnFault Fault, int Gaps)? Result { get; private set; }
        public bool HasOverfilled { get; private set; }

        protected override Node MakePiece() => new("drop", Node);

        protected override Task Release(CancellationToken run) => Task.CompletedTask;

        protected override void Land(Node piece) { }

        protected override Task Fail() => Succeed();

        protected override Task Succeed()
        {
            (Result, HasOverfilled) = ((Fault, columns.Gaps), Fault == ColumnFault.ColumnFull && HasFilledColumn);
            return Task.CompletedTask;
        }
    }
}
