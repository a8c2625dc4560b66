namespace Tovana.Engine;

/// <summary>How far in front something lies: the exact reverse of the order in which cameras draw.</summary>
internal readonly record struct HitRank(float Depth, DrawRank Place, int Part) : IComparable<HitRank>
{
    /// <summary>Something lies where the renderer is drawn that shows it, and within that by the hierarchy; without one in the order 0.</summary>
    public static HitRank Of(Node node, Renderer? shownBy, float depth = 0)
    {
        var place = shownBy?.Node ?? node;
        return new HitRank(depth, DrawRank.Of(place, shownBy?.SortingKey ?? 0), node.TreeIndex);
    }

    /// <summary>Below 0 for what lies further in front.</summary>
    public int CompareTo(HitRank other)
    {
        if (Depth != other.Depth)
            return other.Depth.CompareTo(Depth);
        var order = other.Place.CompareTo(Place);
        return order != 0 ? order : other.Part.CompareTo(Part);
    }
}
