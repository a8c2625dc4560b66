namespace Tovana.Stock;

/// <summary>What there is to look at in a game, besides the child's finger. It keeps nothing in memory.</summary>
public sealed class Attention
{
    private readonly WeakReference<Node?> _speaker = new(null), _hand = new(null);

    /// <summary>Who speaks now, if it is seen.</summary>
    public Node? Speaker { set => _speaker.SetTarget(value); }

    /// <summary>The hand that shows what to do.</summary>
    public Node? Hand { set => _hand.SetTarget(value); }

    internal Node? Target => Seen(_hand) ?? Seen(_speaker);

    private static Node? Seen(WeakReference<Node?> one) => one.TryGetTarget(out var node) && node is { IsAlive: true, IsActive: true } ? node : null;
}
