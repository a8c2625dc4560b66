namespace Tovana.Modules.Common.Ruskel;

/// <summary>Places that count as one.</summary>
[Setting]
public sealed class InteractionAreas
{
    /// <summary>Groups with a higher number are asked first.</summary>
    public int overlapsPriority;

    public Node[] areas = [];

    /// <summary>The middle between them.</summary>
    public Vector3 Center => areas.Length == 0 ? default : areas.Aggregate(Vector3.Zero, static (sum, area) => sum + area.Position) / areas.Length;
}
