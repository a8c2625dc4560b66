/*
 * Puts one horse on a bare stage, drags a finger sideways from it and checks whether it has left
 * its place, and to which side.
 */
using Tovana.App.Tests;
using Tovana.Contents.Exp;

namespace Tovana.Lectures.Tests.Families;

/// <summary>An animal that stands in the way goes where it is pushed, and only answers a tap.</summary>
public sealed class SweptAnimalTests : RunningApp
{
    /// <summary>
    /// A push of 30 is too short to move it, while 200 sends it off to the left or right.
    /// </summary>
    [Theory]
    [InlineData(30, 0)]
    [InlineData(-200, -1)]
    [InlineData(200, 1)]
    public void ItWalksOffToTheSideToWhichItIsPushed(float push, int side)
    {
        SceneBasics.Add();
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node).Add<StageBase>();
        stage.Initialize("", share);
        share.currentStageData = stage;
        var horse = FarmAnimal.Add(stage.Node, FarmKind.Horse, new(0, -200)).Node.Add<SweptAnimal>();
        // No lecture runs here to open the stage for touches, so the test does it.
        stage.Interact!.CanInteract = true;
        Step(0.1f);
        var start = horse.Node.Position + new Vector3(0, 100, 0);
        Game.Input.Drag(Game.Screen.MainCamera!.WorldToScreen(start), Game.Screen.MainCamera!.WorldToScreen(start + new Vector3(push, 0, 0))).Forget();
        Step(2);
        // The horse starts at X 0 and Sign gives 0 for exactly that, so after the short push it
        // mustn't have moved at all.
        Assert.Equal((side != 0, side), (horse.IsOff, MathF.Sign(horse.Node.Position.X)));
    }
}
