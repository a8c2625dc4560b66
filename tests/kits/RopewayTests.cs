using Tovana.Modules.Drives;

namespace Tovana.Kits.Tests;

public sealed class RopewayTests : PlayedStage
{
    private const float Top = 300, Bottom = -300, Side = 2000;

    public RopewayTests() => SceneBasics.Add();

    [Fact]
    public void AMotorDrivesItToBothEndsAndStandsStillAtZero()
    {
        var way = Begin();
        way.PutAt(0);
        way.Direction = -1;
        Step(2);
        Assert.InRange(way.X, -900, -500);

        way.Direction = 0;
        Step(2);
        var place = way.X;
        Step(2);
        Assert.Equal(place, way.X, 1f);

        way.Direction = 1;
        Step(12);
        Assert.Equal((Side, 0), (way.X, way.Speed));
        Assert.Equal(Bottom, way.Hanger.LocalPosition.Y, 0.1f);
    }

    [Fact]
    public void WhatSlidesGoesDownAndIsCaughtWhereSomebodyHoldsIt()
    {
        var way = Begin();
        way.PutAt(-Side);
        way.Slides = true;
        Step(3);
        Assert.True(way.Speed > 250);
        way.Slides = false;
        Step(2);
        Assert.Equal(0, way.Speed, 2f);

        // At the lower end it bounces off, and comes to rest there.
        way.Slides = true;
        var isBack = false;
        way.Moved += () => isBack |= way.Speed < -50;
        Step(25);
        Assert.True(isBack);
        Assert.InRange(way.X, Side - 20, Side);
    }

    [Fact]
    public void WhatHangsLagsBehindAndStretchesAreMetOnceAPass()
    {
        var way = Begin();
        var met = 0;
        way.Meet(-100, 100, () => met++);
        way.PutAt(-600);
        way.Direction = 1;
        Step(0.4f);
        Assert.InRange(way.Hanger.LocalAngles.Z, 336, 358);
        Step(3);
        Assert.Equal(1, met);
        way.Direction = -1;
        Step(3);
        Assert.Equal(2, met);
    }

    [Fact]
    public void TheCameraGoesAlongAndIsBackForWhoeverComesNext()
    {
        var way = Begin();
        var camera = Game.Screen.MainCamera!.Node;
        way.View = new(200, -150);
        way.PutAt(0);
        Assert.Equal(new Vector2(200, way.At(0).Y - 150), camera.Position.AsVector2());
        way.Node.IsSwitchedOn = false;
        Assert.Equal(default, camera.Position.AsVector2());
    }

    private Ropeway Begin()
    {
        var stage = Begin<StageBase>(static _ => { });
        var way = Ropeway.Add(stage.Node, new(-Side, Top), new(Side, Bottom), sag: 100);
        Step(0.1f);
        return way;
    }
}
