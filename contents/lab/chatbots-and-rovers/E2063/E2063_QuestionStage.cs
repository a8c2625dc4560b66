namespace Tovana.Contents.Exp.E2063;

/// <summary>Asks about something that is there already, such as the bars of a graph: the child touches the answer.</summary>
public abstract class E2063_QuestionStage : FennikExpStage, IKnowsNextMoves
{
    private readonly HashSet<Node> _known = [];
    private IReadOnlyList<(Node Thing, string Why)> _answers = [];

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        _answers.Count > 0 && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(_answers[0].Thing)] : [];

    /// <summary>Ends with the right answer.</summary>
    /// <param name="question">The key of what is asked. Whoever waits hears it again.</param>
    /// <param name="right">The answer.</param>
    /// <param name="others">What else can be touched, each with the key of the line that says why it is wrong.</param>
    public async Task Ask(string question, Node right, params IReadOnlyList<(Node Thing, string Why)> others)
    {
        shareData!.MindSet?.Reset();
        foreach (var thing in others.Select(static other => other.Thing).Prepend(right).Where(_known.Add))
            WhenTapped(thing, () => Judge(thing).Forget()).ClickPredicate += (_, _) => _answers.Any(answer => answer.Thing == thing);
        await Say(question);
        _answers = [(right, ""), .. others];
        OpenTurn(question);
        ShowHow();
        await Wait.While(() => _answers.Count > 0, Visit);
    }

    private async Task Judge(Node thing)
    {
        CloseTurn();
        var why = _answers.First(answer => answer.Thing == thing).Why;
        if (why.Length == 0)
        {
            _answers = [];
            SoundLoader.PlaySfxFromKey(E2063_SoundKey.d0262_04_smalldown);
            Hit();
            thing.Pulse();
            return;
        }
        SoundLoader.PlaySfxFromKey(E2063_SoundKey.c0263_11_blockfail);
        thing.SayNo();
        var needsHelp = Miss();
        await Reply(() => Say(why));
        if (needsHelp)
            await ShowNextMove(Visit);
    }
}
