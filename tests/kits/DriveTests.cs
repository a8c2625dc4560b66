using Tovana.Modules.Drives;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

public sealed class DriveTests : PlayedStage
{
    private const float Ahead = 1500, Behind = 40;

    public DriveTests() => SceneBasics.Add();

    [Fact]
    public void ACarRollsOnAndStopsSoftlyWhereItHasTo()
    {
        var car = Begin(out _);
        car.Go();
        car.Direction = 1;
        Step(2.5f);
        Assert.InRange(car.Share, 0.85f, 1);

        car.Direction = 0;
        var place = car.X;
        Step(1);
        Assert.InRange(car.X - place, 300, 700);

        car.StopAt(car.X + 400);
        var stop = car.X + 400;
        Step(3);
        Assert.InRange(car.X, stop - 5, stop + 5);
        Assert.InRange(car.Speed, -5, 5);
    }

    [Fact]
    public void AFingerThatStaysDrivesOnAfterAStop()
    {
        var car = Begin(out var stage);
        DriveTouch.Add(stage.Node, car);
        Step(0.1f);
        _ = Game.Input.Hold(new(Ahead, 500), 5);
        Step(2);
        Assert.Equal(0, car.X, 1f);
        car.Go();
        Step(1);
        Assert.True(car.X > 200);
    }

    [Fact]
    public void BehindTheCarItBacksUpButNotOutOfItsWorld()
    {
        var car = Begin(out var stage);
        DriveTouch.Add(stage.Node, car);
        car.Leftmost = -300;
        car.Go();
        Step(0.1f);
        _ = Game.Input.Hold(new(Behind, 500), 8);
        Step(1);
        Assert.True(car.X < -50);
        Step(5);
        Assert.Equal(-300, car.X);
    }

    private DriveCar Begin(out StageBase stage)
    {
        var drive = default(Drive)!;
        stage = Begin<StageBase>(stage => drive = Road.Add(stage.Node, Backdrops.Meadow, OpenVehicles.LongCar(1)));
        return drive.car;
    }
}
