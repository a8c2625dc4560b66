namespace Tovana.Modules.Speaking;

/// <summary>An ear beside somebody who listens to the child. It grows with the child's voice.</summary>
public sealed class ListeningEar : Component
{
    private const float Size = 130, FadeSeconds = 0.3f, Largest = 0.3f;

    private SpokenChoice _choice = null!;
    private Node _ear = null!;
    private bool _isThere;

    /// <param name="tail">Where the tail of its bubble is, from -1 at the left to 1.</param>
    public static ListeningEar Add(Node parent, SpokenChoice choice, Vector2 at, float tail, int order)
    {
        var node = new Node("listening ear", parent) { LocalPosition = new(at, 0) };
        var ear = node.Picture(Pictures.Get("ear").InBubble(tail), default, Size, order).Node;
        ear.IsSwitchedOn = false;
        return node.Add<ListeningEar>(own => (own._choice, own._ear) = (choice, ear));
    }

    protected override void OnUpdate()
    {
        if (_isThere != _choice.IsListening)
            _ear.ExFadeActive(_isThere = _choice.IsListening, FadeSeconds);
        Node.LocalScale = new(1 + (Largest * _choice.Loudness));
    }
}
