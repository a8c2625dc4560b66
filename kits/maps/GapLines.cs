namespace Tovana.Modules.Maps;

/// <summary>The keys of what is said where places are missing on a map.</summary>
/// <param name="Task">Asks for the first one.</param>
/// <param name="Next">Asks for another one.</param>
/// <param name="Order">Said before all are read in their order.</param>
/// <param name="End">The last words.</param>
/// <param name="Praise">What is said at the end of the others.</param>
public sealed record GapLines(string Task, string Next, string Order, string End, string Praise = "");
