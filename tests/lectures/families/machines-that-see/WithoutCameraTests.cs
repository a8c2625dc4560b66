using Tovana.Contents.Coding.C0764;
using Tovana.Contents.Coding.C1164;
using Tovana.Contents.Coding.C1265;
using Tovana.Contents.Coding.Poses;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Lectures before a camera leave out what only a camera can see, and more where the child may not be seen.</summary>
public sealed class WithoutCameraTests
{
    [Theory]
    [InlineData(typeof(C0764Scene), false, typeof(C0764_PhotoStage))]
    [InlineData(typeof(C0764Scene), true, typeof(PoseLesson))]
    [InlineData(typeof(C1164Scene), false, typeof(C1164_CodingStage))]
    [InlineData(typeof(C1164Scene), true, typeof(PoseLesson))]
    [InlineData(typeof(C1265Scene), false, typeof(C1265_OutroStage1))]
    [InlineData(typeof(C1265Scene), true, typeof(C1265_MainStage))]
    public void TheOpeningIsFollowedByWhatNeedsNone(Type lecture, bool maySee, Type next)
    {
        using var run = new LectureRun((Lecture)Activator.CreateInstance(lecture)!);
        using var here = run.Game.Enter();
        run.Host.MaySee = maySee;
        run.Open();
        StageBase? Now() => run.Game.Scenes.Find<ShareData>()?.currentStageData as StageBase;
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => Now() is { IsFirstStage: false });
        Assert.IsType(next, Now());
        Assert.Empty(run.Failures);
    }
}
