namespace Tovana.Modules.Solids;

/// <summary>One way of turning that is taught.</summary>
/// <param name="Task">The key of what asks for it.</param>
/// <param name="Praise">The key of what is said when the child has done it, if anything is.</param>
public sealed record TurnStep(TurnWays Way, string Task, string Praise = "");
