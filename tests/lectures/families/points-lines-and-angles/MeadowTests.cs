using Tovana.Contents.Math.MS401;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A meadow on which raindrops fall wherever the child likes.</summary>
public sealed class MeadowTests
{
    [Fact]
    public void ARaindropStaysWhereverOneSeesTheMeadowButNotBelowTheBoard()
    {
        using var run = new LectureRun(new MS401Scene());
        run.Open();
        using var here = run.Game.Enter();
        var meadow = run.Game.Scenes.Find<MS401_DotStage>(Among.All)!;
        new Robot(run.Game, PlayStyle.Right).PlayUntil(() => meadow.Interact is { CanInteract: true } && meadow.Node.IsActive);

        foreach (var (i, (place, stays)) in new[] { (new Vector3(-880, -460, 0), true), (new(880, -460, 0), true), (new(0, 530, 0), true), (new(600, -400, 0), false) }.Index())
        {
            var drop = meadow.pieces[i];
            PullUpAndCarry(run.Game, drop.Node.Position, place);
            Assert.Equal(stays, drop.Place is not null);
        }
        Assert.Empty(run.Failures);
    }

    /// <summary>It needn't be pulled off its board then.</summary>
    [Fact]
    public void WhoeverTouchesARaindropAndThenTheMeadowHasBroughtItThere()
    {
        using var run = LectureRun.Begin("MS401");
        var meadow = run.PlayTo<MS401_DotStage>(static _ => true);
        run.Game.Pass(5);
        var drop = meadow.pieces[0];
        run.Game.Tap(drop.Node.Position);
        run.Game.Pass(0.5f);
        run.Game.Tap(Vector3.Zero);
        run.Game.Pass(1.5f);
        Assert.Same(meadow.ground, drop.Place);
    }

    /// <summary>It comes loose first.</summary>
    private static void PullUpAndCarry(Game game, Vector3 from, Vector3 to)
    {
        const int Steps = 10;
        var camera = game.Screen.MainCamera!;
        game.Input.Press(0, camera.WorldToScreen(from));
        foreach (var (start, end) in new[] { (from, Vector3.Zero), (Vector3.Zero, to) })
            for (var step = 1; step <= Steps; step++)
            {
                game.Input.Move(0, camera.WorldToScreen(Vector3.Lerp(start, end, step / (float)Steps)));
                game.Step();
            }
        game.Input.Release(0, camera.WorldToScreen(to));
        game.Pass(1.5f);
    }
}
