using Tovana.Contents.Math.MN481;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A line may take the short way to the first goal. Then the numbers on the long way are counted after all.</summary>
public sealed class LeftOutNumberTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatALineLeavesOutIsCountedAfterwards(bool isShort)
    {
        using var run = LectureRun.Begin("MN481");
        var stage = run.PlayTo<MN481_BaseStage>();
        var path = stage.dotController;
        run.Game.Pass(2);
        for (var i = isShort ? path.step : 1; i <= path.step; i++)
            path.SetActiveDot(i);
        var isCounted = false;
        for (var i = 0; i < 20; i++)
        {
            run.Game.Pass(0.1f);
            isCounted |= SoundLoader.IsSaying(stage.lines.Count!);
        }
        Assert.Equal(isShort, isCounted);
    }
}
