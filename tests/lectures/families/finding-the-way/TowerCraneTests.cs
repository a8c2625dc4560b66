/*
 * Lets the crane of a building site do its work without a script, by calling its actions directly.
 * Begin opens the run and plays up to the stage, and Play steps the game until one action is done.
 * The first test raises both buildings up to their roofs, the second halts an action halfway and
 * then resets the site.
 */
using Tovana.Contents.Coding.C0662;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A tower crane that builds what the child tells it to.</summary>
public sealed class TowerCraneTests : IDisposable
{
    private readonly LectureRun _run = new(new C0662Scene());

    private static C0662CraneController Crane => Game.Current.Scenes.Find<C0662PlayStage>()!.crane;

    public void Dispose() => _run.Dispose();

    [Fact]
    public void EachLoadMakesItsBuildingHigherUntilItHasARoof()
    {
        using var here = Begin();
        // Names for each action the building it raises and the one it must leave alone. In the
        // second round the one left alone is already finished.
        foreach (var (action, building, other) in new[] { (ECodingActionType.MoveCargo, Crane.building, Crane.house), (ECodingActionType.MoveMaterial, Crane.house, Crane.building) })
        {
            var untouched = other.Top;
            while (building.CanUpgrade)
            {
                var before = building.Top;
                Play(action);
                Assert.True(building.Top > before);
            }
            var roof = building.Top;
            // One load more than the building can take: the action still has to come to its end,
            // but neither height may change.
            Play(action);
            Assert.Equal((roof, untouched), (building.Top, other.Top));
        }
        Assert.Empty(_run.Failures);
    }

    [Fact]
    public void TheCraneStandsStillForThePhotoAndTheSiteIsAsAtFirstAfterwards()
    {
        using var here = Begin();
        // Taken before the first load, so that the reset has to undo the finished load as well as
        // the halted one.
        var (truck, ground) = (Crane.cargoTruck.Node.Position, Crane.building.Top);
        Play(ECodingActionType.MoveCargo);
        using var run = new CancellationTokenSource();
        // Not waited for, since it has to be caught halfway; the token lets the test end it later.
        Crane.PlayAction(ECodingActionType.MoveCargo, run.Token).Forget();
        // The load is in the air, and the truck on its way.
        _run.Game.Pass(1.7f);
        foreach (var machine in new SiteMachine[] { Crane, Crane.cargoTruck })
            machine.Pause();
        var (turn, way) = (Crane.arm.Turn, Crane.cargoTruck.Node.Position);
        // The arm rests at 180. Another turn, and a truck away from its place, show that both were
        // really caught at work.
        Assert.True(turn != 180 && way != truck);
        _run.Game.Pass(1);
        // Only the truck still fetches new bricks.
        Assert.Equal(turn, Crane.arm.Turn);
        Assert.NotEqual(way, Crane.cargoTruck.Node.Position);

        // Cancelled before the reset, so that the halted action can't go on and move what has just
        // been put back.
        run.Cancel();
        foreach (var machine in new SiteMachine[] { Crane, Crane.cargoTruck, Crane.building })
            machine.Reset();
        // Three seconds more would show anything that still moves after the reset.
        _run.Game.Pass(3);
        Assert.Equal((180, truck, ground), (Crane.arm.Turn, Crane.cargoTruck.Node.Position, Crane.building.Top));
        Assert.DoesNotContain(Crane.arm.hook.Children, static child => child.Name == "load");
    }

    /// <summary>The site, with the task said.</summary>
    private IDisposable Begin()
    {
        _run.Open();
        var here = _run.Game.Enter();
        _run.PlayTo<C0662PlayStage>();
        return here;
    }

    private void Play(ECodingActionType action)
    {
        // The default token can't be cancelled, so the action has to end by itself within 10
        // seconds.
        var work = Crane.PlayAction(action, default);
        Assert.True(_run.Game.StepUntil(() => work.IsCompleted, 10));
    }
}
