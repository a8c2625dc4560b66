namespace Tovana.Modules.Common.Krunet;

/// <summary>A quiz whose answers are there to be tapped.</summary>
/// <typeparam name="T">What they are.</typeparam>
public abstract class KrunetChoiceStage<T> : KrunetBaseStage, IKnowsNextMoves where T : Component, IAnswer, IOpenFor
{
    /// <summary>The answers.</summary>
    public List<T> quizItemObjList = [];

    /// <summary>Whether a wrong answer shakes its head.</summary>
    public bool failShakeOn = true;

    /// <summary>Whether the answers are there from the beginning.</summary>
    public bool notQuizItemFadeOn;

    /// <summary>What the child chose last.</summary>
    protected T? currentClickItem { get; set; }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? NextMoves() : [];

    /// <summary>What would be right now, in the child's turn.</summary>
    protected virtual IEnumerable<Move> NextMoves() =>
        quizItemObjList.Where(item => item.index == GetAnswer() && item.Node.IsActive && item.IsOpenFor(PointerTargetKind.Tap)).Select(static item => new Move.Tap(item.Node));

    protected override void Init()
    {
        base.Init();
        if (!notQuizItemFadeOn)
            QuizItemObjAllActive(false, 0);
    }

    protected override void EventSet()
    {
        base.EventSet();
        foreach (var item in quizItemObjList)
            item.Tapped += pointer => QuizItemClickOn(pointer, item);
    }

    /// <summary>Lets all answers come or go.</summary>
    protected void QuizItemObjAllActive(bool activeOn, float duration, bool OnCompleteActive = false) =>
        quizItemObjList.ForEach(item => item.ObjActiveOn(activeOn, duration, OnCompleteActive));

    /// <summary>Lets all answers go but the one that the child chose.</summary>
    protected void HideOthers(float duration = 0.5f)
    {
        foreach (var item in quizItemObjList.Where(item => item.index != currentClickItem?.index))
            item.ObjActiveOn(false, duration);
    }

    /// <summary>Lets the answers change places, unseen.</summary>
    protected void ChoiceIconItemRandomSet()
    {
        quizItemObjList.ConvertAll(static item => item.Node).ChangePlaces();
        quizItemObjList.ForEach(static item => item.Node.IsSwitchedOn = false);
    }

    /// <summary>Lets all answers pop up.</summary>
    protected void ChiceIconActiveOn(float duration = 0.5f, float delay = 0.5f)
    {
        foreach (var item in quizItemObjList)
        {
            item.ObjActiveOn(true, 0);
            item.Node.PopUp(duration).After(delay);
        }
    }

    /// <summary>The child taps an answer. Only the first one counts.</summary>
    protected virtual void QuizItemClickOn(PointerEvent pointer, T item)
    {
        if (!Interact!.CanInteract)
            return;
        CloseTurn();
        if (!IsHeardOut(item))
            StopSfxAll();
        quizItemObjList.ForEach(static item => item.NoReactionGuideOn(false));
        currentClickItem = item;
        if (autoAnswerCheck)
            Judge(GetAnswer() == item.index);
    }

    /// <summary>Whether what is being said about an answer goes on when the child taps it.</summary>
    protected virtual bool IsHeardOut(T item) => false;

    protected override async Task FailOnCoroution()
    {
        await base.FailOnCoroution();
        if (failShakeOn && currentClickItem.Alive())
            Logical.LogicalTween.Shakeit(currentClickItem.Node);
    }

    /// <summary>Lets the right answer swell.</summary>
    protected Task ShowAnswer() => Swell(quizItemObjList.Where(item => item.index == GetAnswer()), Visit);
}
