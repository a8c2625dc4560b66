namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>Says which stages belong to which record of progress: each record reaches from a first to a last stage.</summary>
public readonly record struct StageProgressIndexer(params (int startIndex, int endIndex)[] indexPairs)
{
    public int Length => indexPairs?.Length ?? 0;

    /// <summary>The record that begins with this stage; -1 when none does.</summary>
    public bool TryGetProgressIndexWithStartIndex(int stageIndex, out int progressIndex) => TryFind(pair => pair.startIndex == stageIndex, out progressIndex);

    /// <summary>The record that ends with this stage; -1 when none does.</summary>
    public bool TryGetProgressIndexWithEndIndex(int stageIndex, out int progressIndex) => TryFind(pair => pair.endIndex == stageIndex, out progressIndex);

    /// <summary>The record that this stage belongs to; -1 when it belongs to none.</summary>
    public bool TryGetProgressIndexWithIncluded(int stageIndex, out int progressIndex) =>
        TryFind(pair => pair.startIndex <= stageIndex && stageIndex <= pair.endIndex, out progressIndex);

    private bool TryFind(Predicate<(int startIndex, int endIndex)> which, out int progressIndex) =>
        (progressIndex = Array.FindIndex(indexPairs ?? [], which)) >= 0;
}
