using Tovana.Common.Utils;
using Tovana.Contents.Math.MO671.Scripts;
using Tovana.Modules.DigitSums;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Games of sums that are typed digit by digit.</summary>
public sealed class DigitGameTests
{
    [Fact]
    public void AWrongDigitIsAskedOnceAndCountsForItsSumOnly()
    {
        using var run = new LectureRun(new ZZ104Scene());
        var (game, robot) = Play(run, "1 1");
        using var here = run.Game.Enter();
        Assert.Equal([false, true, true], game.Seen);
        // The child's next game will know of it, also when this one is left now.
        Assert.Equal([false, true], SaveUtils.LoadFromLecture<SaveData>()!.currentSuccessList);
        robot.PlayUntil(() => !game.Alive());
        Assert.Empty(run.Failures);
        var record = Json.Read<ContentProgress>(Assert.Single(run.Host.Requests, static request => request.Body.StartsWith('{')).Body)!;
        Assert.Equal([1, 0], record.stages!.Select(static sum => sum.retry));
    }

    [Theory]
    [InlineData(5, "25 25 25")]
    [InlineData(2, "22 22 22")]
    // A better digit finds no room, and the tick after it doesn't take the old one for the answer.
    [InlineData(5, "1 15 1 5 5 5")]
    // Nothing is better than the right one: who touches a digit twice, or writes the tens after the ones, only needs the tick.
    [InlineData(5, "25 25 255 25")]
    [InlineData(5, "5 52 5")]
    // The right ones take the place of wrong ones.
    [InlineData(5, "1 15 15")]
    public void WhoeverWritesTheAnswerAsOneReadsItOrMendsADigitHasItRight(int ones, string keys)
    {
        using var run = new LectureRun(new ZZ104Scene { Ones = ones });
        Assert.Equal([true, true, true], Play(run, keys).Game.Seen);
        Assert.Empty(run.Failures);
    }

    /// <summary>Plays until the second sum is solved.</summary>
    /// <param name="keys">The child's answer to the first one. Each key is the next one on the way to a number.</param>
    private static (Alone Game, Robot Robot) Play(LectureRun run, string keys)
    {
        run.Open();
        using var here = run.Game.Enter();
        var game = run.Game.Scenes.Find<Alone>()!;
        var robot = new Robot(run.Game, PlayStyle.Right);
        robot.PlayUntil(() => game.IsOpen);
        // The keys are still on their way up.
        run.Game.StepUntil(static () => false, game.keyPad.slideSeconds);
        foreach (var number in keys.Split(' '))
        {
            run.Game.Input.Tap(run.Game.Screen.MainCamera!.WorldToScreen(game.keyPad.NextButton(number).Position));
            run.Game.StepUntil(static () => false, 0.5f);
        }
        robot.PlayUntil(() => game.Seen.Count == 3);
        return (game, robot);
    }

    /// <summary>"20 + 5" and "2 + 3", of which none may be wrong.</summary>
    private sealed class ZZ104Scene : DigitSumScene
    {
        public int Ones { get; init; } = 5;

        protected override void Build()
        {
            var game = Begin<Alone>(new MO671_DataManager([new(1, true, true, () => [20, Ones]), new(2, true, true, static () => [2, 3])], 1, 1), new(), Color.White);
            game.correctCountForSuccess = 2;
            AddResult(game, Backdrops.Park);
        }
    }

    /// <summary>Nobody comes along: what he would see is written down.</summary>
    private sealed class Alone : MO671_BaseShareData
    {
        public List<bool> Seen { get; } = [];

        protected override Task Greet() => Task.CompletedTask;

        protected override void Restart() { }

        protected override Task Ready() => Task.CompletedTask;

        protected override Task Succeed() => See(true);

        protected override Task Fail() => See(false);

        private Task See(bool isRight)
        {
            Seen.Add(isRight);
            return Task.CompletedTask;
        }
    }
}
