namespace Tovana.Modules.Common.Sequences;

/// <summary>
/// Paths on a map, or somebody's eyes, that the child is asked to follow: whoever leads a finger from here to one of the choices has touched that.
/// Nowhere else: a finger that only wipes over the choices means none of them.
/// </summary>
public sealed class WayToFollow : Component
{
    /// <summary>Whoever lifts the finger sooner has only touched something.</summary>
    private const float ShortestWay = 150;

    /// <summary>Told of a finger that was lifted before it came to an end.</summary>
    public event Action? Stopped;

    /// <summary>What the child chooses from.</summary>
    public IReadOnlyList<Node> ends = [];

    protected override void OnUpdate()
    {
        if (Game.Input.WentDown() && Interact.Above(Node) is { CanInteractAndNotInteracting: true } gate && IsHere(Game.Input.Position))
            Follow(gate).Forget();
    }

    /// <summary>Whether a finger comes down on the way itself, and neither on an end nor on a page that lies over all.</summary>
    private bool IsHere(Vector2 finger) =>
        Game.Screen.MainCamera is { } camera && Node.ExGetSeenArea()?.Contains(camera.ScreenToWorld(finger).AsVector2()) == true
        && (Under(finger) is not { } hit || (Interact.Above(hit.Node) is not null && EndAt(hit) is null));

    private async Task Follow(Interact gate)
    {
        var (uses, start) = (gate.Uses, Game.Input.Position);
        await Wait.While(() => Game.Input.IsDown(), Lifetime.Token);
        if (gate.Uses != uses)
            return;
        if (Under(Game.Input.Position) is not { } hit || EndAt(hit) is not { } end)
        {
            var camera = Game.Screen.MainCamera!;
            if (Vector3.Distance(camera.ScreenToWorld(start), camera.ScreenToWorld(Game.Input.Position)) > ShortestWay)
                Stopped?.Invoke();
        }
        else
            end.Get<ClickableObject>()?.OnPointerClick(new() { Position = Game.Input.Position, PressPosition = start, PressCamera = hit.Camera });
    }

    private PointerHit? Under(Vector2 finger) => Game.Input.Events?.HitsAt(finger) is [var first, ..] ? first : null;

    private Node? EndAt(PointerHit hit) => ends.FirstOrDefault(hit.Node.IsBelow);
}
