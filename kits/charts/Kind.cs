namespace Tovana.Modules.Charts;

/// <summary>Things that are looked for, and counted in a column.</summary>
/// <param name="Name">What is said whenever one is found, unless somebody speaks.</param>
public sealed record Kind(Picture Icon, Color Color, IReadOnlyList<VisualTargetObject> Things, string Name = "");
