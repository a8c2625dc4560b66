namespace Tovana.Contents.Math.MM408;

/// <summary>The shade of the trees behind the lawn. They pass by more slowly than the lawn, so it lies where they are seen now.</summary>
internal sealed class TreeShade(Panorama place)
{
    private const float Nearest = -240, HalfWidth = 170, AwayFromSun = 45;
    private const string LayerOfTrees = "layer1";

    /// <summary>Where they stand, with the sun on the right.</summary>
    private static readonly float[] s_trees = [-1000, 330];

    private IEnumerable<float> Trees
    {
        get
        {
            var side = place.Backdrop.Sun is { X: < 0 } ? -1 : 1;
            return place.Node.Children.Where(static layer => layer.Name == LayerOfTrees).SelectMany(static layer => layer.Children).SelectMany(part => s_trees.Select(tree => part.Position.X + (side * (tree - AwayFromSun))));
        }
    }

    public bool Holds(Vector3 feet) => feet.Y > Nearest && Trees.Any(tree => MathF.Abs(tree - feet.X) < HalfWidth);
}
