namespace Tovana.Engine;

/// <summary>Tells the node whose collider the mouse or the first finger presses, with or without an event system.</summary>
internal sealed class ColliderPresses(Game game)
{
    private Node? _pressed;

    public void Run()
    {
        var input = game.Input;
        // Another finger has taken over.
        if (input.WentUp() && input.IsDown())
            Release();
        if (input.WentDown())
        {
            _pressed = input.Hits.FirstCollider(input.Position)?.Node;
            Hearers.Tell<IColliderPress, Node?>(_pressed, null, static (hearer, _) => hearer.OnColliderPress());
        }
        else if (_pressed is not null && input.IsDown())
        {
            Hearers.Tell<IColliderHold, Node?>(_pressed, null, static (hearer, _) => hearer.OnColliderHold());
        }
        if (input.WentUp() && !input.IsDown())
            Release();
    }

    private void Release()
    {
        Hearers.Tell<IColliderRelease, Node?>(_pressed, null, static (hearer, _) => hearer.OnColliderRelease());
        _pressed = null;
    }
}
