using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.Common.Selk;

namespace Tovana.Kits.Tests;

/// <summary>Things follow the finger.</summary>
public sealed class DragTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AThingStaysUnderTheFingerHoweverFastItMoves(bool isOfCodingKit)
    {
        using var game = new Game();
        using var here = game.Enter();
        SceneBasics.Add();
        var apple = new Node("apple") { LocalPosition = new(-500, 0, 0) };
        apple.Add<BoxCollider>(static box => box.Size = new(200));
        if (isOfCodingKit)
            apple.Add<CodingDraggableObject>();
        else
            apple.Add<DragObject>();
        game.Step();
        // Taken at its right side, and moved in two great jumps.
        game.Input.Press(0, new(960 - 450, 540));
        game.Step();
        game.Input.Move(0, new(960, 540));
        game.Step();
        game.Input.Move(0, new(960 + 450, 740));
        game.Step();
        game.Input.Release(0, new(960 + 450, 740));
        game.Step();
        Assert.Equal(new Vector3(400, 200, 0), apple.Position);
    }

    [Fact]
    public void ALockStopsADragThatGoesOn()
    {
        using var game = new Game();
        using var here = game.Enter();
        SceneBasics.Add();
        var apple = new Node("apple");
        apple.Add<BoxCollider>(static box => box.Size = new(200));
        var drag = apple.Add<CodingDraggableObject>();
        game.Step();
        game.Input.Press(0, new(960, 540));
        game.Step();
        game.Input.Move(0, new(1060, 540));
        game.Step();
        drag.SetDragLock(true);
        game.Input.Move(0, new(1360, 540));
        game.Step();
        Assert.Equal(new Vector3(100, 0, 0), apple.Position);
        drag.SetDragLock(false);
        game.Input.Move(0, new(1260, 540));
        game.Step();
        Assert.Equal(new Vector3(300, 0, 0), apple.Position);
    }
}
