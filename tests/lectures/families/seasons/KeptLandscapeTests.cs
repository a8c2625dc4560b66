using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Plavo.OpenWorld;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>In some landscapes a child finds all that it has made there when it comes back.</summary>
public sealed class KeptLandscapeTests
{
    [Theory]
    [InlineData("MM401"), InlineData("MM402"), InlineData("MM403"), InlineData("MM404"), InlineData("MM407"), InlineData("MM408"), InlineData("MM409")]
    public void WhoeverComesBackFindsWhatItHasMade(string code)
    {
        using var run = new LectureRun(Common.Script.BaseFramework.Lecture.Scenes.Lectures.Find(code)!);
        run.Play();
        using var here = run.Game.Enter();
        var made = Things();
        run.GoHome();
        AppStart.Open(code);
        Assert.True(run.Game.StepUntil(static () => Game.Current.Scenes.Find<IShowsStage>() is { StageNow: >= 0 }, 30));
        Assert.Equal(made, Things());
    }

    /// <summary>All pictures and figures that stand there, and where about. What a friend wishes for comes anew.</summary>
    private static string Things() => string.Join("\n", Game.Current.Scenes.FindAll<Renderer>().Where(static thing => thing.SortingLayer == SortingLayers.Object && thing.Node.FindAbove<PlavoOpenWorldGuideBubble>() is null).Select(static thing => thing switch
    {
        SpriteRenderer { Sprite: { } sprite } => $"{sprite.Name} at {thing.Node.Position.X:0}",
        SkeletonRenderer figure => $"{figure.Data?.Name} at {thing.Node.Position.X:0}",
        _ => "",
    }).Where(static thing => thing.Length > 0).Order());
}
