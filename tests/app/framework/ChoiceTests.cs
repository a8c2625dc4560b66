/*
 * Checks which numbers are read from a drop or a tap, and which one would have been right, from
 * the texts on the things and from what each place takes.
 */
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.App.Tests.Framework;

/// <summary>What a child has chosen.</summary>
public sealed class ChoiceTests : RunningApp
{
    [Fact]
    public void WhoTravelsFromNumberToNumberChoosesWhereItGoes()
    {
        var (four, five) = (Flower(4), Flower(5));
        four.Takes = static _ => true;
        var bee = new Node("bee").Add<LoosePiece>();
        Game.Step();
        // The bee bears no number, so the flower it lands on gives the chosen one, 5. Wanted is 4,
        // from the flower that would take it.
        var choice = Choice.Drop(bee, five);
        Assert.Equal((5, 4), (choice.Numbers.Single(), choice.Wanted));

        static DropPlace Flower(int number)
        {
            var flower = new Node("flower");
            flower.Add<TextRenderer>(words => words.Text = $"{number}");
            return flower.Add<DropPlace>(place => place.Takes = static _ => false);
        }
    }

    [Fact]
    public void AnEdgeAroundANumberIsNoOtherNumber()
    {
        var card = new Node("card").Picture(Things.Card("7", Colors.Yellow), default, 200).Node;
        BrightEdge.Add(card);
        // The edge adds a node to the card, which must not be read as a second number.
        Assert.Equal([7], Choice.Tap(card).Numbers);
    }
}
