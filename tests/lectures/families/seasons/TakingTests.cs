/*
 * Plays the MM408 and MM410 landscapes with simulated drags and checks who or what ends up where.
 * Each test begins its own run, lets the opening pass, looks friends up by the number in their
 * objectType, and carries them or a sled about. The outcome is read from the friends or from the
 * line being spoken, and the run must end without failures.
 */
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Math.MM408;
using Tovana.Contents.Math.MM410;
using Tovana.Contents.Math.Seasons;
using Tovana.Modules.Common.Plavo.OpenWorld;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Whoever a thing is let go on takes it.</summary>
public sealed class TakingTests
{
    /// <summary>
    /// Added to the Y of a friend's position, so that a drag starts or ends 80 above it. A target
    /// meant for that position needs the same amount, as in -300 + 80 for the pool.
    /// </summary>
    private const float OnBelly = 80;

    /// <summary>Also when somebody beside them has asked for just that.</summary>
    [Fact]
    public void WhoeverAThingIsLetGoOnTakesIt()
    {
        using var run = LectureRun.Begin("MM410");
        run.Game.Pass(9);
        var (girl, chick) = (Friend(EMM410_ObjectType.Ch1), Friend(EMM410_ObjectType.Vezo));
        girl.Node.Get<PlavoOpenWorldGuideObject>()!.Tell();
        // The chick comes down 130 to the right of the girl, so that the sled is later let go with
        // both of them near, and the girl, who has just told her wish, must still be passed over.
        run.Game.Carry(chick.Node.Position + new Vector3(0, OnBelly, 0), girl.Node.Position + new Vector3(130, OnBelly, 0));
        run.Game.Pass(1);
        Assert.True(MathF.Abs(chick.Node.Position.X - girl.Node.Position.X) < 250);
        var sled = Game.Current.Scenes.FindAll<DragEventObject>().First(static sample => sample.Node.Rect is not null && sample.Node.Name == "ice sledge").Node;
        run.Game.Carry(sled, chick.Node.Position + new Vector3(0, OnBelly, 0));
        Assert.NotNull(chick.Item);
        Assert.Null(girl.Item);
        Assert.Empty(run.Failures);
    }

    /// <summary>The chick wants to go down the hill, and tells so only up there: sent to the ice, it would never get its wish.</summary>
    [Fact]
    public void WhoeverIsUpTheHillWithTheWrongSledGetsTheOther()
    {
        using var run = LectureRun.Begin("MM410");
        run.Game.Pass(9);
        var chick = Friend(EMM410_ObjectType.Vezo);
        var sled = Game.Current.Scenes.FindAll<DragEventObject>().First(static sample => sample.Node.Rect is not null && sample.Node.Name == "ice sledge").Node;
        run.Game.Carry(sled, chick.Node.Position + new Vector3(0, OnBelly, 0));
        run.Game.Pass(5);
        run.Game.Carry(chick.Node.Position + new Vector3(0, OnBelly, 0), new Vector3(685, 25, 0));
        Assert.True(run.Game.StepUntil(static () => SoundLoader.IsSaying("NotBlueSled"), 8));
        Assert.Empty(run.Failures);
    }

    /// <summary>Also at the end of the pool, where it is flat, and where somebody is already.</summary>
    [Fact]
    public void WhoeverIsLetGoInThePoolIsInItAndSeen()
    {
        using var run = LectureRun.Begin("MM408");
        run.Game.Pass(9);
        var friends = new[] { EMM408_ObjectType.Ch3, EMM408_ObjectType.Dozo, EMM408_ObjectType.Ch2 }.Select(static type => Game.Current.Scenes.FindAll<ItemFriend>().Single(friend => friend.objectType == (int)type)).ToArray();
        foreach (var friend in friends)
        {
            // The target is the same for all three, so the second and third come down where
            // somebody already is. Below, any two must be at least 40 apart in X, or one would
            // hide another.
            run.Game.Carry(friend.Node.Position + new Vector3(0, OnBelly, 0), new Vector3(285, -300 + OnBelly, 0));
            run.Game.Pass(1);
        }
        Assert.All(friends, static friend => Assert.True(friend.IsOverWater));
        Assert.All(friends, friend => Assert.DoesNotContain(friends, other => other != friend && MathF.Abs(other.Node.Position.X - friend.Node.Position.X) < 40));
        Assert.Empty(run.Failures);
    }

    /// <summary>
    /// Single throws when no friend or more than one has the type, so a test can't go on with the
    /// wrong one.
    /// </summary>
    private static ItemFriend Friend(EMM410_ObjectType type) => Game.Current.Scenes.FindAll<ItemFriend>().Single(friend => friend.objectType == (int)type);
}
