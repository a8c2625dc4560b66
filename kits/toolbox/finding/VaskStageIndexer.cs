namespace Tovana.VaskLab;

/// <summary>The stages of a lecture in their order, and at which of them the child is.</summary>
public sealed class VaskStageIndexer<T>(IReadOnlyList<T> list) where T : Component
{
    private int _index;

    /// <summary>Finds the children "Stage1", "Stage2" and so on; with two digits "Stage01". One without a stage of the kind gets it.</summary>
    public static VaskStageIndexer<TStage> Create<TStage>(Node parent, int numStages, int stageNameNumberLength) where TStage : Component, new()
    {
        if (stageNameNumberLength is not (1 or 2))
            throw new ArgumentOutOfRangeException(nameof(stageNameNumberLength), stageNameNumberLength, "Stages have one or two digits.");
        var format = stageNameNumberLength == 1 ? "Stage{0}" : "Stage{0:D2}";
        var stages = VaskFinder.ByName(parent, numStages, i => string.Format(System.Globalization.CultureInfo.InvariantCulture, format, i + 1));
        return new([.. stages.Select(static stage => stage.GetOrAdd<TStage>())]);
    }

    public int GetIndex() => _index;

    public VaskStageIndexer<T> SetIndex(int index)
    {
        _index = index;
        return this;
    }

    public void Next() => _index++;

    public bool Has(int index) => index >= 0 && index < list.Count;

    /// <summary>Null outside the list.</summary>
    public T? Get(int index) => Has(index) ? list[index] : null;

    public T? GetCurrent() => Get(_index);

    public T? GetPrev() => Get(_index - 1);

    public T? GetNext() => Get(_index + 1);

    public bool HasNext() => Has(_index + 1);

    public IReadOnlyList<T> GetList() => list;

    public void ForEach(Action<T, int> callback) => list.ExForEach(callback);
}
