namespace Tovana.Engine;

/// <summary>Shows something on a canvas, within its node's rectangle.</summary>
public abstract class Graphic : Component, IColored
{
    public Color Color { get; set; } = Color.White;

    /// <summary>Whether pointers touch it; also an invisible one is touched.</summary>
    public bool IsTarget { get; set; } = true;

    /// <summary>Draws in the node's own space.</summary>
    protected internal abstract void Draw(Painter painter, Rect area);
}
