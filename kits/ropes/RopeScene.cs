/*
 * Hangs a simulated rope between two nodes: one new node under the parent carries both the
 * simulation and the line it draws.
 */
namespace Tovana.Modules.Common.Trovik;

/// <summary>Puts ropes into a scene.</summary>
public static class RopeScene
{
    /// <summary>A rope between two things.</summary>
    public static TrovikPhsyicsLine Rope(this Node parent, Node head, Node tail, Color color, float width = 10, int order = 0)
    {
        var node = new Node("rope", parent);
        var line = node.Add<LineRenderer>(line => (line.Color, line.SortingLayer, line.SortingOrder) = (color, SortingLayers.Object, order));
        // The rope's OnCreate lays out its points from head, so the ends are handed over here.
        return node.Add<TrovikPhsyicsLine>(rope => (rope.lineRenderer, rope.head, rope.tail, rope.ropeWidth) = (line, head, tail, width));
    }
}
