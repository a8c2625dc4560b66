namespace Tovana.Modules.Schools;

/// <summary>What a lecture with a school of fish has in its sound table, besides the music.</summary>
/// <param name="Tasks">The keys of the question, stage by stage.</param>
/// <param name="Appear">When the answers come.</param>
/// <param name="Wrong">When an answer was wrong.</param>
/// <param name="Right">When it was right.</param>
/// <param name="Burst">When all bubbles burst.</param>
/// <param name="Move">When the fish line up.</param>
/// <param name="Ten">What is said to each ten; two keys count it in fives.</param>
/// <param name="Rest">How many are left beside the tens, for each number of fish with such.</param>
/// <param name="Tens">What is said of each number of fish: its tens and ones.</param>
/// <param name="OnlyBubbles">What whoever has counted the bubbles hears, if that can happen.</param>
/// <param name="Needs">How many bubbles each wrong number would need, if that is told.</param>
public sealed record SchoolSounds(string[] Tasks, string Appear, string Wrong, string Right, string Burst, string Move, string[] Ten, NumberedKeys Rest, NumberedKeys Tens, string OnlyBubbles = "", NumberedKeys? Needs = null);
