namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>What a number that the child has typed is.</summary>
public enum EResult
{
    Correct,
    Incorrect,
}
