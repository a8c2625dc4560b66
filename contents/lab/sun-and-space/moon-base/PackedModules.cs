namespace Tovana.Contents.Exp;

/// <summary>What the child has packed for the moon: it does that in one lecture, and uses it in the next two.</summary>
public static class PackedModules
{
    /// <summary>So many fit into the rocket.</summary>
    public const int Room = 6;

    private const string Lecture = "E1961", File = "E1961_Data.json";

    /// <summary>In the order of their numbers. The first six, if the child hasn't packed yet.</summary>
    public static IReadOnlyList<MoonModule> Load()
    {
        var kept = SaveUtils.LoadFromLecture<int[]>(Lecture, File)?.Distinct().Where(static number => number >= 0 && number < MoonModule.All.Count).Order().ToArray();
        return [.. (kept is { Length: Room } ? kept : Enumerable.Range(0, Room)).Select(static number => MoonModule.All[number])];
    }

    /// <summary>Keeps them for the next lectures, each number on a line of its own.</summary>
    public static void Save(IEnumerable<MoonModule> packed) =>
        FileUtil.SaveFile($"[\n{string.Join(",\n", packed.Select(static module => module.Number).Order().Select(static number => $"  {number}"))}\n]", Lecture, File, "", SaveUtils.Kid);
}
