namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Rewards to put up.</summary>
public static class LectureItemOrnamentCode
{
    public const string ORNAMENT1 = "ORNAMENT1", ORNAMENT2 = "ORNAMENT2", ORNAMENT3 = "ORNAMENT3", ORNAMENT4 = "ORNAMENT4", ORNAMENT5 = "ORNAMENT5";

    /// <summary>All of them, in the order of the rounds.</summary>
    public static IReadOnlyList<string> values { get; } = [ORNAMENT1, ORNAMENT2, ORNAMENT3, ORNAMENT4, ORNAMENT5];
}
