namespace Tovana.Build.SoundKeys;

/// <summary>What sounds alike under several keys stands in one line of a <c>.sounds</c> file: <c>Task_{1,2}_Rest</c> are <c>Task_1_Rest</c> and <c>Task_2_Rest</c>.</summary>
internal static class SharedLine
{
    public static IEnumerable<string> Keys(string word)
    {
        var parts = word.Split('{', '}');
        return parts.Length == 3 ? parts[1].Split(',').Select(part => parts[0] + part + parts[2]) : [word];
    }
}
