namespace Tovana.Contents.Math.Asking;

/// <summary>A table with a cloth along the bottom of the screen.</summary>
public static class LongTable
{
    /// <summary>Its edge: what stands at it is a little lower.</summary>
    public const float Top = -210;

    public static void Add(Node stage, Color cloth, int order) => stage.AddTabletop(cloth.Lighter(0.35f), order, Top, ShapePattern.Dots);
}
