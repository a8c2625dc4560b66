namespace Tovana.Contents.Social.SE412.Scripts;

/// <summary>The child has seen what is in a box. A friend only sees what is painted on it: what does he think?</summary>
public sealed class SE412_Stage : FriendQuiz, IShowsOnCard
{
    private const float LookSeconds = 1, FadeSeconds = 0.5f, Outside = 1200, Beside = 400, UnseenSeconds = 1, SecondsBetween = 0.5f;

    private bool _isOpen, _hasSeen;

    public SurpriseBox boxItem = null!;

    /// <summary>The <see cref="IAnswer.index"/> of what the friend thinks of.</summary>
    public int quiz_1_answerIndex;

    /// <summary>The keys of the line that asks for a touch on the box, of what the friend says when he looks in and when he comes, and of the question about him.</summary>
    public string touch = "", surprise = "", comes = "", friendsQuestion = "", friendsAnswer = "";

    /// <summary>Why pictures don't show what the friend thinks of, by their index.</summary>
    public Dictionary<int, string> friendsReplies = [];

    Node IShowsOnCard.OnCard => Node;

    /// <summary>Once it was opened, the box is no answer, though it is as large as the pictures.</summary>
    protected override IEnumerable<Node> Choices => _isOpen ? quizItemObjList.Select(static item => item.Node) : [];

    protected override bool ComeWithQuestion => true;

    protected override IEnumerable<Move> NextMoves() => _isOpen ? base.NextMoves() : [new Move.Tap(boxItem.Node)];

    protected override void Init()
    {
        base.Init();
        friend.Node.LocalPosition -= new Vector3(Outside, 0, 0);
        WhenTapped(boxItem.Node, () =>
        {
            // Whoever wants to look once more is asked what it has seen; of the friend it is only asked again.
            if (_isOpen)
            {
                AskAgain(boxItem.Node, _hasSeen ? "" : SE412_SoundKey.remember);
                return;
            }
            _isOpen = true;
            SoundLoader.StopNarration();
            Interact!.ClickInteraction();
            CloseTurn();
        });
    }

    protected override async Task Tell()
    {
        await Pause(LookSeconds);
        TellAndAsk(story, touch);
        ShowHow();
        await Wait.Until(() => _isOpen, Visit);
        await boxItem.Show(Visit);
        await Pause(LookSeconds);
        await boxItem.Hide(Visit);
        await Pause(SecondsBetween);
    }

    // Nobody is asked about what it hasn't seen yet.
    protected override Task NoActionNarrPlay(CancellationToken token)
    {
        if (_isOpen)
            return base.NoActionNarrPlay(token);
        boxItem.Node.Pulse(times: 2);
        return Remind(touch, token);
    }

    protected override async Task Help(Node answer)
    {
        answer.Pulse();
        if (!_hasSeen)
        {
            await boxItem.Show(Visit);
            return;
        }
        friend.State.PlayOnce("correct");
        SoundLoader.PlaySfxFromKey(SE412_SoundKey.glad);
        await Pause(SecondsBetween);
        await Say(friendsAnswer);
        answer.ExFadeActive(false, FadeSeconds);
        await friend.Go(friend.Node.Position with { X = boxItem.Node.Position.X - Beside }, Gait.Walk, Visit);
        await boxItem.Show(Visit);
        SoundLoader.PlaySfxFromKey(SE412_SoundKey.laugh);
        friend.State.PlayOnce("surprise");
    }

    protected override async Task GoOn()
    {
        if (_hasSeen)
        {
            if (!IsLastStage)
                await Leave();
            StageClear();
            return;
        }
        Hit();
        _hasSeen = true;
        QuizItemObjAllActive(false, FadeSeconds);
        await boxItem.Hide(Visit);
        (answerIndex, question, thanks) = (quiz_1_answerIndex, friendsQuestion, surprise);
        foreach (var item in quizItemObjList.Cast<ToldAnswer>())
            item.reply = friendsReplies.GetValueOrDefault(item.index, "");
        friend.Feel(Mood.Calm);
        var arrival = friend.GoBy(Outside, Gait.Run, Visit);
        await Pause(UnseenSeconds);
        await Say(comes);
        await Say(question);
        await arrival;
        friend.LookAt(boxItem.Node);
        QuizItemObjAllActive(true, FadeSeconds);
        GiveTurn();
    }

    /// <summary>The friend runs off again, and the box goes with what was in it.</summary>
    private Task Leave()
    {
        boxItem.Node.ExFadeActive(false, FadeSeconds);
        return friend.GoBy(-Outside, Gait.Run, Visit);
    }
}
