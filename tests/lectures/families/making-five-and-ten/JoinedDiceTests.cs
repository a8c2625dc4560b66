using Tovana.Contents.Math.MO503;
using Tovana.Contents.Math.MO511.Scripts;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Two cards, or two dice, make a number.</summary>
public sealed class JoinedDiceTests
{
    [Fact]
    public void EachTwoDiceThatMakeTheNumberCanBeJoined() =>
        PairGame.TakesEachPair<MO511_Stage>("MO511", static stage => PairGame.Making(stage.whole, stage.dice.Select(static die => (die.Node, die.value))), PairGame.Carry);

    [Fact]
    public void EachTwoCardsThatMakeFiveAreRight() =>
        PairGame.TakesEachPair<MO503_Stage>("MO503", static stage => PairGame.Making(stage.answer, stage.cards.Select(static card => (card.Node, card.cardVal))), PairGame.Tap);
}
