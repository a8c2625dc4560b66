namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Wrong answers: how they are counted, told and helped.</content>
public partial class StageBase
{
    /// <summary>Tells the reason of a mistake that has counted already.</summary>
    internal Task Explain(string line, bool needsHelp) => Explain(() => SayReason(line), needsHelp);

    private async Task Explain(Func<Task> reason, bool needsHelp)
    {
        try
        {
            await Reply(async () =>
            {
                await SoundLoader.Quiet(Ending);
                await reason();
            });
        }
        catch (OperationCanceledException) when (needsHelp && Mistakes > 0 && !Visit.IsCancellationRequested)
        {
            // Whoever errs on and on, and listens to nobody, needs the hand all the more.
        }
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    /// <summary>Whether mistakes are written into the child's record. Where a lecture only practices, they bring help, and are forgotten.</summary>
    protected virtual bool KeepsMistakes => true;

    /// <summary>The wrong answers to the present question.</summary>
    public int Misses => shareData?.MindSet?.FailCnt ?? StageResult?.wrongCount.Value ?? 0;

    /// <summary>Whether the last mistake was one after which the child is shown the right answer: the sixth in this stage, the ninth, the twelfth.</summary>
    protected bool NeedsHelp { get; private set; }

    /// <summary>
    /// Counts a wrong answer. Unless the lecture has a line of its own, the child hears what it has chosen, and after every third one it is
    /// encouraged. True when it needs stronger help, whatever it got right between its mistakes.
    /// </summary>
    public bool Miss()
    {
        CutTask();
        CountMiss();
        Hush(isWrong: true);
        Explain(Misses).Forget();
        return NeedsHelp = MindSet.NeedsHelp(Misses);
    }

    /// <summary>Whoever has answered needs the task no more, nor what was said about the answer before.</summary>
    /// <param name="isWrong">Whether the child hears next why: then nothing else that was said before the answer goes on.</param>
    private void Hush(bool isWrong = false)
    {
        var sound = SoundManager.Instance;
        var isOver = sound.Purpose switch
        {
            Purpose.Reminder or Purpose.Outdated => true,
            Purpose.Comment => !sound.HasJustBegun,
            Purpose.RemarkBefore => isWrong,
            _ => false,
        };
        if (isOver || (sound.Line is { } line && IsTask(line.Name)))
            SoundLoader.StopNarration();
    }

    /// <summary>Notes what has just begun is said for; gives its length, which is 0 where nothing is heard.</summary>
    private static float SaidAs(Purpose purpose, float seconds)
    {
        if (seconds > 0)
            SoundManager.Instance.Purpose = purpose;
        return seconds;
    }

    /// <summary>The child touches something, or takes it in hand.</summary>
    private void RememberLine()
    {
        if (SoundManager.Instance is { IsPlayingNar: true, HasJustBegun: false, Purpose: Purpose.Remark } sound)
            sound.Purpose = Purpose.RemarkBefore;
    }

    /// <summary>Only counts a wrong answer: the lecture says and shows all that there is to say about it.</summary>
    protected void CountMiss()
    {
        (_slips, _strays) = (0, 0);
        SoundLoader.Miss(_task);
        StageResult?.AddWrongCount();
        if (shareData?.MindSet is { } mindSet)
            mindSet.FailCnt++;
    }

    /// <summary>So long nothing can be taken after <see cref="MissAndHelp()"/>: mostly until what was wrong is back at home.</summary>
    protected virtual float SecondsUntilBack => 0;

    /// <summary>Counts a wrong answer, and lets the hand do what is right for a child who needs stronger help.</summary>
    public void MissAndHelp() => Help(Miss() || Misses == firstHelp).Forget();

    private async Task Help(bool needsHelp)
    {
        if (SecondsUntilBack > 0)
            await CloseFor(SecondsUntilBack);
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    /// <summary>Answers a mistake with a sound and a friend who is sad, counts it, and helps.</summary>
    /// <param name="line">The key of what is said, unless somebody speaks already.</param>
    public void MissAndHelp(string soundKey, ISkeletonView friend, string line = "")
    {
        SoundLoader.PlaySfxFromKey(soundKey);
        friend.State.PlayOnce("wrong");
        MissAndHelp();
        SoundLoader.PlayFromKeyIfNonePlaying(line);
    }

    /// <summary>True when there is a line for this many wrong answers.</summary>
    private bool Encourage(int misses) => shareData?.MindSet is { } mindSet && SaidAs(Purpose.Comment, mindSet.PlayFailSound(misses)) > 0;

    /// <summary>Says why the last answer was wrong, and then encourages, as long as the child hasn't answered again.</summary>
    private async Task Explain(int misses)
    {
        var tries = StageResult?.tryCount.Value;
        var (task, choice) = (SoundLoader.TextOf(_task), Interact?.Take());
        var reason = choice is null ? "" : _wrongAnswer.Explain(choice, task, AskedSum);
        if (reason.Length > 0)
            await SoundLoader.Learn([(reason, reason)]);
        // Whoever hasn't heard the task out needs all of it, and once is enough.
        else if (choice is { IsBeside: true } && double.IsFinite(_toldAt))
            reason = RestOf(_task) ?? await SoundLoader.EndOf(_task);
        else
            reason = RestOf(_task) ?? _task;
        // As long as the turn is closed, the lecture may tell a reason of its own. Naming what was chosen is none.
        var isTold = false;
        do
        {
            await Wait.NextFrame(Visit);
            if (SoundManager.Instance is { IsPlayingNar: true } sound && !IsNamed())
                (isTold, sound.Purpose) = (true, IsLast() && sound.Purpose == Purpose.Remark ? Purpose.Comment : sound.Purpose);
            HearTask();
        }
        while (IsLast() && Interact is { CanInteract: false });
        await Pause(SecondsBeforeReason);
        while (IsWaiting() && (Game.Input.IsDown() || (SoundManager.Instance.IsPlayingNar && IsNamed())))
            await Wait.NextFrame(Visit);
        if (reason.Length > 0 && IsWaiting() && !isTold && !SoundManager.Instance.IsPlayingNar)
            SaidAs(Purpose.Reminder, SoundLoader.SayInFull(reason));
        for (var calm = 0f; calm < SecondsOfCalm && IsWaiting(); calm = IsCalm() ? calm + Game.Clock.Step : 0)
        {
            await Wait.NextFrame(Visit);
            HearTask();
        }
        if (!IsWaiting())
            return;
        // Whoever never lets a long task be said to its end is encouraged, too.
        if (!Encourage(misses) && Game.Clock.Time < _toldAt)
            AskAgain();

        // Whoever has just heard the task with the reason needn't hear it once more.
        void HearTask()
        {
            if (SoundLoader.IsSaying(_task))
                _toldAt = double.IsPositiveInfinity(_toldAt) ? 0 : _toldAt;
        }

        bool IsNamed() => SoundManager.Instance.Line is { } line && choice?.IsNamed(line.Name) == true;

        bool IsLast() => StageResult?.tryCount.Value == tries && !IsCompleted;

        // Many lectures count a right answer only after all that follows it. They close the turn at once.
        bool IsWaiting() => IsLast() && Interact is not { CanInteract: false };

        bool IsCalm() => !SoundManager.Instance.IsPlayingNar && Interact is not { IsInteracting: true } && !Game.Input.IsDown();
    }
}
