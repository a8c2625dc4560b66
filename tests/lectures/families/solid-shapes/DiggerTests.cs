/*
 * Sends the digger off with two taps and brings a solid to the site while it is still driving. The
 * solid must be the only one there once the digger has stopped.
 */
using Tovana.Contents.Math.MS610.Scripts;
using Tovana.Contents.Math.SolidShapes;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>The digger pushes everything off the building site, and drives round to its place again.</summary>
public sealed class DiggerTests
{
    /// <summary>
    /// The first wait has to end during the drive and the second after it; IsDriving is checked
    /// after both, so a changed speed shows up here.
    /// </summary>
    private const float SecondsToPassTheSite = 2.6f, SecondsToComeBack = 3;

    [Fact]
    public void WhatIsBuiltBehindTheDiggerStays()
    {
        using var run = LectureRun.Begin("MS610");
        run.Game.Pass(17);
        var (shelf, digger) = (Game.Current.Scenes.Find<SolidShelf>()!, Game.Current.Scenes.Find<MS610_Digger>()!);
        run.Game.Tap(digger.Node);
        run.Game.Pass(1);
        run.Game.Tap(digger.Node);
        run.Game.Pass(SecondsToPassTheSite);
        Assert.True(digger.IsDriving);
        var solid = shelf.OnShelf[0];
        run.Game.Carry(solid.Node, new(200, -200, 0));

        run.Game.Pass(SecondsToComeBack);
        Assert.Equal([solid], shelf.AtSite);
        Assert.False(digger.IsDriving);
        Assert.Empty(run.Failures);
    }
}
