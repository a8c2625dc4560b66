namespace Tovana.Modules.Common.Sequences;

/// <summary>The effects of a <see cref="PartStage"/>.</summary>
/// <param name="Choice">Each piece pops up.</param>
/// <param name="Wrong">A piece doesn't fit.</param>
/// <param name="Fits">The right one is in its place.</param>
/// <param name="Joy">All is whole again.</param>
public sealed record PartSounds(string Choice, string Wrong, string Fits, string Joy);
