using Tovana.Contents.Exp.E1363;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A day gets hot while a fan runs.</summary>
public sealed class HotDayTests
{
    [Fact]
    public void WhoeverKnowsItSkipsItAndPlaysOnAtOnce()
    {
        using var run = new LectureRun(Common.Script.BaseFramework.Lecture.Scenes.Lectures.Find("E1363")!) { IsAgain = true };
        run.Open();
        using var here = run.Game.Enter();
        var heard = run.Listen();
        run.PlayTo<E1363_CodingStage>();
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => heard.Exists(static line => line.Contains("a hot day", StringComparison.Ordinal)));
        run.Game.Pass(1);
        CommonUIManager.Instance.Click(CommonUIButtonType.SkipButton);
        run.Game.Pass(1);
        Assert.Equal("Touch the green button to call the penguins!", heard[^1]);
        run.Game.Pass(8);
        Assert.DoesNotContain(heard, static line => line.Contains("Up to", StringComparison.Ordinal));
        Assert.Empty(run.Failures);
    }
}
