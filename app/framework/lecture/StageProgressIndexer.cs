namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>Says which stages belong to which record of progress: each record reaches from a first to a last stage.</summary>
public readonly record struct StageProgressIndexer(params (int startIndex, int endIndex)[] indexPairs)
{
    public int Length => indexPairs?.Length ?? 0;

    /// <summary>The record that begins with this stage, or -1.</summary>
    public int WithStartIndex(int stageIndex) => Find(pair => pair.startIndex == stageIndex);

    /// <summary>The record that ends with this stage, or -1.</summary>
    public int WithEndIndex(int stageIndex) => Find(pair => pair.endIndex == stageIndex);

    /// <summary>The record that this stage belongs to, or -1.</summary>
    public int WithIncluded(int stageIndex) => Find(pair => pair.startIndex <= stageIndex && stageIndex <= pair.endIndex);

    private int Find(Predicate<(int startIndex, int endIndex)> which) => Array.FindIndex(indexPairs ?? [], which);
}
