/*
 * Checks how a belt moves what it carries, and when it lets go of it or waits. The constructor
 * needs a lecture with its shared data, since the belt hangs on the lecture's node and heeds its
 * hand guide. Each test then lets time run and compares the apple's x with speed times seconds.
 */
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Common.Utils;

namespace Tovana.App.Tests.Framework;

/// <summary>A belt that runs to the right, 100 units a second, with an apple at its left end.</summary>
public sealed class BeltTests : CarryingTests
{
    private const float Start = -450, LastPlace = 448;

    private readonly Belt _belt;
    private readonly LoosePiece _apple;
    private readonly ShareData _lecture;
    private readonly List<Node> _arrived = [];

    public BeltTests()
    {
        Game.Services.Set(new Node("data").Add<GameDataManager>());
        _lecture = new Node("lecture").Add<ShareData>(static share => share.useMindSet = false);
        _lecture.Initialize();
        _belt = _lecture.Node.Belt(default, 1000);
        _apple = Add<LoosePiece>("apple", new(Start, Belt.Top), _belt.Node, 100);
        _belt.Arrived += _arrived.Add;
        _belt.Carry(_apple.Node);
        Game.Step();
        _belt.Speed = 100;
    }

    [Fact]
    public void ItCarriesThingsToItsEndAndNoFurther()
    {
        // The way of 898 units takes about nine seconds at this speed; the tenth shows that it
        // stays there.
        Run(10);
        Assert.Equal([_apple.Node], _arrived);
        Assert.InRange(_apple.Node.Position.X, LastPlace, LastPlace + 10);
    }

    [Fact]
    public void WhatTheChildHoldsIsItsOwnAndGoesBackToWhereItWouldRideByThen()
    {
        Take(_apple, new(0, 400));
        Run(2);
        Assert.True(Vector3.Distance(new(0, 400, 0), _apple.Node.Position) < 5);
        Game.Input.Release(0, OnScreen(new(0, 400)));
        Run(2);
        // Two seconds held and two after the release make 400 units from the start, so it is near
        // -50 and not at 0, where it was let go.
        Assert.InRange(_apple.Node.Position.X, Start + 395, Start + 410);
        Assert.Equal(Belt.Top, _apple.Node.Position.Y);
        Take(_apple, new(0, 400));
        Run(10);
        // By now it would have ridden past the end, but what is held doesn't arrive. That waits
        // for the release.
        Assert.Empty(_arrived);
        Game.Input.Release(0, OnScreen(new(0, 400)));
        Run(1);
        Assert.Equal([_apple.Node], _arrived);
        Assert.InRange(_apple.Node.Position.X, LastPlace, LastPlace + 10);
    }

    [Fact]
    public void ItStandsWhileTheHandShowsSomethingThatRidesOnIt()
    {
        // The guide begins at the apple, which rides on the belt, so the belt must stand or the
        // hand would point beside it.
        HandGuideUtils.Drag(_lecture.HandGuide, _apple.Node.Position, new(0, 400, 0), 1);
        Run(1);
        Assert.Equal(Start, _apple.Node.Position.X, 5f);
        _lecture.HandGuide!.Stop();
        Run(1);
        // One second of travel only: the time it stood is not made up for.
        Assert.Equal(Start + 100, _apple.Node.Position.X, 5f);
        // This guide points at a place away from the belt, so the belt runs on.
        HandGuideUtils.Click(_lecture.HandGuide, new(0, 400, 0));
        Run(1);
        Assert.Equal(Start + 200, _apple.Node.Position.X, 5f);
    }
}
