namespace Tovana.Contents.Math.Clocks;

/// <summary>A walk with friends, on which the child turns the clock as it likes.</summary>
public abstract class FreeWalkScene : ClockScene
{
    /// <param name="land">Where they walk.</param>
    /// <param name="step">Where the hands come to rest: every so many minutes.</param>
    /// <param name="intro">The key of what is said at first.</param>
    /// <param name="getsSleepy">Whether friends are sleepy after dark.</param>
    /// <param name="friends">The first one has the time.</param>
    protected void Build(Backdrop land, int step, string intro, bool getsSleepy, params IReadOnlyList<SkeletonData> friends)
    {
        var scene = new LectureScene<PlavoOpenWorldEntry, ShareData, StageBase>(Code);
        scene.Stage<FreeWalkStage>(stage =>
        {
            stage.intro = intro;
            stage.walk = ClockWalk.Add(stage.Node, land, OwnClock.Load(), friends);
            (stage.walk.Clock.step, stage.walk.getsSleepy) = (step, getsSleepy);
            stage.shine = stage.Node.Effect(Particles.Clear, order: 90);
        });
    }
}
