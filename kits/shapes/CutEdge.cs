namespace Tovana.Modules.Shapes;

/// <summary>How a shape is cut in two, so that only its own halves fit together.</summary>
public enum CutEdge
{
    Straight,
    Wave,
    Zigzag,
}
