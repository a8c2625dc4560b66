namespace Tovana.Modules.Common.Sequences;

/// <summary>The effects of a <see cref="SortStage{TShare}"/>.</summary>
/// <param name="Choice">Each thing pops up.</param>
/// <param name="Take">The child takes one into its hand.</param>
/// <param name="In">Something goes in.</param>
/// <param name="Wrong">Something belongs elsewhere.</param>
/// <param name="Done">All is sorted.</param>
public sealed record SortSounds(string Choice, string Take, string In, string Wrong, string Done);
