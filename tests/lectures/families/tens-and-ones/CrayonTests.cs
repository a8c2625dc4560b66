using Tovana.Contents.Math.MN529.Scripts;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A picture with numbers, and crayons of which each colours several pieces.</summary>
public sealed class CrayonTests
{
    [Fact]
    public void WhoeverTouchesTheNextPiecesWhileOneIsColouredNeedNotDoSoAgain()
    {
        using var run = LectureRun.Begin("MN529");
        run.Game.Pass(8);
        var stage = run.Game.Scenes.Find<MN529_Stage>()!;
        var crayon = stage.tools[1];
        run.Game.Tap(crayon.Node.Position);
        run.Game.Pass(1);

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
}
