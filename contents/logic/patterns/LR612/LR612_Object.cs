namespace Tovana.Contents.Logic.LR612;

/// <summary>Something that stands in a row: a tree or an animal. It is held by its middle, and feels what happens.</summary>
internal sealed class LR612_Object : Component
{
    private const float Room = 195;

    /// <summary>How much of a picture is air below its tree.</summary>
    private const float Margin = 0.05f;

    private SkeletonRenderer? _figure;

    public static Node Add(Node parent, string name, Vector2 feet, float height, int order)
    {
        var node = new Node(name, parent) { LocalPosition = new(feet.X, feet.Y + (height / 2), 0) };
        node.Area(new(150, height));
        var thing = node.Add<LR612_Object>();
        if (Animals.Names.Contains(name))
        {
            var animal = Animals.Get(name);
            thing._figure = node.Figure(animal, new(0, -height / 2), MathF.Min(height / animal.Bounds.Height, Room / animal.Bounds.Width), order);
        }
        else
        {
            var tree = Plants.TryGetValue(name, out var drawn) ? drawn.Picture : Pictures.Get(name);
            node.Picture(tree, new(0, -height * Margin), height, order);
        }
        return node;
    }

    private static Dictionary<string, Tree> Plants => field ??= new[] { Trees.Bare, Trees.Cherry, Trees.Maple }.ToDictionary(static tree => tree.Picture.Name);

    /// <summary>A tree only stands there.</summary>
    public void Act(string animation) => _figure?.State.PlayOnce(animation);
}
