using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Who goes through a door stands behind its frame, and comes out as before.</summary>
public sealed class DoorwayTests : GameTests
{
    public DoorwayTests() => SceneBasics.Add();

    [Theory]
    [InlineData(1)]
    [InlineData(0.5f)]
    public void WhoeverGoesInFitsBehindTheFrameAndComesOutAsBefore(float houseSize)
    {
        var house = new Node("house") { LocalScale = new(houseSize) };
        var door = Doorway.AddDoor(house, new(100, 0), 460);
        var friend = new Node("street").Figure(Cast.Bimo, new(0, -50), order: 7);
        var (street, height) = (friend.Node.Parent, friend.Bounds.Height);

        Play(door.Open(), door.Enter(friend));
        Assert.True(door.IsOpen);
        Assert.Equal(Masking.Inside, friend.Masking);
        Assert.True(friend.Bounds.Height < 372 * houseSize, "A friend doesn't fit into the door.");
        Assert.Equal(100 * houseSize, friend.Node.Position.X, 0.1f);

        Play(door.Leave(friend, new(0, -50)), door.Close());
        Assert.False(door.IsOpen);
        Assert.Equal((street, 7, Masking.None), (friend.Node.Parent, friend.SortingOrder, friend.Masking));
        Assert.Equal(height, friend.Bounds.Height, 0.1f);
    }

    private void Play(params Task[] moves)
    {
        Run(3);
        Assert.All(moves, static move => Assert.True(move.IsCompletedSuccessfully));
    }
}
