namespace Tovana.Contents.Math.MN481;

/// <summary>The keys of what is said in a stage with dots to join; what is null isn't said.</summary>
/// <param name="Opening">Before anything happens.</param>
/// <param name="Start">While the first dot is shown.</param>
/// <param name="Count">While the dots up to the first goal are counted.</param>
/// <param name="Hint">To a child who hesitates.</param>
/// <param name="FirstGoal">After the first goal.</param>
/// <param name="Clear">While all goals are counted once more.</param>
/// <param name="Finale">When it is seen what has been drawn.</param>
public sealed record MN481_Lines(string[] Opening, string Start, string? Count, string Hint, string FirstGoal, string Clear, string Finale);
