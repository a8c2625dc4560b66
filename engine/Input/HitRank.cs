namespace Tovana.Engine;

/// <summary>How far in front something lies: the exact reverse of the order in which cameras draw.</summary>
internal readonly record struct HitRank(float Depth, int Key, float Z, int Tree) : IComparable<HitRank>
{
    /// <summary>A collider lies where its picture is drawn; one without a picture lies in the order 0.</summary>
    public static HitRank Of(Collider collider, Camera? camera = null)
    {
        var renderer = collider.Renderer;
        var node = renderer?.Node ?? collider.Node;
        return new HitRank(camera?.Depth ?? 0, renderer?.SortingKey ?? 0, node.World.M43, node.TreeIndex);
    }

    /// <summary>Below 0 for what lies further in front.</summary>
    public int CompareTo(HitRank other) =>
        Depth != other.Depth ? other.Depth.CompareTo(Depth)
        : Key != other.Key ? other.Key.CompareTo(Key)
        : Z != other.Z ? Z.CompareTo(other.Z)
        : other.Tree.CompareTo(Tree);
}
