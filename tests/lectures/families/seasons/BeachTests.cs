using Tovana.Common.Script.BaseFramework.Touch;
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

    private static Node Friend(string name) => Game.Current.Scenes.FindAll<LoosePiece>().Single(thing => thing.Node.Name == name).Node;

    private static Node Sample(string name) => Game.Current.Scenes.FindAll<DragEventObject>().First(sample => sample.Node.Rect is not null && sample.Node.Name == name).Node;

    private static Vector3 Middle(Node friend) => friend.Position + new Vector3(0, 80, 0);
}
