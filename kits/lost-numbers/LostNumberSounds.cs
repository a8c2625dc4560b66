namespace Tovana.Modules.LostNumbers;

/// <summary>What is heard in a row: the keys of the task, of a number that finds its place or is touched there, of one that doesn't, and of the end.</summary>
public sealed record LostNumberSounds(string Task, string Right, string Wrong, string Finale)
{
    /// <summary>All lectures of this kind have it in their sound tables.</summary>
    internal const string Clear = "mn401_02_stageclear";

    /// <summary>The key of what is heard while the view goes on along the row.</summary>
    public string Travel { get; init; } = LostRow_SoundKey.travel;
}
