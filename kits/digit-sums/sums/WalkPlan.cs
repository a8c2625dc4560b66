namespace Tovana.Modules.DigitSums;

/// <summary>
/// The sums of a walk: three kinds, each once in a row and once in a column, and nothing is carried or borrowed. Every second walk
/// has one more column of what was hardest before, in place of an easy row.
/// </summary>
public sealed class WalkPlan : SumPlan
{
    private const string Row = "-1", Column = "-2";
    private const int LeastOfSign = 2;

    private readonly MO686_QuizData _sums;
    private readonly bool _variesOnes, _mixesSigns;
    private IReadOnlyList<MO686_QuizInfo> _walk = [];

    /// <param name="signs">"+", "-" or both.</param>
    /// <param name="variesOnes">Whether two numbers of a sum seldom end in the same digit.</param>
    public WalkPlan(string signs, bool variesOnes = false) =>
        (_sums, _variesOnes, _mixesSigns) = (new([.. from kind in "ABC" from level in new[] { Row, Column } from sign in signs from sum in Sums(kind, sign) select new MO686_QuizInfo($"{kind}{level}", sum, level == Column)]), variesOnes, signs.Length > 1);

    public override int Count => _sums.Keys.Count;

    public override IReadOnlyList<MO686_QuizInfo> Next() => _walk = _sums.GetInfos(Lengths(Load()), Suits);

    public override void Finish(IReadOnlyList<bool> results) =>
        SaveUtils.SaveInLecture(new MO686_SaveData((Load()?.LectureCompleteCount ?? 0) + 1, [.. _walk.Zip(results).Select(static sum => new MO686_SaveInfo(sum.First.key, !sum.Second))]));

    /// <summary>How many sums of each kind the next walk has.</summary>
    public Dictionary<string, int> Lengths(MO686_SaveData? last)
    {
        var lengths = _sums.Keys.ToDictionary(static key => key, static _ => 1);
        if (last is not { LectureCompleteCount: var walks, infos: { } infos } || walks % 2 == 0 || infos.Length != Count || infos.Any(info => !lengths.ContainsKey(info.key)))
            return lengths;
        var played = _sums.Keys.ToDictionary(static key => key, key => infos.Count(info => info.key == key));
        var fails = _sums.Keys.ToDictionary(static key => key, key => infos.Count(info => info.key == key && info.isFail));
        string[] withRow = [.. _sums.Keys.Where(key => played[key[0] + Row] > 0)];
        if (withRow.Length == 0)
            return lengths;
        var hard = Game.Current.Random.Pick([.. _sums.Keys.Where(key => fails[key] == fails.Values.Max())]);
        var easy = Game.Current.Random.Pick([.. withRow.Where(key => fails[key] == withRow.Min(other => fails[other]))]);
        played[hard[0] + Column]++;
        played[easy[0] + Row]--;
        return played;
    }

    /// <summary>All sums of a kind: 28 - 5, 68 - 30 or 47 - 12.</summary>
    private static IEnumerable<string> Sums(char kind, char sign) =>
        from first in Enumerable.Range(11, 88)
        from second in kind switch { 'A' => Enumerable.Range(1, 9), 'B' => Enumerable.Range(1, 8).Select(static ten => ten * 10), _ => Enumerable.Range(11, 78).Where(static number => number % 10 > 0) }
        let sum = new MO686_QuizInfo("", $"{first} {sign} {second}", false)
        where first % 10 > 0 && !sum.CrossesTen && sum.Answer is > 10 and < 100
        select sum.expression;

    private static MO686_SaveData? Load() => SaveUtils.LoadFromLecture<MO686_SaveData>();

    /// <summary>None comes twice, and of two signs each comes at least twice. Where ones shall vary, only one sum of a kind has the same in both numbers.</summary>
    private bool Suits(IReadOnlyList<MO686_QuizInfo> chosen, MO686_QuizInfo candidate)
    {
        var kin = chosen.Where(info => info.key[0] == candidate.key[0]).ToArray();
        return !Array.Exists(kin, info => info.expression == candidate.expression)
            && !(_mixesSigns && chosen.Count(info => info.IsPlus == candidate.IsPlus) >= Count - LeastOfSign)
            && !(_variesOnes && HasEqualOnes(candidate) && Array.Exists(kin, HasEqualOnes));

        static bool HasEqualOnes(MO686_QuizInfo info) => info.Numbers[0] % 10 == info.Numbers[1] % 10;
    }
}
