namespace Tovana.Engine;

/// <summary>A mouse button; fingers count as the left one.</summary>
public enum PointerButton
{
    Left,
    Right,
    Middle,
}
