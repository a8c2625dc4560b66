using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Common.Plavo.OpenWorld;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>In some landscapes a child finds all that it has made there when it comes back.</summary>
public sealed class KeptLandscapeTests
{
    /// <summary>Also when the app was closed before the child said that it is done.</summary>
    [Theory]
    [InlineData("MM401"), InlineData("MM402"), InlineData("MM403"), InlineData("MM404"), InlineData("MM407"), InlineData("MM408"), InlineData("MM409")]
    public void WhoeverComesBackFindsWhatItHasMade(string code)
    {
        using var run = LectureRun.Begin(code);
        var robot = new Robot(run.Game, PlayStyle.Right);
        robot.PlayUntil(IsTickShown);
        run.Game.Pass(1);
        var made = Things();
        using (run.BeginAnew())
            Assert.Equal(made, Things());

        robot.PlayUntil(() => run.IsOver);
        made = Things();
        run.GoHome();
        run.OpenAgain();
        Assert.Equal(made, Things());
    }

    private static bool IsTickShown() => CommonUIManager.Instance.ShownButtons.Contains(CommonUIButtonType.ConfirmButton);

    /// <summary>All pictures and figures that the child can carry, and where about. What a friend wishes for comes anew.</summary>
    private static string Things() => string.Join("\n", Game.Current.Scenes.FindAll<Renderer>().Where(static thing => thing.SortingLayer == SortingLayers.Object && thing.Node.FindAbove<PlavoPlacementObject>() is not null && thing.Node.FindAbove<PlavoOpenWorldGuideBubble>() is null).Select(static thing => thing switch
    {
        SpriteRenderer { Sprite: { } sprite } => $"{sprite.Name} at {thing.Node.Position.X:0}",
        SkeletonRenderer figure => $"{figure.Data?.Name} at {thing.Node.Position.X:0}",
        _ => "",
    }).Where(static thing => thing.Length > 0).Order());
}
