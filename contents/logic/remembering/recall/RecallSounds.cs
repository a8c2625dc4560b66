namespace Tovana.Contents.Logic.Remembering;

/// <summary>The effects of a <see cref="RecallStage"/>.</summary>
/// <param name="Choice">The choices pop up.</param>
/// <param name="Wrong">Something else was shown.</param>
/// <param name="Right">The child has recalled it.</param>
/// <param name="Last">It was the last one; null where that sounds like the others.</param>
public sealed record RecallSounds(string Choice, string Wrong, string Right, string? Last = null);
