using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Math.MN452;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Bugs go into a jar, and out again.</summary>
public sealed class JarTests
{
    [Fact]
    public void WhoeverIsTakenOutOfTheJarFliesHomeAndIsNotCountedAnyMore()
    {
        using var run = LectureRun.Begin("MN452");
        var stage = run.Game.Scenes.Find<MN452_Stage>()!;
        run.Game.Pass(9);
        LoosePiece[] near = [.. stage.bugs.Where(static bug => bug.Node.Position is { X: > -500 and < 300 }).Take(2)];
        var home = near[0].Home;
        foreach (var bug in near)
            run.Game.Carry(bug.Node, stage.place.Node.Position);
        Assert.Equal((2, "2"), (stage.place.Pieces.Count, stage.number.Text));

        run.Game.Carry(near[0].Node, new(-600, 100, 0));
        Assert.Equal((1, "1"), (stage.place.Pieces.Count, stage.number.Text));
        Assert.Equal(home, near[0].Home);
        // It is off and away first.
        run.Game.Pass(4);
        Assert.True(near[0].IsLoose && Vector3.Distance(near[0].Node.LocalPosition, home) < 100);
        Assert.Empty(run.Failures);
    }

    [Fact]
    public void WhoeverEndsWithAnEmptyJarKeepsThePictureWithTheLastBug()
    {
        using var run = LectureRun.Begin("MN646");
        var stage = run.Game.Scenes.Find<MN452_Stage>()!;
        run.Game.Pass(9);
        var bug = stage.bugs.First(static bug => bug.Node.Position is { X: > -500 and < 300 });
        run.Game.Carry(bug.Node, stage.place.Node.Position);
        run.Game.Carry(bug.Node, new(-600, 100, 0));
        var picture = stage.main.Picture;
        Assert.NotNull(picture);

        CommonUIManager.Instance.Click(CommonUIButtonType.ConfirmButton);
        Assert.True(run.Game.StepUntil(() => run.IsOver, 60));
        Assert.Same(picture, stage.main.Picture);
        Assert.Empty(run.Failures);
    }
}
