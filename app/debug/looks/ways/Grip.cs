namespace Tovana.SchoolDebug.Looks;

/// <summary>Remembers how to do something with a thing that may have moved on until then, and that nobody tells to be right meanwhile.</summary>
internal sealed class Grip(WayChild child, Move move)
{
    private readonly Vector2? _grip = child.Sight.Find(ThingOf(move)) is { } target ? target.Point - child.Hands.OnScreen(ThingOf(move)!.Position) : null;

    public Task Make() => (move, _grip) switch
    {
        (Move.Tap(var thing), { } grip) => child.Game.Input.Tap(child.Hands.OnScreen(thing.Position) + grip),
        (Move.Drag(var thing, var to), { } grip) => child.Game.Input.Drag(child.Hands.OnScreen(thing.Position) + grip, child.Hands.OnScreen(to())),
        _ => child.Hands.Prepare(move)?.Make() ?? Task.CompletedTask,
    };

    private static Node? ThingOf(Move move) => move switch { Move.Tap tap => tap.Thing, Move.Drag drag => drag.Thing, _ => null };
}
