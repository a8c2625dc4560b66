using Tovana.Common.Script.Manager;
using Tovana.Common.Script.Manager.GameData;
using TovanaExamples.Dummy.API;

namespace Tovana.Lectures.Tests;

/// <summary>A child who taps and drags whatever there is, also the way out and the parents' corner, for ten minutes.</summary>
public sealed class TapEverywhereTests
{
    private const float Seconds = 600, Patience = 60;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheAppNeverFailsAndNeverLeavesTheChildWithoutAnythingToDo(int seed)
    {
        using var game = new Game(new GameOptions { Seed = seed });
        using var here = game.Enter();
        var failures = new List<string>();
        game.Log.Received += line =>
        {
            if (line.IsFailure)
                failures.Add($"{game.Clock.RealTime:0} s: {line.Text}\n{line.Trace}");
        };
        var lectures = Common.Script.BaseFramework.Lecture.Scenes.Lectures.All;
        game.Services.Get<HostScript>().Lectures.AddRange(lectures.Select(static lecture => new LectureDataInfo { id = lecture.Id, courseCode = lecture.Code, resourceCode = lecture.Code, title = lecture.Title }));
        var begun = AppStart.Begin(game, host: null, lectures);
        Assert.True(game.StepUntil(() => begun.IsCompleted));
        AppStart.Open(null);

        var lastTarget = game.Clock.RealTime;
        while (game.Clock.RealTime < Seconds && failures.Count == 0)
        {
            for (var i = 0; i < game.Random.Range(3, 40); i++)
                game.Step();
            var targets = game.Input.FindTargets().Where(static target => target.IsReachable).ToArray();
            if (targets.Length > 0)
                lastTarget = game.Clock.RealTime;
            else if (game.Clock.RealTime - lastTarget > Patience)
                Assert.Fail($"Nothing can be touched since {lastTarget:0} s. There are: {string.Join(", ", game.Scenes.All.Select(static scene => scene.Name))}");
            var move = targets.Length > 0 && game.Random.Range(0, 4) > 0 ? Use(game, game.Random.Pick(targets)) : game.Input.Tap(Anywhere(game));
            while (!move.IsCompleted)
                game.Step();
        }
        Assert.Empty(failures);
        Assert.True(game.Services.Get<HostScript>().Requests.Count > 2, "Hardly anything was played.");
    }

    private static Task Use(Game game, PointerTarget target) =>
        target.Kind == PointerTargetKind.Drag ? game.Input.Drag(target.Point, Anywhere(game)) : game.Input.Tap(target.Point);

    private static Vector2 Anywhere(Game game) => game.Screen.Size * new Vector2(game.Random.Range(0f, 1f), game.Random.Range(0f, 1f));
}
