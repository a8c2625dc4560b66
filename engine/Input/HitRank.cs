namespace Tovana.Engine;

/// <summary>How far in front something lies: the exact reverse of the order in which cameras draw.</summary>
internal readonly record struct HitRank(float Depth, int Key, float Z, int Tree, int Part) : IComparable<HitRank>
{
    /// <summary>Something lies where the renderer is drawn that shows it, and within that by the hierarchy; without one in the order 0.</summary>
    public static HitRank Of(Node node, Renderer? shownBy, float depth = 0)
    {
        var place = shownBy?.Node ?? node;
        return new HitRank(depth, shownBy?.SortingKey ?? 0, place.World.M43, place.TreeIndex, node.TreeIndex);
    }

    /// <summary>Below 0 for what lies further in front.</summary>
    public int CompareTo(HitRank other) =>
        Depth != other.Depth ? other.Depth.CompareTo(Depth)
        : Key != other.Key ? other.Key.CompareTo(Key)
        : Z != other.Z ? Z.CompareTo(other.Z)
        : Tree != other.Tree ? other.Tree.CompareTo(Tree)
        : other.Part.CompareTo(Part);
}
