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
        // The story, both sums, and the result.
        Assert.Equal([0, 1, 0, 0], record.stages!.Select(static sum => sum.retry));
    }

    [Theory]
    [InlineData("25 25 2", false)] // the tens first: the five finds no room
    [InlineData("1 5 5 5", true)]  // wiped away before the tick
    [InlineData("5 52 5", true)]
    public void ATickJudgesTheOneDigitThatStandsThere(string keys, bool isRight)
    {
        using var run = new LectureRun(new ZZ104Scene());
        Assert.Equal([isRight, true, true], Play(run, keys).Game.Seen);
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
        protected override void Build()
        {
            var game = Begin<Alone>(new MO671_DataManager([new(1, true, true, static () => [20, 5]), new(2, true, true, static () => [2, 3])], 1, 1), new(), Color.White);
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
