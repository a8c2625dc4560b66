/*
 * Checks what is left over in MO665 and MO678 at the moment a certain line is spoken. Both tests
 * listen to Sound.Started and note the number left whenever that line begins. The resulting list
 * therefore shows how often the line came as well as what the child saw then.
 */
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
        // Play stops with 1 to 4 left, so that there is something to clear away but not the full
        // number.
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
        // A single 0 means that the thanks came once, and only after the last one was switched
        // off.
        Assert.Equal([0], left);
        Assert.Empty(run.Failures);
    }

    [Theory]
    [InlineData("MO665", "Oops, one spot is dirty again!")]
    [InlineData("MO678", "Oops, one fire is burning again!")]
    public void WhoComesBackIsNamedOnce(string code, string back)
    {
        using var run = LectureRun.Begin(code);
        using var here = run.Game.Enter();
        // The story, up to the first question.
        run.Game.Pass(15);
        var side = run.Game.Scenes.Find<MO665_MiniMap>(Among.All)!;
        var told = new List<int>();
        run.Game.Sound.Started += sound =>
        {
            if (sound.Clip.Name == back)
                told.Add(side.Left);
        };
        // If 5 are there at first, the answers below lead to 5, 4, 3, 4 and 5. Two come back, but
        // the line is heard only for the first of them, at 4, which is all - 1.
        var all = side.Left;
        // With the first mistake all are still there, so nobody comes back.
        foreach (var isClear in new[] { false, true, true, false, false })
        {
            side.MoveCharacter(isClear).Forget();
            run.Game.Pass(5);
        }
        Assert.Equal([all - 1], told);
        Assert.Equal(all, side.Left);
    }
}
