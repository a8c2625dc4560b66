using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests;

/// <summary>Games in which a child puts two things together that make a number: whichever pair does is right.</summary>
internal static class PairGame
{
    /// <summary>Plays a lecture as often as it takes until in each of its stages every pair had its turn.</summary>
    /// <param name="find">The pairs that make what a stage asks for.</param>
    /// <param name="join">Puts one to the other, as the child does.</param>
    public static void TakesEachPair<TStage>(string code, Func<TStage, IEnumerable<(Node First, Node Second)>> find, Action<Game, TStage, Node, Node> join) where TStage : StageBase
    {
        for (var (play, hasMore) = (0, true); hasMore; play++)
        {
            hasMore = false;
            using var run = LectureRun.Begin(code);
            var robot = new Robot(run.Game, PlayStyle.Right);
            for (var last = -1; NextTurn<TStage>(run, robot, last) is { } stage; last = stage.Index)
            {
                (Node First, Node Second)[] pairs = [.. find(stage)];
                hasMore |= play + 1 < pairs.Length;
                var ((first, second), hits) = (pairs[play % pairs.Length], stage.StageResult!.correctCount.Value);
                join(run.Game, stage, first, second);
                Assert.True(stage.StageResult!.correctCount.Value > hits && stage.Misses == 0, $"{code}, stage {stage.Index + 1}: \"{first.Name}\" and \"{second.Name}\" are refused.");
            }
            Assert.Empty(run.Failures);
        }
    }

    /// <summary>Any two of these that make the number, in both orders.</summary>
    public static IEnumerable<(Node First, Node Second)> Making(int whole, IEnumerable<(Node Thing, int Number)> things)
    {
        var all = things.ToArray();
        return from first in all from second in all where first.Thing != second.Thing && first.Number + second.Number == whole select (first.Thing, second.Thing);
    }

    public static void Tap(Game game, StageBase stage, Node first, Node second)
    {
        game.Tap(first);
        game.Pass(1);
        game.Tap(second);
        game.Pass(1);
    }

    public static void Carry(Game game, StageBase stage, Node first, Node second) => game.Carry(first, second.Position);

    /// <summary>The robot plays on until the child has its first turn in the next stage; null when there is none.</summary>
    private static TStage? NextTurn<TStage>(LectureRun run, Robot robot, int last) where TStage : StageBase
    {
        TStage? stage = null;
        robot.PlayUntil(() => run.IsOver || (stage = run.Game.Scenes.Find<TStage>()) is { Interact.CanInteract: true } && stage.Index > last);
        return run.IsOver ? null : stage;
    }
}
