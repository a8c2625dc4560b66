namespace Tovana.Engine;

/// <summary>How far in front something lies: the exact reverse of the order in which a camera draws.</summary>
internal readonly record struct HitRank(int Key, float Z, int Tree) : IComparable<HitRank>
{
    /// <summary>A collider lies where its picture is drawn; one without a picture lies in the order 0.</summary>
    public static HitRank Of(Collider collider) =>
        new(collider.Renderer?.SortingKey ?? 0, (collider.Renderer?.Node ?? collider.Node).World.M43, (collider.Renderer?.Node ?? collider.Node).TreeIndex);

    /// <summary>Below 0 for what lies further in front.</summary>
    public int CompareTo(HitRank other) =>
        Key != other.Key ? other.Key.CompareTo(Key)
        : Z != other.Z ? Z.CompareTo(other.Z)
        : other.Tree.CompareTo(Tree);
}
