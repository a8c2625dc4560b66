using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// Answers to choose from, side by side: numbers, coins, balls. They rise from below and take taps once they stand. A wrong one shakes its
/// head; the right one comes to the middle, and the others go. An idle child is shown the right one.
/// </summary>
public sealed class AnswerRow : Component, IKnowsNextMoves
{
    private const float RiseSeconds = 0.5f, Stagger = 0.12f, LeaveSeconds = 0.35f, Below = 900;

    private readonly List<(Node Node, Vector3 Place)> _answers = [];
    private Func<Node, bool> _isRight = static _ => false;

    /// <summary>Told of each answer, and whether it is right.</summary>
    public event Action<Node, bool>? Answered;

    /// <summary>Whether they wait for a tap.</summary>
    public bool IsOpen { get; private set; }

    private Interact? Gate => Interact.Above(Node);

    /// <summary>Takes things as answers, and hides them until they rise. Each gets its place in the row, another one in every play.</summary>
    /// <param name="apart">The distance from one to the next.</param>
    public void Set(IEnumerable<Node> answers, float apart, Func<Node, bool> isRight)
    {
        (_isRight, IsOpen) = (isRight, false);
        _answers.Clear();
        var all = answers.ToArray();
        all.ExListShuffle();
        foreach (var (i, answer) in all.Index())
        {
            answer.SetParent(Node, keepWorldPlace: false);
            _answers.Add((answer, new((i - ((all.Length - 1) / 2f)) * apart, 0, 0)));
            answer.LocalPosition = _answers[i].Place - new Vector3(0, Below, 0);
            answer.GetOrAdd<ClickableObject>();
            var touch = answer.Get<ClickableObject>()!;
            touch.ClickPredicate -= MayAnswer;
            touch.ClickPredicate += MayAnswer;
            touch.OnClick -= Answer;
            touch.OnClick += Answer;
        }
    }

    /// <summary>They rise one after the other; ends when all stand.</summary>
    public async Task Rise()
    {
        await Task.WhenAll(_answers.Select((answer, i) => answer.Node.MoveLocalTo(answer.Place, RiseSeconds).After(i * Stagger).Ease(Ease.OutBack).Finished(Lifetime.Token)));
        IsOpen = true;
    }

    /// <summary>Says the question again to a child who hesitates, while all answers swell.</summary>
    public async Task Remind(string questionKey, CancellationToken token)
    {
        await Wait.While(static () => SoundManager.Instance.IsPlayingNar, token);
        SoundLoader.PlayFromKey(questionKey);
        using var guide = new ScaleGuide(_answers.Select(static answer => answer.Node), 1.1f);
        await guide.Start(token);
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        IsOpen && _answers.Find(answer => _isRight(answer.Node)).Node is { } right ? [new Move.Tap(right)] : [];

    private bool MayAnswer(PointerEvent pointer, ClickableObject answer) => IsOpen && Gate is null or { CanInteractAndNotInteracting: true };

    private void Answer(PointerEvent pointer, ClickableObject touched)
    {
        var answer = touched.Node;
        var isRight = _isRight(answer);
        Gate?.ClickInteraction();
        if (isRight)
            Choose(answer);
        else
            answer.SayNo();
        Answered?.Invoke(answer, isRight);
    }

    private void Choose(Node right)
    {
        IsOpen = false;
        foreach (var (answer, place) in _answers)
            if (answer == right)
                answer.MoveLocalTo(Vector3.Zero, RiseSeconds).Ease(Ease.OutBack);
            else
                answer.MoveLocalTo(place - new Vector3(0, Below, 0), LeaveSeconds).Ease(Ease.InBack);
    }
}
