namespace Tovana.Engine;

/// <summary>Brings rectangles and layout groups in order where something changed.</summary>
public sealed class LayoutList
{
    internal void Update() { }
}
