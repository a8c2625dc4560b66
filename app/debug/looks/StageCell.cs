namespace Tovana.SchoolDebug.Looks;

/// <summary>A place on a sheet: a picture with what it shows above, and what was said last below.</summary>
/// <param name="Shot">Without one, the label says what is missing.</param>
public sealed record StageCell(Shot? Shot, string Label, string? Said = null);
