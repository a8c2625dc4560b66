namespace Tovana.Modules.Common.Krunet;

/// <summary>
/// A quiz: it asks, the child answers once or several times in a given order, and each answer is followed by what the lecture makes of it.
/// </summary>
public abstract partial class KrunetBaseStage : StageBase
{
    /// <summary>The characters and other figures.</summary>
    public List<KrunetSpine> spineObjList = [];

    /// <summary>Dims the scene while it shows.</summary>
    public IColored? blackBG;

    /// <summary>The <see cref="IAnswer.index"/> of each right answer, in the order in which they are asked for.</summary>
    public List<int> answerIndexList = [];

    /// <summary>Whether the kit judges the answers; else the lecture does, and calls <see cref="Judge"/>.</summary>
    public bool autoAnswerCheck = true;

    /// <summary>Whether the next <see cref="StopNarrCheck"/> cuts off who speaks.</summary>
    protected bool stopNarr;

    /// <summary>How many answers were right.</summary>
    protected int answerCnt;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        answerCnt = 0;
        base.StartStage(completeCallback);
    }

    /// <summary>The right answer now; -1 when there are no more.</summary>
    public virtual int GetAnswer() => answerCnt >= 0 && answerCnt < answerIndexList.Count ? answerIndexList[answerCnt] : -1;

    /// <summary>The stage's course: what comes first, the question, and then <see cref="GiveTurn"/>.</summary>
    protected abstract override Task Run();

    protected override void OnCreate() => Init();

    /// <summary>Makes the stage ready to be seen. What shall be hidden at first is hidden here.</summary>
    protected virtual void Init()
    {
        Interact!.CanInteract = false;
        blackBG?.ExSetAlpha(0);
        EventSet();
    }

    /// <summary>Listens to whatever the child can touch.</summary>
    protected virtual void EventSet() { }

    /// <summary>Now the child may answer, and gets help when it hesitates.</summary>
    protected void GiveTurn() => OpenTurn();

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await NoActionNarrPlay(token);
        await Hint(token);
    }

    /// <summary>Says the question once more to a child who does nothing; unless the lecture has other words for it, what was said last.</summary>
    protected virtual Task NoActionNarrPlay(CancellationToken token) => RepeatTask(token);

    /// <summary>Ends the child's turn, and goes on with what follows a right or a wrong answer.</summary>
    protected void Judge(bool isRight)
    {
        Interact!.CanInteract = false;
        (isRight ? SuccessOnCoroution() : FailOnCoroution()).Forget();
    }

    /// <summary>What follows a right answer. It ends with <see cref="GiveTurn"/>, or with <see cref="StageClear"/> if <see cref="StageClearCheck"/> says so.</summary>
    protected abstract Task SuccessOnCoroution();

    /// <summary>What follows a wrong answer. The lecture goes on from here, and ends with <see cref="GiveTurn"/>.</summary>
    protected virtual Task FailOnCoroution()
    {
        Miss();
        return Task.CompletedTask;
    }

    /// <summary>Counts right answers; true when there are no more to give.</summary>
    protected virtual bool StageClearCheck(int addCnt = 1) => (answerCnt += addCnt) >= answerIndexList.Count;

    /// <summary>All is answered: the lecture goes on.</summary>
    protected void StageClear()
    {
        Hit();
        CompleteStage();
    }
}
