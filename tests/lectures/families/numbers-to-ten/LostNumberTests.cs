using Tovana.Modules.LostNumbers;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A row has lost some of its numbers.</summary>
public sealed class LostNumberTests
{
    /// <summary>Whoever touches a number and then a gap means the same as whoever carries it there, and after a mistake needs to touch only the other gap.</summary>
    [Fact]
    public void ANumberCanBeTouchedFirstAndThenItsGap()
    {
        using var run = LectureRun.Begin("MN428");
        var stage = run.PlayTo<LostNumbersStage>();
        var (right, wrong) = (stage.numbers.First(static number => number.IsLost), stage.numbers.Where(static number => number.IsLost).ElementAt(1));

        run.Game.Tap(stage.parts.First(part => part.number == right.number).Node);
        run.Game.Tap(wrong.Node);
        run.Game.Pass(1);
        Assert.Equal(1, stage.StageResult!.wrongCount.Value);

        run.Game.Tap(right.Node);
        run.Game.Pass(1);
        Assert.False(right.IsLost);
        Assert.Equal(1, stage.StageResult.correctCount.Value);
        Assert.Empty(run.Failures);
    }

    /// <summary>A number that is let go beside all gaps goes back into the tray, and that is a mistake, too.</summary>
    [Fact]
    public void ANumberBesideAllGapsIsAMistake()
    {
        using var run = LectureRun.Begin("MN428");
        var stage = run.PlayTo<LostNumbersStage>();

        run.Game.Carry(stage.parts[0].Node, run.Game.Screen.MainCamera!.ViewportToWorld(new(0.5f, 0.9f)));
        run.Game.Pass(1);
        Assert.Equal(1, stage.StageResult!.wrongCount.Value);
        Assert.Empty(run.Failures);
    }

    /// <summary>Whoever puts one back after the other at once finds each gap where it was: none of them goes away under the finger.</summary>
    [Fact]
    public void NumbersInSightCanBePutBackQuickly()
    {
        using var run = LectureRun.Begin("MN428");
        var stage = run.PlayTo<LostNumbersStage>();
        var camera = run.Game.Screen.MainCamera!;
        var gaps = stage.numbers.Where(static number => number.IsLost).Take(3).Select(gap => (Gap: gap, At: camera.WorldToScreen(gap.Node.Position))).ToArray();

        foreach (var (gap, at) in gaps)
        {
            run.Game.Carry(stage.parts.First(part => part.number == gap.number).Node, camera.ScreenToWorld(at));
            run.Game.Pass(1.3f);
        }
        Assert.DoesNotContain(gaps, static gap => gap.Gap.IsLost);
        Assert.Empty(run.Failures);
    }
}
