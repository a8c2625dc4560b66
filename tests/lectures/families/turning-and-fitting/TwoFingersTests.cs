using Tovana.Contents.Logic.LS405;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Whoever touches two doors at once hasn't chosen one of them.</summary>
public sealed class TwoFingersTests
{
    [Fact]
    public void ADoorIsOnlyChosenWithOneFinger()
    {
        using var run = LectureRun.Begin("LS405");
        var stage = run.PlayTo<LS405_Stage>();
        var game = run.Game;
        Vector2[] doors = [.. stage.doors.Values.Select(door => game.Screen.MainCamera!.WorldToScreen(door.Slot.Position))];
        game.Input.Press(0, doors[0]);
        game.Input.Tap(doors[1], pointer: 1).Forget();
        game.Pass(2);
        Assert.Equal(0, stage.Misses);
        game.Input.Release(0, default);
        game.Pass(1);
        game.Input.Tap(doors[1], pointer: 1).Forget();
        game.Pass(2);
        Assert.Equal(1, stage.Misses);
    }
}
