namespace Tovana.Modules.Speaking;

/// <summary>Something that somebody does when the child says so.</summary>
/// <param name="Name">Its usual words.</param>
/// <param name="Card">Whoever doesn't speak touches this; what has none is only understood.</param>
/// <param name="Others">How else it may be said.</param>
public sealed record SpokenCommand(string Name, Node? Card, params IReadOnlyList<string> Others)
{
    /// <summary>Whether these words ask for it.</summary>
    public bool IsMeant(string words) => words == Name || Others.Contains(words);
}
