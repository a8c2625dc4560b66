namespace Tovana.Engine;

/// <summary>The picture that a player sees: always 1080 units high, however large the window is.</summary>
public sealed class Screen
{
    /// <summary>Cameras by depth, then overlay canvases.</summary>
    internal void Draw() { }
}
