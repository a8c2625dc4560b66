namespace Tovana.Contents.Math.MO671.Scripts;

/// <summary>What a child's last game means for its next one.</summary>
/// <param name="currentIndexList">The kind of each sum, as its place in the table.</param>
/// <param name="currentSuccessList">Which of them were solved. What hasn't been asked counts as solved.</param>
/// <param name="beforeResultTypeCntList">How many sums of each type there were to be then; empty before the first change.</param>
/// <param name="allSameCnt">How often in a row nothing was to be changed.</param>
public sealed record SaveData(int[] currentIndexList, bool[] currentSuccessList, int[] beforeResultTypeCntList, int allSameCnt);
