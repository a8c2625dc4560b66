using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Math.MM402;
using Tovana.Modules.Common.Plavo.OpenWorld;
using Tovana.SchoolDebug.Robot;
using Tovana.Stock;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Friends in a landscape take what the child brings, and act on it.</summary>
public sealed class BeachTests
{
    private const float Shore = -132;

    [Fact]
    public void FriendsSwimOnlyWithWhatTheyNeedAndThereIsOneOfEach()
    {
        using var run = LectureRun.Begin("MM402");
        run.Game.Pass(9);
        var (boy, home) = (Friend("boy"), Friend("boy").Position);
        run.Game.Carry(Middle(boy), new(-330, 60, 0));
        Assert.Equal(home, boy.Position);

        run.Game.Carry(Sample(Things.SwimRing(Colors.Red, Colors.Yellow).Name), Middle(boy));
        run.Game.Carry(Middle(boy), new(-330, 60, 0));
        Assert.True(boy.Position.Y > Shore);
        // A sunshade is nothing for the water: whoever swims keeps the ring.
        run.Game.Carry(Sample("sunshade"), Middle(boy));
        run.Game.Carry(Middle(boy), new(-100, 60, 0));
        Assert.True(boy.Position is { X: > -150, Y: > Shore });

        var frog = Friend("frog");
        for (var i = 0; i < 4; i++)
            run.Game.Carry(Sample("hamster greeting"), new(-600 + (i * 300), -180, 0));
        Assert.False(frog.IsAlive);
        Assert.Single(Game.Current.Scenes.FindAll<LoosePiece>(), static thing => thing.Node.Name == "frog");
        Assert.Empty(run.Failures);
    }

    /// <summary>Who was carried into the water too soon still asks for his ring, and gets it in his own hands, not beside him.</summary>
    [Fact]
    public void AWishOutlivesARefusalAndOnlyItsOwnerTakesTheThing()
    {
        using var run = LectureRun.Begin("MM402");
        run.Game.Pass(9);
        var boy = Friend("boy");
        var guide = boy.Get<PlavoOpenWorldGuideObject>()!;
        run.Game.Carry(Middle(boy), new(-330, 60, 0));
        run.Game.Pass(9);
        Assert.Equal(EGuideState.Mark, guide.GuideState);
        foreach (var (place, takes) in new[] { (Middle(boy) + new Vector3(160, 0, 0), false), (Middle(boy), true) })
        {
            run.Game.Carry(Sample(Things.SwimRing(Colors.Red, Colors.Yellow).Name), place);
            Assert.Equal((takes, !takes), (boy.Get<MM402_Character>()!.CanSwim, SoundLoader.IsSaying(PlavoOpenWorldSoundKey.RightOnFriend)));
        }
        Assert.Empty(run.Failures);
    }

    /// <summary>All is kept when the child lets go of it: then an ice cream still falls, and the sea hasn't taken the castle yet.</summary>
    [Fact]
    public void WhenTheAppWasClosedTheIceCreamLiesOnTheGroundAndTheCastleIsGone()
    {
        var (ice, castle) = (Pictures.Get("soft ice cream").Name, Things.SandCastle(0).Name);
        using var pool = LectureRun.Begin("MM408");
        pool.Game.Pass(9);
        pool.Game.Carry(Sample(ice), new(-200, 300, 0));
        var lies = Friend(ice).Position;
        using var poolAgain = pool.BeginAnew();
        Assert.Equal(lies, Friend(ice).Position);

        using var sea = LectureRun.Begin("MM402");
        sea.Game.Pass(9);
        sea.Game.Carry(Sample(castle), new(100, -170, 0));
        sea.Game.Carry(Friend(castle), new(-100, 100, 0));
        using var seaAgain = sea.BeginAnew();
        Assert.DoesNotContain(Game.Current.Scenes.FindAll<LoosePiece>(), thing => thing.Node.Name == castle);
    }

    /// <summary>Who has got his ring doesn't ask for it again at the next visit, but for what is still to be done.</summary>
    [Fact]
    public void WhoHasHisRingWantsToBeCarriedAtTheNextVisitToo()
    {
        using var run = LectureRun.Begin("MM402");
        run.Game.Pass(9);
        var before = Wish();
        run.Game.Carry(Sample(Things.SwimRing(Colors.Red, Colors.Yellow).Name), Middle(Friend("boy")));
        Assert.NotEqual(before, Wish());
        var wish = Wish();
        using var again = run.BeginAnew();
        Assert.Equal(wish, Wish());

        static string Wish() => Friend("boy").Get<PlavoOpenWorldGuideObject>()!.guideNarrationKey;
    }

    private static Node Friend(string name) => Game.Current.Scenes.FindAll<LoosePiece>().Single(thing => thing.Node.Name == name).Node;

    private static Node Sample(string name) => Game.Current.Scenes.FindAll<DragEventObject>().First(sample => sample.Node.Rect is not null && sample.Node.Name == name).Node;

    private static Vector3 Middle(Node friend) => friend.Position + new Vector3(0, 80, 0);
}
