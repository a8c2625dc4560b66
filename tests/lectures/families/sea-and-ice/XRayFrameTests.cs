using Tovana.Contents.Exp.E1362;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A large frame that shows what is inside a car.</summary>
public sealed class XRayFrameTests
{
    private const float SecondCar = 290;

    [Theory]
    [InlineData("by the arrow at its side", 155, 0)]
    [InlineData("by its upper bar", 0, 165)]
    public void WhereverItIsTakenItShowsTheEngineOfTheCarOntoWhichItIsPushed(string _, float x, float y)
    {
        using var run = LectureRun.Begin("E1362");
        var heard = run.Listen();
        var stage = run.PlayTo<E1362_CarStage>();
        run.Game.Pass(3);
        using var here = run.Game.Enter();
        var start = stage.frame.Way.TracePainter.BrushObject.Position + new Vector3(x, y, 0);
        run.Game.Carry(start, start with { X = SecondCar });
        Assert.Contains("This one has a battery and no fire. It makes no smoke at all!", heard);
        Assert.Equal(0.9f, stage.frame.Way.Progress, 0.05f);
        Assert.Empty(run.Failures);
    }
}
