namespace Tovana.Contents.Math.MO417;

/// <summary>A sand castle in which some of the crabs hide.</summary>
public sealed class MO417_SandCastle : Component
{
    public SkeletonRenderer[] crabs = [];

    /// <summary>Rises when all crabs are found.</summary>
    public Node flag = null!;

    /// <summary>How many crabs hide here.</summary>
    public NumberSign flagNumber = null!;

    /// <summary>Glows while the child may knock.</summary>
    public Node outline = null!;

    /// <summary>What the number stands on.</summary>
    public Node Sign => flagNumber.Node;

    public IEnumerable<Node> Crabs => crabs.Select(static crab => crab.Node);

    public void Play(string animation)
    {
        foreach (var crab in crabs)
            crab.State.PlayOnce(animation);
    }
}
