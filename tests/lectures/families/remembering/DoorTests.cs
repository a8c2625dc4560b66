using Tovana.App.Tests;
using Tovana.Contents.Logic.LM602;
using Tovana.Stock;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Somebody looks into the left house and stays in the right one.</summary>
public sealed class DoorTests : RunningApp
{
    private const float WaySeconds = 14;

    [Fact]
    public void WhoeverGoesThroughDoorsCanDoSoAgain()
    {
        SceneBasics.Add();
        var root = new Node("street", active: false);
        LM602_Door[] doors = [.. new[] { -200, 200 }.Select((x, i) => LM602_Door.Add(root, new(x, 0), house: null, Colors.Red, i, order: 1))];
        var figure = root.Figure(Cast.Bimo, new(-600, -200), 0.7f);
        var friend = figure.Node.Add<LM602_Cha>(friend => (friend.spineAnim, friend.doors, friend.way) = (figure, doors, [Way.Visit(0), Way.Enter(1)]));
        root.IsSwitchedOn = true;
        var (start, size) = (figure.Node.Position, figure.Node.Scale);

        for (var round = 0; round < 2; round++)
        {
            friend.Go(CancellationToken.None).Forget();
            Step(WaySeconds);
            Assert.Equal([(null, friend), (friend, null)], doors.Select(static door => (door.chaObj, door.Former)));
            // Small enough for the door.
            Assert.True(figure.Node.Scale.Y < size.Y);

            friend.StartOver();
            Assert.All(doors, static door => Assert.Equal((null, null), (door.chaObj, door.Former)));
            Assert.Equal((start, size), (figure.Node.Position, figure.Node.Scale));
        }
    }
}
