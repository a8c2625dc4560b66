namespace Tovana.Contents.Logic.Joining;

/// <summary>The effects of an answer that appears, of parts that fly and slide together, and of a wrong and a right answer; of parts that slide apart again; and of any picture that is chosen.</summary>
public sealed record JoiningSounds(string Answer, string Fly, string Join, string Wrong, string Right, string Part = "", string Chosen = "");
