namespace Tovana.Lectures.Tests;

/// <summary>The lectures that are to be played: all that were built, or those with the codes in the variable LECTURES.</summary>
internal static class Chosen
{
    private static readonly string[] s_codes = (Environment.GetEnvironmentVariable("LECTURES") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static IReadOnlyList<Lecture> Lectures { get; } =
        [.. Common.Script.BaseFramework.Lecture.Scenes.Lectures.All.Where(static lecture => s_codes.Length == 0 || s_codes.Contains(lecture.Code, StringComparer.OrdinalIgnoreCase))];
}
