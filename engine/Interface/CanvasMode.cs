namespace Tovana.Engine;

/// <summary>Where a canvas lies.</summary>
public enum CanvasMode
{
    /// <summary>As large as the screen, seen by a camera among the other things of the world.</summary>
    Camera,
    /// <summary>As large as the screen and over everything that cameras show.</summary>
    Overlay,
    /// <summary>A thing of the world with a size of its own.</summary>
    World,
}
