/*
 * Builds memorizers from a reading and a writing lambda over one node; the constructor reads at
 * once, so Reset leads back to the moment of creation unless Memorize ran since.
 */
namespace Tovana.Common.Script.BaseFramework.Memorizer;

/// <summary>Remembers where a node was, how it was turned and how large it was.</summary>
public static class MemorizerFactory
{
    public static TargetMemorizer<Node, Vector3> PositionMemorizer(Node node) =>
        new(node, static node => node.Position, static (node, value) => node.Position = value);

    public static TargetMemorizer<Node, Vector3> RotationMemorizer(Node node) =>
        new(node, static node => node.WorldAngles, static (node, value) => node.WorldAngles = value);

    public static TargetMemorizer<Node, Vector3> ScaleMemorizer(Node node) =>
        new(node, static node => node.LocalScale, static (node, value) => node.LocalScale = value);

    /// <summary>
    /// The array's order, position, angles, scale, is what the setter relies on by index; change
    /// both lambdas together.
    /// </summary>
    public static TargetMemorizer<Node, Vector3[]> TransformMemorizer(Node node) => new(
        node,
        static node => [node.Position, node.WorldAngles, node.LocalScale],
        static (node, value) => (node.Position, node.WorldAngles, node.LocalScale) = (value[0], value[1], value[2]));
}
