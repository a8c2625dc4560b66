using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// Answers to choose from, side by side: numbers, coins, balls. They rise from below; the right one comes to the middle, and the others go. A stage asks
/// for it with <c>await Find(answers)</c>.
/// </summary>
public sealed class AnswerRow : Component
{
    private const float RiseSeconds = 0.5f, Stagger = 0.12f, LeaveSeconds = 0.35f, FadeSeconds = 1, Below = 900;

    private readonly List<(Node Node, Vector3 Place)> _answers = [];
    private readonly Dictionary<Node, Node> _alike = [];

    /// <summary>The answers, from the left.</summary>
    public IReadOnlyList<Node> Answers => _answers.ConvertAll(static answer => answer.Node);

    public Func<Node, bool> IsRight { get; private set; } = static _ => false;

    /// <summary>Whether the wrong ones fade where they stand, and don't sink.</summary>
    public bool OthersFade { get; set; }

    /// <summary>Takes things as answers, and hides them until they rise. Each gets its place in the row, another one in every play.</summary>
    /// <param name="apart">The distance from one to the next.</param>
    public void Set(IEnumerable<Node> answers, float apart, Func<Node, bool> isRight)
    {
        IsRight = isRight;
        _answers.Clear();
        var all = answers.ToArray();
        all.ExListShuffle();
        foreach (var (i, answer) in all.Index())
        {
            answer.SetParent(Node, keepWorldPlace: false);
            _answers.Add((answer, new((i - ((all.Length - 1) / 2f)) * apart, 0, 0)));
            answer.LocalPosition = _answers[i].Place - new Vector3(0, Below, 0);
        }
    }

    /// <summary>What the child can touch: the answers, and what was said to be the same.</summary>
    internal IReadOnlyList<Node> Touched => [.. Answers, .. _alike.Keys];

    /// <summary>Says that something that is seen already means this answer, too: a number in the sum, say.</summary>
    public void Same(Node thing, Node answer) => _alike[thing] = answer;

    internal Node AnswerOf(Node touched) => _alike.GetValueOrDefault(touched, touched);

    /// <summary>They rise one after the other; ends when all stand.</summary>
    public Task Rise() =>
        Task.WhenAll(_answers.Select((answer, i) => answer.Node.MoveLocalTo(answer.Place, RiseSeconds).After(i * Stagger).Ease(Ease.OutBack).Finished(Lifetime.Token)));

    /// <summary>The right one has been found.</summary>
    public void Take(Node right)
    {
        foreach (var (answer, place) in _answers)
            if (answer == right)
                answer.MoveLocalTo(Vector3.Zero, RiseSeconds).Ease(Ease.OutBack);
            else if (OthersFade)
                answer.ExFadeTo(0, FadeSeconds);
            else
                answer.MoveLocalTo(place - new Vector3(0, Below, 0), LeaveSeconds).Ease(Ease.InBack);
    }
}
