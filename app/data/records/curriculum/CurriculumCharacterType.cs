namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The friends who lead through the rounds, and whose faces children choose.</summary>
public static class CurriculumCharacterType
{
    public const string BIMO = "BIMO", MINI = "MINI", ZERODAVI = "ZERODAVI", DOZO = "DOZO", VEZEZ = "VEZEZ", FOX = "DODU", LARVA = "VEZIZ";

    /// <summary>All of them, in the order of the rounds.</summary>
    public static IReadOnlyList<string> values { get; } = [BIMO, MINI, ZERODAVI, DOZO, VEZEZ, FOX, LARVA];
}
