using Tovana.Contents.Math.MO665;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>After wrong last answers clouds of dirt, or fires, are left beside the questions.</summary>
public sealed class LeftDirtTests
{
    [Theory]
    [InlineData("MO665", "Beep! Look how the tower shines! Thank you!")]
    [InlineData("MO678", "Beep, beep! The forest is safe. Thank you!")]
    public void TheWinnerSeesHowTheyGoBeforeTheRobotSaysSo(string code, string thanks)
    {
        using var run = LectureRun.Begin(code);
        MO665_Result? result = null;
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => (result = run.Game.Scenes.Find<MO665_Result>(Among.All)) is { side.Left: > 0 and < 5 });
        using var here = run.Game.Enter();
        var left = new List<int>();
        run.Game.Sound.Started += sound =>
        {
            if (sound.Clip.Name == thanks)
                left.Add(result!.clearEnemies.Count(static enemy => enemy.Node.IsSwitchedOn));
        };
        var before = result!.side.Left;
        result.SetResult(isClear: true, [true, false]);
        Assert.Equal(before, result.clearEnemies.Count(static enemy => enemy.Node.IsSwitchedOn));
        result.ShowResult().Forget();
        run.Game.Pass(20);
        Assert.Equal([0], left);
        Assert.Empty(run.Failures);
    }
}
