namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The friends who lead through the rounds, and whose faces children choose.</summary>
public static class CurriculumCharacterType
{
    public const string BIMO = "BIMO", MINI = "MINI", ZERODAVI = "ZERODAVI", DOZO = "DOZO", VEZEZ = "VEZEZ", FOX = "DODU", LARVA = "VEZIZ";
}
