namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>A sum that is counted.</summary>
/// <param name="CountType">Its kind.</param>
/// <param name="LeftHandNumbers">The numbers before the equals sign; null for a gap.</param>
/// <param name="Answer">What is asked for.</param>
public sealed record ProblemData(CountTypeData CountType, IReadOnlyList<int?> LeftHandNumbers, int Answer);
