namespace Tovana.Modules.LostNumbers;

/// <summary>What is heard in a row: the keys of the task, of a number that finds its place or is touched there, of one that doesn't, and of the end.</summary>
public sealed record LostNumberSounds(string Task, string Right, string Wrong, string Finale)
{
    /// <summary>All lectures of this kind have them in their sound tables; the second is heard with each mistake, before what the place itself lets hear.</summary>
    internal const string Refused = "stage1_dropFail";

    /// <summary>The key of what is heard while the view goes on along the row.</summary>
    public string Travel { get; init; } = LostRow_SoundKey.travel;
}
