namespace Tovana.Contents.Social.SE612;

/// <summary>Somebody's turn in a chat.</summary>
/// <param name="Words">What can be said now.</param>
/// <param name="Task">The key of the line that asks the child for it.</param>
/// <param name="Reply">The key of what the other one says to it.</param>
public sealed record Turn(WordCards Words, string Task, string Reply);
