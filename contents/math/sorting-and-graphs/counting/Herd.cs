namespace Tovana.Contents.Math.SortingAndGraphs;

/// <summary>So many animals of a kind, how high they stand, and the colour of their bar.</summary>
public sealed record Herd(string Animal, int Count, Color Color, float Height = 180)
{
    public SkeletonData Figure => Animals.Get(Animal);

    public Picture Icon => Figure.Icon();

    /// <summary>What a graph counts of them.</summary>
    public GraphKind Kind => new(Icon, Color, Count);

    /// <summary>Puts one of them on the ground.</summary>
    public SkeletonRenderer AddTo(Node parent, Vector2 at, int order) => parent.Figure(Figure, at, height: Height, order: order);
}
