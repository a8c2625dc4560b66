namespace Tovana.Contents.Math.MO671.Scripts;

/// <summary>
/// Draws sums of many kinds. The next game has one more of the type that was hardest for this child, and one less of the easiest; when
/// nothing has changed for a while, it begins anew with the usual ones.
/// </summary>
/// <param name="kinds">All kinds; their types are numbered from 1.</param>
/// <param name="usual">How many sums of each type a game has at first.</param>
public sealed class MO671_DataManager(IReadOnlyList<TypeData> kinds, params IReadOnlyList<int> usual) : SumPlan
{
    private const int MostUnchanged = 4, MostDraws = 20;

    private SaveData? _run;

    public override int Count => usual.Sum();

    public override IReadOnlyList<MO686_QuizInfo> Next()
    {
        _run ??= Load();
        _run = _run is null ? New([], 0) : Change(_run, ResetDataIndex(_run));
        SaveUtils.SaveInLecture(_run);
        var drawn = new List<(int Kind, int[] Numbers)>();
        foreach (var kind in _run.currentIndexList)
            drawn.Add((kind, Draw(kind, drawn)));
        return [.. drawn.Select(sum => MO686_QuizInfo.Of($"{kinds[sum.Kind].typeNumber}", kinds[sum.Kind].isPlus, !kinds[sum.Kind].isHorizontal, sum.Numbers))];
    }

    public override void SetSuccessData(int index, bool successOn)
    {
        _run!.currentSuccessList[index] = successOn;
        SaveUtils.SaveInLecture(_run);
    }

    /// <summary>How many sums of each type the next game shall have.</summary>
    public int[] ResetDataIndex(SaveData run)
    {
        var results = run.currentIndexList.Zip(run.currentSuccessList).ToLookup(sum => kinds[sum.First].typeNumber - 1, static sum => sum.Second);
        int[] counts = [.. usual.Select((_, type) => results[type].Count())];
        if (counts.Contains(0))
            return counts;
        float[] shares = [.. counts.Select((count, type) => results[type].Count(static isRight => isRight) / (float)count)];
        var hardest = Array.LastIndexOf(shares, shares.Min());
        int[] easiest = [.. Enumerable.Range(0, counts.Length).Where(type => shares[type] == shares.Max() && shares[type] > shares.Min())];
        // The only easy type may disappear; of several there is always one left of each.
        if (easiest.Length > 1)
            easiest = [.. easiest.Where(type => counts[type] > 1)];
        if (easiest is [var first, ..])
            (counts[first], counts[hardest]) = (counts[first] - 1, counts[hardest] + 1);
        return counts;
    }

    /// <summary>The run that follows from these counts.</summary>
    public SaveData Change(SaveData run, int[] counts)
    {
        var unchanged = run.beforeResultTypeCntList.SequenceEqual(counts) ? run.allSameCnt + 1 : 0;
        return unchanged == MostUnchanged ? New(run.beforeResultTypeCntList, 0) : Run(counts, counts, unchanged);
    }

    /// <summary>The usual sums.</summary>
    public SaveData New(int[] before, int unchanged) => Run(usual, before, unchanged);

    private SaveData Run(IReadOnlyList<int> counts, int[] before, int unchanged)
    {
        int[] indexes = [.. counts.SelectMany((count, type) =>
        {
            int[] own = [.. Enumerable.Range(0, kinds.Count).Where(kind => kinds[kind].typeNumber == type + 1)];
            return Enumerable.Range(0, count).Select(i => own[i % own.Length]);
        })];
        return new(indexes, [.. indexes.Select(static _ => true)], before, unchanged);
    }

    /// <summary>What was kept by a game with other sums counts as nothing.</summary>
    private SaveData? Load() => SaveUtils.LoadFromLecture<SaveData>() is { currentIndexList: { } indexes, currentSuccessList: { } results, beforeResultTypeCntList: not null } kept
        && indexes.Length == Count && results.Length == Count && indexes.All(kind => kind >= 0 && kind < kinds.Count) ? kept : null;

    /// <summary>Other numbers than before, as far as there are any.</summary>
    private int[] Draw(int kind, List<(int Kind, int[] Numbers)> drawn)
    {
        for (var draws = 1; ; draws++)
        {
            var numbers = kinds[kind].draw();
            if (draws == MostDraws || !drawn.Exists(other => other.Kind == kind && other.Numbers.Order().SequenceEqual(numbers.Order())))
                return numbers;
        }
    }
}
