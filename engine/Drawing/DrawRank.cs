namespace Tovana.Engine;

/// <summary>Where something comes in the order in which a camera draws: by layer and order, farther things first, then by the hierarchy.</summary>
/// <param name="Group">The group that is drawn as one thing with it, if it has one.</param>
internal readonly record struct DrawRank(int Key, float Z, int Tree, SortingGroup? Group) : IComparable<DrawRank>
{
    public static DrawRank Of(Node node, int key) => new(key, node.World.M43, node.TreeIndex, node.Group);

    /// <summary>Below 0 for what is drawn earlier.</summary>
    public int CompareTo(DrawRank other) =>
        Group != other.Group ? CompareGroups(this, other)
        : Key != other.Key ? Key.CompareTo(other.Key)
        : Z != other.Z ? other.Z.CompareTo(Z)
        : Tree.CompareTo(other.Tree);

    /// <summary>What lies in different groups is ordered as these are.</summary>
    private static int CompareGroups(DrawRank a, DrawRank b)
    {
        while (a.Group != b.Group)
        {
            if (SortingGroup.LevelOf(a.Group) >= SortingGroup.LevelOf(b.Group))
                a = a.Group!.Rank;
            else
                b = b.Group!.Rank;
        }
        return a.CompareTo(b);
    }
}
