using Tovana.Common.Extensions;
using Tovana.Contents.Math.MN529.Scripts;
using Tovana.Modules.Coloring;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A picture with numbers, and crayons of which each colours several pieces.</summary>
public sealed class CrayonTests
{
    [Fact]
    public void WhoeverTouchesTheNextPiecesWhileOneIsColouredNeedNotDoSoAgain()
    {
        using var run = LectureRun.Begin("MN529");
        var (stage, crayon) = TakeCrayon(run);

        var pieces = stage.picture.Pieces.Where((_, i) => crayon.Fits(stage.numbers[i])).ToArray();
        foreach (var piece in pieces)
        {
            run.Game.Tap(piece.Number.Node.Position);
            run.Game.Pass(0.8f);
        }
        run.Game.Pass(9);

        Assert.Equal(pieces, stage.picture.Pieces.Where(static piece => piece.IsPainted));
        Assert.Empty(run.Failures);
    }

    [Fact]
    public void AWrongPieceThatIsTouchedWhileAnotherIsColouredIsAnswered()
    {
        using var run = LectureRun.Begin("MN529");
        var (stage, crayon) = TakeCrayon(run);
        foreach (var isRight in new[] { true, false })
        {
            run.Game.Tap(stage.picture.Pieces.Where((_, i) => crayon.Fits(stage.numbers[i]) == isRight).First().Number.Node.Position);
            run.Game.Pass(1);
        }
        run.Game.Pass(3);
        Assert.Equal((1, 1), (stage.StageResult!.correctCount.Value, stage.StageResult.wrongCount.Value));
    }

    /// <summary>Whether it is let go while the last one still paints, or only after that.</summary>
    [Theory]
    [InlineData(60), InlineData(3)]
    public void AWrongPotThatIsTakenWhileTheLastOnePaintsIsAnswered(float step)
    {
        using var run = LectureRun.Begin("MN530");
        run.Game.Pass(12);
        var stage = run.Game.Scenes.Find<EaselStage>()!;
        var (first, second, third) = (stage.tools[0], stage.tools[1], stage.tools[2]);
        run.Game.Carry(first.Node, PieceFor(first));
        var camera = run.Game.Screen.MainCamera!;
        run.Game.Input.Drag(camera.WorldToScreen(second.Node.ExGetSeenMiddle()), camera.WorldToScreen(PieceFor(third)), step).Forget();
        run.Game.Pass(12);

        Assert.Equal((1, 1), (stage.StageResult!.correctCount.Value, stage.StageResult.wrongCount.Value));
        Assert.Empty(run.Failures);

        Vector3 PieceFor(PaintTool tool) => stage.picture.Pieces.Where((_, i) => tool.Fits(stage.numbers[i])).Single().Number.Node.Position;
    }

    /// <summary>One of which several pieces want the colour.</summary>
    private static (MN529_Stage Stage, PaintTool Crayon) TakeCrayon(LectureRun run)
    {
        run.Game.Pass(8);
        var stage = run.Game.Scenes.Find<MN529_Stage>()!;
        var crayon = stage.tools[1];
        run.Game.Tap(crayon.Node.Position);
        run.Game.Pass(1);
        return (stage, crayon);
    }
}
