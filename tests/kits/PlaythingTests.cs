/*
 * Sets up an apple, enlarged to twice its size, and gives derived tests a finger to drag it and a
 * picture of the screen to compare.
 */
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>An apple that a finger can pull.</summary>
public abstract class PlaythingTests : RunningApp
{
    protected PlaythingTests()
    {
        SceneBasics.Add();
        Thing = new Node("thing").Picture(Pictures.Get("red apple"), new(200, -100), 200).Node;
        Thing.LocalScale = new(2, 2, 1);
    }

    protected Node Thing { get; }

    protected Pixel[] Look()
    {
        using var picture = Game.Screen.TakePicture(270);
        return picture.GetPixels();
    }

    /// <param name="rest">How long the finger rests before it lets go.</param>
    protected void Drag(Node thing, Vector2 to, float step, float rest = 0)
    {
        var camera = Game.Screen.MainCamera!;
        var (place, goal) = (camera.WorldToScreen(thing.Position), camera.WorldToScreen(new(to, 0)));
        Game.Input.Press(0, place);
        Game.Step();
        while (place != goal)
        {
            var way = goal - place;
            // The last step lands exactly on the goal, which ends the loop: 250 units in steps of
            // 100 take three frames. The step must be greater than zero.
            place = way.Length() <= step ? goal : place + (Vector2.Normalize(way) * step);
            Game.Input.Move(0, place);
            Game.Step();
        }
        Step(rest);
        Game.Input.Release(0, goal);
        Step(0.1f);
    }
}
