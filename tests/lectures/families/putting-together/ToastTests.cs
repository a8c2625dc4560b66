using Tovana.Contents.Math.MO414;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A slice with ham and one with cheese make five.</summary>
public sealed class ToastTests
{
    [Fact]
    public void EachHamSliceGoesWithEachCheeseSliceThatMakesFive() =>
        PairGame.TakesEachPair<MO414Stage>("MO414", static stage =>
            from ham in stage.grillLeft.toasts from cheese in stage.grillRight.toasts where ham.value + cheese.value == MO414Stage.Total select (ham.Node, cheese.Node), PairGame.Tap);

    [Fact]
    public void ASecondSliceOfAKindIsAMistakeAndTheFirstStaysChosen()
    {
        using var run = LectureRun.Begin("MO414");
        var stage = run.PlayTo<MO414Stage>(static stage => stage.grillLeft.toasts.Count > 1);
        var (first, second) = (stage.grillLeft.toasts[0], stage.grillLeft.toasts[1]);
        run.Game.Tap(first.Node);
        run.Game.Pass(1);
        run.Game.Tap(second.Node);
        Assert.Equal((1, first), (stage.StageResult!.wrongCount.Value, stage.grillLeft.Selected));
    }
}
