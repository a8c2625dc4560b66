using Tovana.Common.Extensions;
using Tovana.Contents.Math.MO524.Scripts;
using Tovana.Contents.Math.MO525.Scripts;
using Tovana.Contents.Math.MO528.Scripts;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Two cards, two pieces, or two dots on a way make a number.</summary>
public sealed class PartnerTests
{
    [Fact]
    public void EachTwoCardsThatMakeTenAreRight() =>
        PairGame.TakesEachPair<MO524_Stage>("MO524", static stage => PairGame.Making(stage.answer, stage.cards.Where(static card => !card.IsPicked).Select(static card => (card.Node, card.cardVal))),
            PairGame.Tap);

    [Fact]
    public void EachTwoPiecesThatMakeTenFitOntoEachOther() =>
        PairGame.TakesEachPair<MO525_Stage>("MO525", static stage => PairGame.Making(10, stage.pieces.Select(static piece => (piece.Node, piece.dots))), static (game, _, first, second) => game.Carry(first, second.ExGetSeenMiddle()));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EachTwoDotsThatMakeTheNumberLeadToTheGoalAlsoWhereAFingerSlidesFromOneToTheOther(bool slides) =>
        PairGame.TakesEachPair<MO528_Stage>("MO528", static stage => PairGame.Making(stage.number, stage.quizItemObjList.Select(static dot => (dot.Node, dot.number))), (game, _, first, second) =>
        {
            if (slides)
            {
                game.Carry(first, second.Position);
                game.Pass(3);
                return;
            }
            game.Tap(first);
            game.Pass(2);
            game.Tap(second);
            game.Pass(2);
        });
}
