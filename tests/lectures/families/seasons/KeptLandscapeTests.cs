using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests;

/// <summary>In some landscapes a child finds all that it has made there when it comes back.</summary>
public sealed class KeptLandscapeTests
{
    private static readonly string[] s_kept = ["MM401", "MM402", "MM403", "MM404", "MM407", "MM408", "MM409"];

    [Fact]
    public void WhoeverComesBackFindsWhatItHasMade()
    {
        foreach (var lecture in Common.Script.BaseFramework.Lecture.Scenes.Lectures.All.Where(static lecture => s_kept.Contains(lecture.Code)))
        {
            using var run = new LectureRun(lecture);
            run.Play();
            using var here = run.Game.Enter();
            var made = Things();
            run.GoHome();
            AppStart.Open(lecture.Code);
            Assert.True(run.Game.StepUntil(static () => Game.Current.Scenes.Find<IShowsStage>() is { StageNow: >= 0 }, 30));
            Assert.Equal($"{lecture.Code}: {made}", $"{lecture.Code}: {Things()}");
        }
    }

    /// <summary>All pictures and figures that stand there, and where about.</summary>
    private static string Things() => string.Join("\n", Game.Current.Scenes.FindAll<Renderer>().Where(static thing => thing.SortingLayer == SortingLayers.Object).Select(static thing => thing switch
    {
        SpriteRenderer { Sprite: { } sprite } => $"{sprite.Name} at {thing.Node.Position.X:0}",
        SkeletonRenderer figure => $"{figure.Data?.Name} at {thing.Node.Position.X:0}",
        _ => "",
    }).Where(static thing => thing.Length > 0).Order());
}
