namespace Tovana.Contents.Math.MO686;

/// <summary>All sums that a walk may ask for.</summary>
public sealed class MO686_QuizData(IReadOnlyList<MO686_QuizInfo> infos)
{
    /// <summary>The kinds of sums, in their order.</summary>
    public IReadOnlyList<string> Keys { get; } = [.. infos.Select(static info => info.key).Distinct()];

    /// <summary>
    /// Draws so many sums of each kind. Those that don't suit what has been chosen are left out, as long as there are others.
    /// </summary>
    public IReadOnlyList<MO686_QuizInfo> GetInfos(IReadOnlyDictionary<string, int> lengths, Func<IReadOnlyList<MO686_QuizInfo>, MO686_QuizInfo, bool> predicate)
    {
        var chosen = new List<MO686_QuizInfo>();
        foreach (var key in Keys)
            for (var i = 0; i < lengths[key]; i++)
            {
                MO686_QuizInfo[] all = [.. infos.Where(info => info.key == key)];
                MO686_QuizInfo[] suited = [.. all.Where(info => predicate(chosen, info))];
                chosen.Add(Game.Current.Random.Pick(suited.Length > 0 ? suited : all));
            }
        return chosen;
    }
}
