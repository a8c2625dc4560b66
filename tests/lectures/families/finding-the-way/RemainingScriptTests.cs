using Tovana.Contents.Coding.C0061;
using Tovana.Contents.Coding.C0062;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>What is left of a way that was only too long.</summary>
public sealed class RemainingScriptTests
{
    /// <summary>The answer is in sight by then, but the child's line looks just like it.</summary>
    [Fact]
    public void WhoeverHadOneStepTooManyIsAskedToRunTheRestAndNotToBuildIt()
    {
        using var run = LectureRun.Begin(new C0062Scene());
        var heard = run.Listen();
        var stage = run.PlayTo<C0061_Stage>();
        stage.GiveLoose(stage.answer);
        for (var miss = 1; miss <= 5; miss++)
        {
            heard.Clear();
            stage.GiveLoose(stage.answer[^1]);
            run.Game.Pass(1);
            run.Game.Tap(stage.playButton.Node);
            Assert.True(run.Game.StepUntil(() => stage.StageResult!.wrongCount.Value == miss && stage is { IsComingBack: false, playButton.Interactable: true }, 30));
        }
        Assert.Contains(heard, static line => line.Contains("press the green button", StringComparison.Ordinal));
        Assert.DoesNotContain(heard, static line => line.Contains("Build it", StringComparison.Ordinal));
        Assert.Empty(run.Failures);
    }
}
