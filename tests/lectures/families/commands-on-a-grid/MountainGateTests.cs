using Tovana.Contents.Coding.C0164;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>The gate behind which trains pass.</summary>
public sealed class MountainGateTests
{
    [Fact]
    public void TwoTrainsPassEachFromItsSideAndWhoeverBeginsAnewFindsTheGateClosed()
    {
        using var run = LectureRun.Begin("C0164");
        run.PlayTo<C0164_Stage>();
        var gate = Game.Current.Scenes.Find<MountainGate>()!;
        var (first, second) = (gate.train1.LocalPosition.X, gate.train2.LocalPosition.X);

        run.Game.Tap(gate.Node);
        Assert.True(run.Game.StepUntil(() => gate.train1.LocalPosition.X == -first, 6));
        Assert.Equal(second, gate.train2.LocalPosition.X);
        Assert.True(run.Game.StepUntil(() => gate.CanClick(new()), 6));
        AssertClosed();

        // In the middle of a train.
        run.Game.Tap(gate.Node);
        run.Game.Pass(2);
        Assert.NotEqual(first, gate.train1.LocalPosition.X);
        gate.Reset();
        run.Game.Pass(1);
        AssertClosed();
        Assert.Empty(run.Failures);

        void AssertClosed()
        {
            Assert.Equal((first, second), (gate.train1.LocalPosition.X, gate.train2.LocalPosition.X));
            Assert.All(gate.wings, static wing => Assert.Equal(1, wing.LocalScale.X));
        }
    }
}
