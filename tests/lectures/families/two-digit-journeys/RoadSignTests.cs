using Tovana.Modules.Drives;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

public sealed class RoadSignTests
{
    /// <summary>The sign stands before the car, where a finger on the road drives on to the next number.</summary>
    [Fact]
    public void AFingerOnASignHearsItsNumberAndDrivesOn()
    {
        using var run = LectureRun.Begin("MN554");
        var heard = run.Listen();
        var stage = run.PlayTo<DriveStage>();
        var (car, sign) = (stage.drive.car, stage.signs[0].Node.Position + new Vector3(0, 375, 0));
        Hold(car.Node.Position + new Vector3(600, 0, 0));
        run.Game.Pass(6);
        Assert.Contains("Ten.", heard);
        heard.Clear();

        Hold(sign);
        run.Game.Pass(1);
        Assert.Contains("Ten.", heard);
        run.Game.Pass(5);
        Assert.Contains("Eleven.", heard);
        Assert.Empty(run.Failures);

        void Hold(Vector3 place) => run.Game.Input.Hold(run.Game.Screen.MainCamera!.WorldToScreen(place), 1).Forget();
    }
}
