namespace Tovana.Engine;

/// <summary>Shows something in the world. Cameras draw by layer, order, distance, then order in the hierarchy.</summary>
public abstract class Renderer : Component
{
    public string SortingLayer { get; set; } = SortingLayers.Default;
    public int SortingOrder { get; set; }
    public Color Color { get; set; } = Color.White;

    /// <summary>What the renderer covers, in the node's own space.</summary>
    public abstract Rect LocalBounds { get; }

    /// <summary>What it covers in the world.</summary>
    public Rect Bounds => LocalBounds.Transform(Node.World);

    /// <summary>Draws in the node's own space.</summary>
    protected internal abstract void Draw(Painter painter);
}
