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

    /// <summary>The tone of a note. Some stages share their instruments.</summary>
    public static string Tone(int stage, bool isTens, int step)
    {
        var group = stage switch { 0 => "1", 1 or 4 => "2_5", 2 or 5 => "3_6", _ => "4_7" };
        return $"Stage{group}_{(isTens ? "Up" : "Down")}Object_Touch{step}";
    }
}
