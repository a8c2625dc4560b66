namespace Tovana.Contents.Logic.LR612;

/// <summary>What stands in a row: a tree or an animal.</summary>
internal static class LR612_Object
{
    private const float Width = 195;

    /// <summary>How high each is beside the height of its row: trees are larger than animals.</summary>
    private const float TreeShare = 1.15f, AnimalShare = 0.86f;

    /// <summary>How much of a picture is air below its tree.</summary>
    private const float Margin = 0.05f;

    private static readonly Tree[] s_trees = [Trees.Bare, Trees.Cherry, Trees.Maple];

    /// <summary>Held by its middle, and standing on the lower edge of its height.</summary>
    public static Node Add(Node parent, string name, Vector2 at, float height, int order)
    {
        if (Animals.Names.Contains(name))
            return parent.FigureInRoom(Animals.Get(name), at - new Vector2(0, height * (1 - AnimalShare) / 2), new(Width, height * AnimalShare), order);
        var node = new Node(name, parent) { LocalPosition = new(at, 0) };
        node.Area(new(Width, height));
        var tree = Array.Find(s_trees, tree => tree.Picture.Name == name)?.Picture ?? Pictures.Get(name);
        node.Picture(tree, new(0, height * (((TreeShare - 1) / 2) - Margin)), height * TreeShare, order);
        return node;
    }

    /// <summary>An animal shows what it feels; a tree only stands there.</summary>
    public static void Act(this Node thing, string animation) => thing.Find<SkeletonRenderer>()?.State.PlayOnce(animation);
}
