namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>Says which stages belong to which record of progress: each record reaches from a first to a last stage.</summary>
public readonly record struct StageProgressIndexer(params (int startIndex, int endIndex)[] indexPairs)
{
    public int Length => indexPairs?.Length ?? 0;

    /// <summary>The records that begin with this stage, mostly one.</summary>
    public IEnumerable<int> BeginningWith(int stageIndex) => Find(pair => pair.startIndex == stageIndex);

    /// <summary>The records that end with this stage.</summary>
    public IEnumerable<int> EndingWith(int stageIndex) => Find(pair => pair.endIndex == stageIndex);

    /// <summary>Whether this stage belongs to a record.</summary>
    public bool Includes(int stageIndex) => Find(pair => pair.startIndex <= stageIndex && stageIndex <= pair.endIndex).Any();

    /// <summary>Whether a later stage has a record, too.</summary>
    public bool EndsAfter(int stageIndex) => Find(pair => pair.endIndex > stageIndex).Any();

    private IEnumerable<int> Find(Func<(int startIndex, int endIndex), bool> which) =>
        (indexPairs ?? []).Index().Where(pair => which(pair.Item)).Select(static pair => pair.Index);
}
