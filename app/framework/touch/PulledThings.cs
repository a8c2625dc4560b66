using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// Whoever carries what is only to be touched is answered at once, too: it follows a little and springs back, and then one sees what to do. None of it counts,
/// unless the thing <see cref="ClickableObject.TakesPulls"/>.
/// </summary>
internal sealed class PulledThings : Component
{
    private const float Way = 45, SpringSeconds = 0.4f;

    /// <summary>What is larger is the place itself, and stays where it is.</summary>
    private const float LargestThing = 800;

    private Interact? Gate => Interact.Above(Node);

    protected override void OnUpdate()
    {
        if (Game.Input.WentDown() && Gate is { CanInteractAndNotInteracting: true } gate && Touched()?.FindAbove<ClickableObject>() is { } thing
            && thing.Node.IsBelow(Node) && !Moves(thing.Node) && thing.Node.ExGetSeenArea() is { Height: > 0 and < LargestThing, Width: < LargestThing })
            Watch(thing.Node, gate).Forget();
    }

    private Node? Touched() => Game.Input.Events?.HitsAt(Game.Input.Position) is [var first, ..] ? first.Node : null;

    /// <summary>Whether it, or what it is a part of, answers by itself to whoever holds or pulls it.</summary>
    private static bool Moves(Node thing) => thing.FindAbove<IDrag>() is not null || thing.FindAbove<IPointerDown>() is not null;

    private async Task Watch(Node thing, Interact gate)
    {
        var (start, uses, isPulled) = (Game.Input.Position, gate.Uses, false);
        while (Game.Input.IsDown())
        {
            await Wait.NextFrame(Lifetime.Token);
            if (isPulled || !thing.IsAlive || Vector2.Distance(start, Game.Input.Position) < Fingertip.Tremble || Touched() is { } node && (node == thing || node.IsBelow(thing)))
                continue;
            isPulled = true;
            var pointer = new PointerEvent { Position = Game.Input.Position, PressPosition = start };
            if (thing.Get<ClickableObject>() is { TakesPulls: true } touch && touch.CanClick(pointer))
                touch.OnPointerClick(pointer);
            else
                Follow(thing, start);
        }
        if (isPulled && thing.IsAlive && gate.Uses == uses && gate.CanInteractAndNotInteracting)
            gate.Pull(thing);
    }

    private void Follow(Node thing, Vector2 start)
    {
        TouchSound.Play();
        if (Game.Screen.MainCamera is { } camera)
            thing.PunchPlace(Vector2.Normalize((camera.ScreenToWorld(Game.Input.Position) - camera.ScreenToWorld(start)).AsVector2()) * Way, SpringSeconds, swings: 1);
    }
}
