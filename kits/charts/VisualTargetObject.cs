namespace Tovana.Modules.Charts;

/// <summary>Something to find. It becomes an icon that flies into the chart.</summary>
public sealed class VisualTargetObject : Component
{
    /// <summary>Whether the child has found it.</summary>
    public bool Picked { get; internal set; }
}
