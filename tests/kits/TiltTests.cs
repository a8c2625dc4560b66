using Tovana.Modules.Common.Wendo;

namespace Tovana.Kits.Tests;

/// <summary>Loose things on a device that is tilted.</summary>
public sealed class TiltTests : RunningApp
{
    [Theory]
    [InlineData(0, 0, 0, -1)]
    [InlineData(1.5f, 0, 1, 0)]
    [InlineData(-1.5f, 0, -1, 0)]
    [InlineData(0.5f, 0, 0, -1)]    // held almost still
    public void ThingsFallToWhereTheDeviceIsTilted(float x, float y, int toTheRight, int up)
    {
        var thing = new Node("ball").Add<Body>(static body => body.IsFree = true);
        thing.Node.Add<CircleCollider>(static area => area.Radius = 40);
        var lost = new List<Body>();
        new Node("box").Add<DrissoRigidbodyController>(box => (box.targets, box.minBoundaryPos, box.maxBoundaryPos) = ([thing], new(-300), new(300))).onOutOfBoundary += lost.Add;
        APIManager.Instance.Acceleration.Value = new(x, y, 0);
        Step(0.5f);
        var (way, moved) = (thing.Velocity, thing.Node.Position);
        Assert.Equal((toTheRight, up), (MathF.Sign(MathF.Round(way.X)), MathF.Sign(MathF.Round(way.Y))));
        Assert.Empty(lost);
        Step(8);
        Assert.Contains(thing, lost);
        Assert.Equal(default, thing.Pull);
        Assert.NotEqual(moved, thing.Node.Position);
    }
}
