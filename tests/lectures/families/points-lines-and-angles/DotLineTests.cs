using Tovana.App.Tests;
using Tovana.Contents.Math.PointsLinesAndAngles;

namespace Tovana.Lectures.Tests.Families;

/// <summary>How far lines reach: no child may see an end where there is none.</summary>
public sealed class DotLineTests : RunningApp
{
    [Theory]
    [InlineData(LineKind.Segment, 0, false, false)]
    [InlineData(LineKind.Ray, 0, false, true)]
    [InlineData(LineKind.Ray, 180, true, false)]
    [InlineData(LineKind.Straight, 12, true, true)]
    public void OnlyEndsAreSeenHoweverTheCameraZooms(LineKind kind, float degrees, bool leavesLeft, bool leavesRight)
    {
        SceneBasics.Add();
        var line = new Node("line") { LocalPosition = new(-100, 40, 0), LocalAngles = new(0, 0, degrees) }.Add<DotLine>(line => (line.Kind, line.Length) = (kind, 150));
        var camera = Game.Screen.MainCamera!;
        foreach (var size in new[] { 300f, 540, 900 })
        {
            camera.Size = size;
            Game.Step();
            var half = size * camera.Aspect;
            Assert.Equal((leavesLeft, leavesRight), (line.Bounds.Left < -half, line.Bounds.Right > half));
        }
    }

    [Fact]
    public void HeadsStayInSightWhereverALineGoesOn()
    {
        SceneBasics.Add();
        var line = new Node("line") { LocalPosition = new(-100, 40, 0) }.Add<DotLine>(static line => (line.Kind, line.HasHeads) = (LineKind.Straight, true));
        Game.Step();
        var half = Game.Screen.MainCamera!.Size * Game.Screen.MainCamera.Aspect;
        // The bounds are wider by the dots at its ends.
        Assert.InRange(line.Bounds.Left, -half - 40, 40 - half);
        Assert.InRange(line.Bounds.Right, half - 40, half + 40);
    }
}
