using Tovana.App.Tests;
using Tovana.Contents.Social.SE405;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A room with three corners, whose shelves and rails have room for more than belongs there.</summary>
public sealed class TidyingTests : RunningApp
{
    [Fact]
    public void EachThingFitsIntoOnePlaceOfItsOwnCorner()
    {
        SceneBasics.Add();
        var room = new Node("room");
        SE405_Play[] corners = [SE405_Corners.Toys(room), SE405_Corners.Shoes(room), SE405_Corners.Clothes(room)];
        Assert.All(corners, corner => Assert.All(corner.items, item =>
            Assert.Contains(Assert.Single(corners.SelectMany(static other => other.slots), place => place.Takes(item)), corner.slots)));
    }
}
