namespace Tovana.Contents.Math.Notes;

/// <summary>What all lectures with notes have in their sound tables.</summary>
internal static class NoteSounds
{
    public const string ObjectActive = "ObjectActive", NumberCardActive = "NumberCardActive", LineRootMove = "LineRootMove", CardAdd = "CardAdd";

    /// <summary>What the child is told, first with the tens and then with the ones: at length at the beginning, later in a word.</summary>
    public static string Task(int stage, bool isTens) => (stage, isTens) switch
    {
        (0, true) => "Narration1",
        (0, false) => "Narration2",
        (6, true) => "TouchLastTens",
        (_, true) => "TouchTens",
        _ => "TouchOnes",
    };
}
