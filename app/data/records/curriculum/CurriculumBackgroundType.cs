namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The looks of the rounds.</summary>
public static class CurriculumBackgroundType
{
    public const string BG1 = "BG1", BG2 = "BG2", BG3 = "BG3", BG4 = "BG4", BG5 = "BG5", BG6 = "BG6", BG7 = "BG7";

    /// <summary>All of them, in the order of the rounds.</summary>
    public static IReadOnlyList<string> values { get; } = [BG1, BG2, BG3, BG4, BG5, BG6, BG7];
}
