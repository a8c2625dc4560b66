namespace Tovana.Engine;

/// <summary>How a child takes part in the layout around it.</summary>
public sealed class LayoutElement : Component
{
    /// <summary>Stands where it is, as if there were no layout.</summary>
    public bool IsLeftOut { get; set; }

    /// <summary>Its share of the room that is left over.</summary>
    public float Share { get; set; }
}
