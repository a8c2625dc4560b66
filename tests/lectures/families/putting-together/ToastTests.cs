using Tovana.Contents.Math.MO414;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A slice with ham and one with cheese make five.</summary>
public sealed class ToastTests
{
    [Fact]
    public void EachHamSliceGoesWithEachCheeseSliceThatMakesFive() =>
        PairGame.TakesEachPair<MO414Stage>("MO414", static stage =>
            from ham in stage.grillLeft.toasts from cheese in stage.grillRight.toasts where ham.value + cheese.value == MO414Stage.Total select (ham.Node, cheese.Node), PairGame.Tap);
}
