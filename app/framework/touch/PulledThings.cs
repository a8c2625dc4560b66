using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// Only a touch chooses what can't be carried: what is pulled follows a little and springs back, and then the child sees what to do.
/// </summary>
internal sealed class PulledThings : Component
{
    private const float Way = 45, SpringSeconds = 0.4f;

    /// <summary>What is larger is the place itself, and stays where it is.</summary>
    private const float LargestThing = 1000;

    private Interact? Gate => Interact.Above(Node);

    protected override void OnUpdate()
    {
        if (Game.Input.WentDown() && Gate is { CanInteractAndNotInteracting: true } gate && Under() is { } hit && hit.Node.FindAbove<ClickableObject>() is { } thing
            && thing.Node.IsBelow(Node) && !Moves(thing.Node) && thing.Node.ExGetSeenArea() is { Height: > 0 and < LargestThing, Width: < LargestThing })
            Watch(thing, gate, new PointerEvent { Position = Game.Input.Position, PressPosition = Game.Input.Position, PressCamera = hit.Camera }).Forget();
    }

    /// <summary>What the finger is on.</summary>
    private PointerHit? Under() => Game.Input.Events?.HitsAt(Game.Input.Position) is [var first, ..] ? first : null;

    /// <summary>Whether it, or what it is a part of, answers by itself to whoever holds or pulls it. A card that only the robot moves doesn't.</summary>
    private static bool Moves(Node thing) => thing.FindAbove<IDrag>() is Component { IsRunning: true } || thing.FindAbove<IPointerDown>() is Component { IsRunning: true };

    /// <param name="touch">As it would have been without the way.</param>
    private async Task Watch(ClickableObject thing, Interact gate, PointerEvent touch)
    {
        var (uses, isPulled) = (gate.Uses, false);
        while (Game.Input.IsDown())
        {
            await Wait.NextFrame(Lifetime.Token);
            if (isPulled || !thing.IsAlive || Vector2.Distance(touch.Position, Game.Input.Position) < Fingertip.Tremble || Under() is { } hit && (hit.Node == thing.Node || hit.Node.IsBelow(thing.Node)))
                continue;
            isPulled = true;
            Follow(thing.Node, touch.Position);
        }
        if (isPulled && thing is not OnlyShown && gate.CanInteractAndNotInteracting && gate.Uses == uses)
            gate.Pull();
    }

    private void Follow(Node thing, Vector2 start)
    {
        TouchSound.Play();
        if (Game.Screen.MainCamera is { } camera)
            thing.PunchPlace(Vector2.Normalize((camera.ScreenToWorld(Game.Input.Position) - camera.ScreenToWorld(start)).AsVector2()) * Way, SpringSeconds, swings: 1);
    }
}
