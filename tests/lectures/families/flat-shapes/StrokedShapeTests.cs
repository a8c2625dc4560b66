using Tovana.Modules.Shapes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>"Touch one of Triangle's corners!" Many slide their finger along her edge.</summary>
public sealed class StrokedShapeTests
{
    [Fact]
    public void WhoeverFollowsASideToItsEndFindsACornerAndFromCornerToCornerASide()
    {
        using var run = LectureRun.Begin("MS406");
        var stage = run.PlayTo<PartsStage>();
        run.Game.Pass(12);
        var corners = stage.lights.Corners;
        Stroke((corners[0].Position + corners[1].Position) / 2, corners[1].Position);
        Assert.Equal((1, 0), (stage.StageResult!.correctCount.Value, stage.StageResult.wrongCount.Value));
        run.Game.Pass(10);
        Stroke(corners[0].Position, corners[1].Position);
        Assert.Equal((2, 0), (stage.StageResult.correctCount.Value, stage.StageResult.wrongCount.Value));

        void Stroke(Vector3 from, Vector3 to)
        {
            var camera = run.Game.Screen.MainCamera!;
            run.Game.Input.Drag(camera.WorldToScreen(from), camera.WorldToScreen(to)).Forget();
            run.Game.Pass(1);
        }
    }
}
