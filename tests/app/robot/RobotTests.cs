using Tovana.SchoolDebug.Robot;

namespace Tovana.App.Tests.Robots;

/// <summary>Whatever the robot does wrong, it finds its way out again, as a child does with the help of the hand.</summary>
public sealed class RobotTests
{
    [Theory]
    [InlineData(PlayStyle.Right)]
    [InlineData(PlayStyle.WithMistakes)]
    [InlineData(PlayStyle.AtRandom)]
    [InlineData(PlayStyle.Interrupting)]
    [InlineData(PlayStyle.Clumsy)]
    public void WhatWasPutWrongIsMended(PlayStyle style)
    {
        using var run = new LectureRun(new ZZ102Scene());
        var record = run.Play(style);
        Assert.Empty(run.Failures.Concat(run.Warnings).Concat(run.Remarks.Faults));
        Assert.True(record is { isCompleted: true });
    }
}
