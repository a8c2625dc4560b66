using Tovana.Modules.Sharing;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Two friends share fruit.</summary>
public sealed class FullBoxTests
{
    private const string Enough = "That's enough here! Who still needs some?", Elsewhere = "Bring that one to somebody else!";

    [Fact]
    public void WhoeverPutsOneTooManyIntoABoxHearsThatItIsEnough()
    {
        using var run = LectureRun.Begin("MO409");
        var stage = run.PlayTo<FruitStage>();
        var heard = run.Listen();
        var box = stage.shares[0];
        while (!box.IsFull)
            Give();
        heard.Clear();
        Give();
        Assert.Contains(Enough, heard);
        heard.Clear();
        // While that is still being said.
        Give();
        Assert.Equal(Elsewhere, heard[^1]);
        Assert.Empty(run.Failures);

        void Give() => run.Game.Carry(stage.pieces.First(static piece => piece.IsLoose).Node, box.place.Node.Position);
    }
}
