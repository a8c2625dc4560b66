namespace Tovana.Modules.Common.Krunet;

/// <summary>
/// A friend feels something, and needs an answer. The child hears the answers one by one and taps the one that helps; the friend's face replies to each.
/// </summary>
public abstract class FriendQuiz : KrunetBaseSocialClickStage
{
    /// <summary>Who needs help. Its face is seen all the time.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>How it feels until it is helped.</summary>
    public Mood mood;

    /// <summary>What it does meanwhile. Who sits on the ground stays there until it is helped.</summary>
    public string rest = "idle";

    /// <summary>What is asked, also of a child who hesitates, and what the friend says in the end.</summary>
    public string question = "", thanks = "";

    // Whoever hesitates hears the question and all answers again: a second guide would talk into that.
    protected FriendQuiz() => useNoReactionGuide = false;

    /// <summary>Lets something be chosen. The right answer has no reply.</summary>
    /// <param name="told">The key of what is said about it.</param>
    /// <param name="reply">The key of what the friend says when it is chosen.</param>
    public void Offer(Node answer, string told, string reply = "")
    {
        var index = quizItemObjList.Count;
        quizItemObjList.Add(answer.Add<ToldAnswer>(item => (item.index, item.told, item.reply) = (index, told, reply)));
        if (reply.Length == 0)
            answerIndex = index;
    }

    /// <summary>The same for pictures, which stand side by side and come one after the other.</summary>
    public void Offer(Vector2 middle, float apart, params IReadOnlyList<(Picture Picture, string Told, string Reply)> answers)
    {
        foreach (var (answer, spot) in answers.Zip(Arrange.Row(answers.Count, apart)))
        {
            var board = Node.Picture(answer.Picture, middle + new Vector2(spot.X, 0), answer.Picture.Size.Y, order: 20).OnPosts();
            Offer(board.Node, answer.Told, answer.Reply);
        }
    }

    protected override void Init()
    {
        base.Init();
        friend.Feel(mood);
        friend.State.Set(0, rest, loop: true);
        successParticle = Node.Effect(Particles.Stars, order: 60);
    }

    protected sealed override async Task Run()
    {
        await Tell();
        await Say(question);
        await QuizPlay(FriendQuiz_SoundKey.mo523_01_smalldrop);
    }

    protected override string GetQuizNarrName(int quizIndex) => ((ToldAnswer)quizItemObjList[quizIndex]).told;

    /// <summary>What has happened, before the question.</summary>
    protected abstract Task Tell();

    /// <summary>What comes of the right answer, before the friend says thanks.</summary>
    protected virtual Task Help(Node answer) => Task.CompletedTask;

    protected sealed override async Task SuccessOnCoroution()
    {
        SoundLoader.PlaySfxFromKey(FriendQuiz_SoundKey.success02);
        await base.SuccessOnCoroution();
        if (!notQuizItemFadeOn)
            HideOthers();
        await Help(currentClickItem!.Node);
        friend.Feel(Mood.Glad);
        await Say(thanks);
        StageClear();
    }

    protected override async Task FailOnCoroution()
    {
        SoundLoader.PlaySfxFromKey(FriendQuiz_SoundKey.ld401_03_fail);
        await base.FailOnCoroution();
        if (rest == "idle")
            friend.State.PlayOnce("wrong");
        await Say(((ToldAnswer)currentClickItem!).reply);
        if (FailGuidOnCheck())
            await ShowAnswer();
        GiveTurn();
    }

    protected override async Task NoActionNarrPlay(CancellationToken token)
    {
        await Remind(question, token);
        foreach (var (i, answer) in quizItemObjList.Index())
        {
            if (token.IsCancellationRequested)
                return;
            answer.NoReactionGuideOn(true);
            await Remind(GetQuizNarrName(i), token);
        }
        await ShowNextMove(token);
    }
}
