using Tovana.Modules.Shapes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>"Touch one of Triangle's corners!" Many slide their finger along her edge.</summary>
public sealed class StrokedShapeTests
{
    /// <param name="corners">Where the second stroke leads: along one side, or all the way around.</param>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, 1, 2, 0)]
    public void WhoeverFollowsASideToItsEndFindsACornerAndFromCornerToCornerASide(params int[] corners)
    {
        using var run = LectureRun.Begin("MS406");
        var stage = run.PlayTo<PartsStage>();
        run.Game.Pass(12);
        var places = stage.lights.Corners.Select(static corner => corner.Position).ToArray();
        Stroke((places[0] + places[1]) / 2, places[1]);
        Assert.Equal((1, 0), (stage.StageResult!.correctCount.Value, stage.StageResult.wrongCount.Value));
        run.Game.Pass(10);
        Stroke([.. corners.Select(corner => places[corner])]);
        Assert.Equal((2, 0), (stage.StageResult.correctCount.Value, stage.StageResult.wrongCount.Value));

        void Stroke(params Vector3[] way)
        {
            var camera = run.Game.Screen.MainCamera!;
            run.Game.Input.Draw([.. way.Select(place => camera.WorldToScreen(place))]).Forget();
            run.Game.Pass(1);
        }
    }
}
