using Tovana.Contents.Math.MO414;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A slice with ham and one with cheese make five.</summary>
public sealed class ToastTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EachHamSliceGoesWithEachCheeseSliceThatMakesFiveAlsoWhereItIsCarriedThere(bool carries) =>
        PairGame.TakesEachPair<MO414Stage>("MO414", static stage =>
            from ham in stage.grillLeft.toasts from cheese in stage.grillRight.toasts where ham.value + cheese.value == MO414Stage.Total select (ham.Node, cheese.Node), carries ? PairGame.Carry : PairGame.Tap);

    /// <summary>Whoever touches another slice of the same kind has changed its mind: that is no mistake, and the new one counts.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheLastTouchedSliceOfAKindCounts(bool carries) =>
        PairGame.TakesEachPair<MO414Stage>("MO414", static stage =>
            from ham in stage.grillLeft.toasts from cheese in stage.grillRight.toasts where ham.value + cheese.value == MO414Stage.Total select (cheese.Node, ham.Node), (game, stage, cheese, ham) =>
        {
            if (stage.grillRight.toasts.Find(other => other.Node != cheese) is { } former)
                game.Tap(former.Node);
            game.Pass(1);
            (carries ? (Action<Game, MO414Stage, Node, Node>)PairGame.Carry : PairGame.Tap)(game, stage, cheese, ham);
        });
}
