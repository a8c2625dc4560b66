namespace Tovana.Stock;

/// <summary>What all animals with bodies of their own have in common.</summary>
internal abstract record Animal(Color Fur)
{
    /// <summary>How large it is beside the others.</summary>
    public float Size { get; init; } = 1;

    /// <summary>How lively it moves: slower below 1, quicker above.</summary>
    public float Pace { get; init; } = 1;

    /// <summary>How high it hops.</summary>
    public float Spring { get; init; } = 1;

    public abstract SkeletonData Make(string name);
}
