namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>What kind of sum it is.</summary>
/// <param name="operatorType">"+", say.</param>
/// <param name="leftHandNumberCount">How many numbers stand before the equals sign.</param>
/// <param name="order">In which order they are counted.</param>
public readonly record struct CountTypeData(string operatorType, int leftHandNumberCount, string order)
{
    /// <summary>Sums of one kind have the same.</summary>
    public string Key() => $"{operatorType}{leftHandNumberCount}{order}";
}
