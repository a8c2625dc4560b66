/*
 * Checks three lessons on numbers made of two parts. Two of them hand PairGame a way to list the
 * pairs that make the wanted number and a way to play one pair, by carrying or by tapping. The
 * third lets a robot play MO424 to the end and looks at each stage on the way.
 */
using Tovana.Contents.Math.MO424.Scripts;
using Tovana.Contents.Math.MO425;
using Tovana.Contents.Math.MO441;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Two cards, two pieces of a picture, or two dice make a number.</summary>
public sealed class HiddenPictureTests
{
    [Fact]
    public void EachTwoPiecesWithEnoughSquaresCoverThePicture() =>
        PairGame.TakesEachPair<MO425_Stage>("MO425", static stage => PairGame.Making(stage.whole.All.Length, stage.blocks.Select(static block => (block.Node, block.cells.All.Length))), static (game, stage, first, second) =>
        {
            game.Carry(first, stage.slot.Position);
            game.Carry(second, stage.slot.Position);
        });

    [Fact]
    public void EachTwoCardsThatMakeFourAreRight() =>
        PairGame.TakesEachPair<MO441_Stage>("MO441", static stage => PairGame.Making(stage.answer, stage.cards.Where(static card => !card.IsPicked).Select(static card => (card.Node, card.cardVal))), PairGame.Tap);

    [Fact]
    public void NoWrongDoorShowsTheNumberOnOneOfItsDice()
    {
        using var run = LectureRun.Begin("MO424");
        var seen = new HashSet<int>();
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() =>
        {
            // The condition runs over and over, but seen.Add is true only once for an index. With
            // the answer 3, no wrong door may tell "3 + 1 =" or "1 + 3 =".
            if (run.Game.Scenes.Find<MO424_Stage>() is { } stage && seen.Add(stage.Index))
                Assert.DoesNotContain(stage.doors, door => door.Number != stage.answer && door.Told.StartsWith($"{stage.answer} +", StringComparison.Ordinal) | door.Told.Contains($"+ {stage.answer} =", StringComparison.Ordinal));
            return run.IsOver;
        });
        // Without this count the test would also pass if no stage had been found.
        Assert.Equal(5, seen.Count);
    }
}
