namespace Tovana.Modules.Common.Krunet;

/// <summary>
/// A friend feels something, and needs an answer. The child hears the answers one by one and taps the one that helps; the friend's face replies to each.
/// </summary>
public partial class FriendQuiz : KrunetBaseSocialClickStage
{
    private const float PraiseSeconds = 0.6f, FadeSeconds = 0.3f, SecondsUntilAlone = 0.75f, SecondsToThink = 0.5f, AppearSeconds = 0.7f;
    private const int MissesBetweenPraise = 3;


    /// <summary>Whether the question was told again, with its answers.</summary>
    private bool _isRepeated;

    /// <summary>Who needs help. Its face is seen all the time.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>How it feels until it is helped.</summary>
    public Mood mood;

    /// <summary>What it does meanwhile. Who sits on the ground stays there until it is helped.</summary>
    public string rest = "idle";

    /// <summary>How it feels when it says thanks. Whoever is still in trouble has no reason to smile.</summary>
    public Mood moodAfter = Mood.Glad;

    /// <summary>The key of what is heard from it now and then while the child thinks: an effect, or a cry of its own.</summary>
    public string sigh = "";

    /// <summary>What the friend tells first, what is asked then, and what the friend says in the end. Whoever hesitates is asked again.</summary>
    public string story = "", question = "", thanks = "";

    /// <summary>Shows what the friend talks about.</summary>
    public Node? bubble;

    /// <summary>Whether the answers change places in every play, and with them the order in which they are told. Friends who are there stay where they are.</summary>
    public bool shuffles = true;

    /// <summary>Whether every answer is right. The reply then tells what comes of the one that was chosen.</summary>
    public bool isFree;

    /// <summary>Whether the chosen answer is said, with <see cref="SayAnswer"/>.</summary>
    protected virtual bool SaysAnswer => false;

    /// <summary>What is heard when the right answer is chosen, when the bubble appears, and when answers do.</summary>
    protected virtual string RightEffect => FriendQuiz_SoundKey.success02;
    protected virtual string TopicEffect => FriendQuiz_SoundKey.mn401_03_number;
    protected virtual string AnswerEffect => FriendQuiz_SoundKey.mo523_01_smalldrop;

    /// <summary>Whether all answers come with the question, and are told behind it to whoever still thinks; else each comes with its words.</summary>
    protected virtual bool ComeWithQuestion => false;

    /// <summary>The same where they come after it.</summary>
    protected virtual bool ComeTogether => ComeWithQuestion;

    /// <summary>Whether the other answers go as soon as the right one is chosen; else the lecture lets them go.</summary>
    protected virtual bool OthersGoAtOnce => !notQuizItemFadeOn;

    /// <summary>The key of what the friend says to a wrong answer.</summary>
    protected virtual string ReplyTo(ToldAnswer wrong) => wrong.reply;

    /// <summary>Whether the question follows the reason of a wrong answer; a reason may ask it already.</summary>
    protected virtual bool AsksAgainAfter(string reply) => false;

    public override int GetAnswer() => isFree ? currentClickItem?.index ?? 0 : base.GetAnswer();

    protected override IEnumerable<Move> NextMoves() => isFree ? quizItemObjList.Select(static item => new Move.Tap(item.Node)) : base.NextMoves();

    protected override bool IsHeardOut(BaseClickItem item) => SaysAnswer && SoundLoader.IsSaying(((ToldAnswer)item).told);

    protected override void Init()
    {
        base.Init();
        friend.Feel(mood);
        friend.State.Set(0, rest, loop: true);
        successParticle = Node.Effect(Particles.Stars, order: 60);
        if (bubble is not null)
            bubble.IsSwitchedOn = false;
        if (shuffles && !notQuizItemFadeOn)
            Shuffle();
    }

    private void Shuffle()
    {
        var places = quizItemObjList.ConvertAll(static item => item.Node.LocalPosition);
        quizItemObjList.ExListShuffle();
        foreach (var (item, place) in quizItemObjList.Zip(places))
            item.Node.LocalPosition = place;
    }

    protected sealed override async Task Run()
    {
        await Tell();
        await AskForAnswer();
        if (sigh.Length > 0)
            await Sigh(() =>
            {
                if (currentClickItem?.index != GetAnswer())
                    SighOnce();
            });
    }

    /// <summary>It is heard while the child thinks.</summary>
    protected virtual void SighOnce() => SoundLoader.PlaySfxFromKey(sigh);

    /// <summary>Asks the question, and tells all answers. Where nobody has to hear what they are, the child may choose with its first word.</summary>
    protected async Task AskForAnswer()
    {
        if (ComeTogether)
        {
            if (!ComeWithQuestion)
                await AskQuestion();
            SoundLoader.PlaySfxFromKey(AnswerEffect);
            foreach (var answer in quizItemObjList)
            {
                Bring(answer);
                answer.Node.PopUp(AppearSeconds);
            }
            GoOn(ComeWithQuestion ? AskAndTell : TellAnswers).Forget();
            OpenTurn(question);
            return;
        }
        if (quizItemObjList.TrueForAll(static item => ((ToldAnswer)item).told.Length == 0))
            BeginTask(question);
        else
            await AskQuestion();
        await QuizPlay(AnswerEffect, question);
    }

    private async Task AskAndTell()
    {
        await Say(question);
        await TellAnswers();
    }

    /// <summary>Tells all answers, when they are there.</summary>
    protected virtual async Task TellAnswers()
    {
        foreach (var (i, answer) in quizItemObjList.Index())
        {
            answer.NoReactionGuideOn(true);
            await Say(GetQuizNarrName(i));
        }
    }

    /// <summary>Asks the question; then the answers come.</summary>
    protected virtual Task AskQuestion() => Say(question);

    protected override string GetQuizNarrName(int quizIndex) => ((ToldAnswer)quizItemObjList[quizIndex]).told;

    /// <summary>What happens before the question.</summary>
    protected virtual async Task Tell()
    {
        await ShowTopic();
        if (rest == "idle")
            friend.State.PlayOnce("talk");
        await Say(story);
    }

    /// <summary>The bubble appears. The friend speaks when this ends.</summary>
    protected virtual Task ShowTopic()
    {
        if (bubble is not null)
        {
            bubble.IsSwitchedOn = true;
            SoundLoader.PlaySfxFromKey(TopicEffect);
            Appear(bubble);
        }
        return Task.CompletedTask;
    }

    /// <summary>What comes of the right answer, before the friend says thanks.</summary>
    protected virtual Task Help(Node answer)
    {
        BeHelped();
        // Whoever is only comforted doesn't jump for joy.
        if (rest == "idle")
            friend.State.PlayOnce(moodAfter == Mood.Glad ? "correct" : "nod");
        return Praise(answer);
    }

    /// <summary>Says the answer that was chosen. Whoever chose it while it was told hears it out, and not from its beginning.</summary>
    protected Task SayAnswer()
    {
        var told = ((ToldAnswer)currentClickItem!).told;
        return SoundLoader.IsSaying(told) ? SoundLoader.Quiet(Visit) : Say(told);
    }

    /// <summary>It feels better now. As long as somebody beside it is in trouble, it isn't glad yet.</summary>
    protected void BeHelped() =>
        friend.Feel(moodAfter == Mood.Glad && Node.FindAll<SkeletonRenderer>(Among.Active).Any(other => other != friend && other.IsInTrouble()) ? Mood.Concerned : moodAfter);

    /// <summary>Nobody needs to think of the trouble any more: there is the answer. It comes to the middle when the others have gone.</summary>
    protected async Task Praise(Node answer)
    {
        bubble?.ExFadeActive(false, FadeSeconds);
        if (targetScale > 1)
        {
            await Pause(SecondsUntilAlone);
            BringToMiddle(answer);
        }
        answer.Pulse();
        await Pause(PraiseSeconds);
    }

    protected sealed override async Task SuccessOnCoroution()
    {
        SoundLoader.PlaySfxFromKey(RightEffect);
        await base.SuccessOnCoroution();
        if (OthersGoAtOnce)
            HideOthers();
        await Help(currentClickItem!.Node);
        if (isFree)
            await Say(((ToldAnswer)currentClickItem!).reply);
        BeHelped();
        await Say(thanks);
        await GoOn();
    }

    /// <summary>What comes after the thanks: the end, unless there is more to ask.</summary>
    protected virtual Task GoOn()
    {
        StageClear();
        return Task.CompletedTask;
    }

    protected override async Task FailOnCoroution()
    {
        SoundLoader.PlaySfxFromKey(FriendQuiz_SoundKey.ld401_03_fail);
        await base.FailOnCoroution();
        if (rest == "idle")
            friend.State.PlayOnce("wrong");
        var reply = ReplyTo((ToldAnswer)currentClickItem!);
        await Reply(async () =>
        {
            await Say(reply);
            // After every third mistake the child is encouraged instead.
            if (!AsksAgainAfter(reply) || Misses % MissesBetweenPraise == 0)
                return;
            await Pause(SecondsToThink);
            await Say(question);
        });
        if (FailGuidOnCheck())
            await ShowAnswer();
    }

    /// <summary>Answers a touch on what is no answer, unless somebody says something new: says why, and asks again.</summary>
    /// <param name="why">The key of the reason, if there is one. Whoever touches it again meanwhile hears the question next.</param>
    protected void AskAgain(Node touched, string why = "")
    {
        touched.Pulse();
        SoundLoader.PlaySfxFromKey(AnswerEffect);
        var isTold = why.Length > 0 && SoundLoader.IsSaying(why);
        // A touch has ended the hint already, but its last sentence goes on.
        var isRepeated = why.Length > 0 && _isRepeated
            && (SoundLoader.IsSaying(question) || quizItemObjList.Exists(static item => SoundLoader.IsSaying(((ToldAnswer)item).told)));
        if (SoundManager.Instance.IsPlayingNar && !isTold && !isRepeated)
            return;
        NoReactionGuide?.ShowNow(async token =>
        {
            if (why.Length > 0 && !isTold)
                await Remind(why, token);
            await NoActionNarrPlay(token);
        });
    }

    protected override async Task NoActionNarrPlay(CancellationToken token)
    {
        _isRepeated = true;
        await Remind(question, token);
        foreach (var (i, answer) in quizItemObjList.Index())
        {
            if (token.IsCancellationRequested)
                return;
            answer.NoReactionGuideOn(true);
            // An answer without words only shows itself.
            if (GetQuizNarrName(i) is { Length: > 0 } told)
                await Remind(told, token);
        }
    }
}
