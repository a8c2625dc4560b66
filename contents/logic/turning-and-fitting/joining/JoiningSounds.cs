namespace Tovana.Contents.Logic.Joining;

/// <summary>The effects of an answer that appears, of parts that fly and slide together, and of a wrong and a right answer; and of parts that slide apart again.</summary>
public sealed record JoiningSounds(string Answer, string Fly, string Join, string Wrong, string Right, string Part = "");
