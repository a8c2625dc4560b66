using Tovana.Common.Extensions;
using Tovana.Contents.Math.InOrder;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A bee goes from number to number.</summary>
public sealed class OrderTests
{
    /// <summary>A finger that needn't leave the bee has brought it to each number; one that only brushes a number on its way to a wrong one hasn't.</summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(95, 0)]
    public void OneWayThroughSeveralNumbersCountsForEach(float beside, int found)
    {
        using var run = LectureRun.Begin("MN418");
        var stage = run.Game.Scenes.Find<OrderStage>()!;
        run.Game.Pass(9);

        Lead(run.Game, [stage.eater.Node.ExGetSeenMiddle(), .. stage.stops.Take(3).Select((stop, i) => stop.Node.Position + new Vector3(0, i < 2 ? beside : 0, 0))]);

        Assert.Equal(found, stage.stops.Count(static stop => stop.IsDone));
        Assert.Empty(run.Failures);
    }

    private static void Lead(Game game, Vector3[] way)
    {
        const int Steps = 20;
        var camera = game.Screen.MainCamera!;
        game.Input.Press(0, camera.WorldToScreen(way[0]));
        foreach (var (from, to) in way.Zip(way.Skip(1)))
            for (var step = 1; step <= Steps; step++)
            {
                game.Input.Move(0, camera.WorldToScreen(Vector3.Lerp(from, to, step / (float)Steps)));
                game.Step();
            }
        game.Input.Release(0, camera.WorldToScreen(way[^1]));
        game.Pass(2);
    }
}
