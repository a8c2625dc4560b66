using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Drives;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

public sealed class DriveTests : PlayedStage
{
    private const float Ahead = 1500, Behind = 40;

    /// <summary>One finger counts, as in all lectures.</summary>
    public DriveTests()
    {
        SceneBasics.Add();
        Game.Input.IsMultiTouch = false;
    }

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

    [Fact]
    public void ASecondFingerBehindTheCarHoldsItBackUntilItLeaps()
    {
        var car = Begin(out var stage);
        DriveTouch.Add(stage.Node, car);
        car.Go();
        Step(0.1f);
        Game.Input.Press(0, new(Ahead, 500));
        Step(1);
        var speed = car.Speed;
        Game.Input.Press(1, new(Behind, 500));
        Step(1);
        Assert.True(car.Spins);
        Assert.InRange(car.Speed, 0, speed / 4);
        // Its back wheel turns, though it hardly gets on.
        var (wheel, turn) = (car.ride.Front.Bone("wheel1"), 0f);
        for (var i = 0; i < 10; i++)
        {
            var before = wheel.LocalAngles.Z;
            Step(0.02f);
            turn += MathF.Abs(MathF.IEEERemainder(wheel.LocalAngles.Z - before, 360));
        }
        Assert.True(turn > 100, $"It turned by {turn} degrees.");

        Game.Input.Release(1, new(Behind, 500));
        Step(0.1f);
        Assert.False(car.Spins);
        Assert.True(car.Speed > 600);
    }

    [Fact]
    public void AFingerThatSlidesOverTheMiddleOfTheScreenMeansTheOtherPedal()
    {
        var car = Begin(out var stage);
        var touch = DriveTouch.Add(stage.Node, car);
        var pedals = new[] { DrivePedal.Add(touch, -1, Colors.Blue), DrivePedal.Add(touch, 1, Colors.Green) };
        car.Go();
        Step(0.1f);
        Game.Input.Press(0, Game.Screen.MainCamera!.WorldToScreen(pedals[1].Node.Position));
        Step(1);
        Assert.Equal(1, car.Direction);
        Game.Input.Move(0, new(300, 200));
        Step(0.5f);
        Assert.Equal((-1, 1f, 0.9f), (car.Direction, pedals[1].Node.LocalScale.X, pedals[0].Node.LocalScale.X));
        Game.Input.Release(0, new(300, 200));
        Step(1);
        Assert.Equal((0, 1f), (car.Direction, pedals[0].Node.LocalScale.X));
    }

    [Fact]
    public void OfTwoPedalsTheOneCountsThatWasPressedLast()
    {
        var car = PressBothPedals(isStrict: false, out var pedals);
        Assert.Equal((1, false), (car.Direction, car.IsHeldBack));
        Game.Input.Release(0, Game.Screen.MainCamera!.WorldToScreen(pedals[0].Node.Position));
        Step(1);
        Assert.Equal(1, car.Direction);

        // The other hand only rests on the glass.
        Game.Input.Press(2, new(Behind, 700));
        Step(0.2f);
        Assert.Equal((1, false), (car.Direction, car.IsHeldBack));
        Game.Input.Release(1, Game.Screen.MainCamera!.WorldToScreen(pedals[1].Node.Position));
        Step(1);
        Assert.Equal(0, car.Direction);
    }

    [Fact]
    public void OfTwoStrictPedalsTheFirstOneLeadsUntilEitherIsLetGo()
    {
        var car = PressBothPedals(isStrict: true, out var pedals);
        Assert.Equal(-1, car.Direction);
        Game.Input.Release(1, Game.Screen.MainCamera!.WorldToScreen(pedals[1].Node.Position));
        Step(0.2f);
        Assert.Equal(0, car.Direction);
    }

    [Fact]
    public void WhereWeightCountsItRollsDownAHill()
    {
        var car = Begin(out _);
        car.hills = [new(-200, 100)];
        car.weight = 6000;
        car.Go();
        Step(1);
        Assert.True(car.X > 50);
    }

    [Fact]
    public void WhereItHasToStopItsWheelsStandStill()
    {
        var car = Begin(out var stage);
        DriveTouch.Add(stage.Node, car);
        car.Go();
        Step(0.1f);
        Game.Input.Press(0, new(Ahead, 500));
        Step(0.1f);
        Game.Input.Press(1, new(Behind, 500));
        Step(0.1f);
        Assert.True(car.Spins);
        car.StopAt(car.X);
        Assert.False(car.Spins);
    }

    [Fact]
    public void WhatACarHasChangedIsItselfAgainHoweverOftenItPasses()
    {
        var stage = Begin<StageBase>(static _ => { });
        var drive = Road.Add(stage.Node, Backdrops.Meadow, OpenVehicles.LongCar(1));
        RoadThing.BirdHouse.AddTo(stage.Node, drive, new(1000, 0), static _ => { });
        var house = stage.Node.FindAll<SpriteRenderer>().Single(thing => thing.Node.LocalPosition.X == 1000);
        var before = house.Sprite;
        foreach (var x in new[] { 900, 0, 900 })
        {
            drive.car.Node.ExSetPositionX(x);
            drive.car.StopAt(x);
            Step(1);
        }
        Assert.NotSame(before, house.Sprite);
        Step(5);
        Assert.Same(before, house.Sprite);
    }

    [Fact]
    public void OnAHillBothWheelsStayOnTheRoad()
    {
        var car = Begin(out _);
        var road = car.Node.LocalPosition.Y;
        car.hills = [new(600, 100)];
        car.Go();
        car.Direction = 1;
        Wait(() => car.X > 400);
        Assert.InRange(car.Node.LocalPosition.Y - road, 20, 80);
        Assert.InRange(car.Node.LocalAngles.Z, 8, 25);

        Wait(() => car.X > 1200);
        Assert.Equal((road, 0), (car.Node.LocalPosition.Y, car.Node.LocalAngles.Z));

        void Wait(Func<bool> isThere)
        {
            for (var i = 0; i < 300 && !isThere(); i++)
                Step(0.02f);
        }
    }

    /// <summary>Nobody has to sit in it. While it waits, something else may be the child's turn; afterwards the view is as it was.</summary>
    [Fact]
    public void ABoatIsOnlyDrivenWhenItMayGoAndLeavesTheViewAsItWas()
    {
        var stage = Begin<Trip>(static stage =>
        {
            stage.drive = Road.Add(stage.Node, Backdrops.Sea, OpenVehicles.Boat(1), sound: "");
            stage.barrier = new Node("shore", stage.Node) { LocalPosition = new(-600, 0, 0) };
            stage.progress = DriveProgress.Add(stage.Node, 0, 5000, [], Colors.Blue);
            stage.goal = 5000;
        });
        Step(0.1f);
        Assert.IsType<Move.Hold>(Assert.Single(stage.NextMoves()));
        _ = Game.Input.Hold(new(Ahead, 500), 3);
        Step(6);
        Assert.Equal(1200, stage.drive.car.X, 5f);
        Assert.True(stage.Interact!.CanInteract);
        Assert.Empty(stage.NextMoves());
        stage.Leave();
        Assert.Single(stage.NextMoves());
        Assert.True(Game.Screen.MainCamera!.Node.Position.X > 1000);
        stage.DeactivateStage();
        Step(0.1f);
        Assert.Equal(0, Game.Screen.MainCamera.Node.Position.X);
    }

    private sealed class Trip : RoadStage
    {
        public void Leave() => GoOn();

        protected override Task Run()
        {
            drive.Meet(1200 - BrakingWay, 1200, () => Stop().Forget());
            return SetOff();
        }

        protected override Task Arrive() => Task.CompletedTask;

        private async Task Stop()
        {
            await StopAt(1200);
            OpenTurn();
        }
    }

    /// <summary>First the one that leads back, then the other.</summary>
    private DriveCar PressBothPedals(bool isStrict, out DrivePedal[] pedals)
    {
        var car = Begin(out var stage);
        var touch = DriveTouch.Add(stage.Node, car);
        if (isStrict)
            touch.isStrict = Interact.Above(stage.Node)!.CanInteract = true;
        pedals = [DrivePedal.Add(touch, -1, Colors.Blue), DrivePedal.Add(touch, 1, Colors.Green)];
        car.Go();
        Step(0.1f);
        foreach (var (finger, pedal) in pedals.Index())
        {
            Game.Input.Press(finger, Game.Screen.MainCamera!.WorldToScreen(pedal.Node.Position));
            Step(0.2f);
        }
        return car;
    }

    private DriveCar Begin(out StageBase stage)
    {
        var drive = default(Drive)!;
        stage = Begin<StageBase>(stage => drive = Road.Add(stage.Node, Backdrops.Meadow, OpenVehicles.LongCar(1)));
        return drive.car;
    }
}
