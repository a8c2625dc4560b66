namespace Tovana.Contents.Math.Measuring;

/// <summary>A table that fills more of the picture than others, where much has to lie on it.</summary>
public static class HighTable
{
    private const float Size = 1.3f;

    /// <param name="edge">How high its far edge is.</param>
    public static void AddHighTable(this Node parent, float edge, Color color, int order = 1) =>
        new Node("table", parent) { LocalPosition = new(0, edge - (Tabletop.Edge * Size), 0), LocalScale = new(Size, Size, 1) }.AddTabletop(color, order);
}
