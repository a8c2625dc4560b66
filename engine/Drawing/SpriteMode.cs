namespace Tovana.Engine;

/// <summary>How a sprite fills an area.</summary>
public enum SpriteMode
{
    /// <summary>Stretched as a whole.</summary>
    Simple,
    /// <summary>The corners keep their size, the edges and the middle are stretched.</summary>
    Sliced,
    /// <summary>Repeated at its own size.</summary>
    Tiled,
}
