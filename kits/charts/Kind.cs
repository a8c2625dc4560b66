namespace Tovana.Modules.Charts;

/// <summary>Things that are looked for, and counted in a column.</summary>
public sealed record Kind(Picture Icon, Color Color, IReadOnlyList<VisualTargetObject> Things);
