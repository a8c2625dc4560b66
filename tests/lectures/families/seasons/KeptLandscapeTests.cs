using R3;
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

    /// <summary>Whoever closes the window during the last words has finished: the next start puts its picture among its works. Whoever stays has it at once.</summary>
    [Theory]
    [InlineData(true), InlineData(false)]
    public void WhoeverHasFinishedHasOnePicture(bool staysToTheEnd)
    {
        string? unsent = null;
        using (var run = LectureRun.Begin("MM401"))
        {
            new Robot(run.Game, PlayStyle.Right).PlayUntil(IsTickShown);
            CommonUIManager.Instance.Click(CommonUIButtonType.ConfirmButton);
            run.Game.Pass(1);
            Assert.True(!staysToTheEnd || run.Game.StepUntil(() => run.IsOver, 40));
            Assert.Equal(staysToTheEnd ? 1 : 0, PicturesOf(run));
            run.Game.Notices.Quitting.Subscribe(_ => unsent = run.Game.Files.ReadText("data/UnsentProgress.json"));
        }
        using var next = new LectureRun(new Contents.Math.MM401.MM401Scene());
        next.Game.Files.Write("data/UnsentProgress.json", unsent!);
        next.Open();
        Assert.Equal(staysToTheEnd ? 0 : 1, PicturesOf(next));

        static int PicturesOf(LectureRun run) => run.Host.Requests.Count(static request => request.Path.Contains("/courseWork?", StringComparison.Ordinal));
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
