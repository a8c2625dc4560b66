namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Right and wrong answers.</content>
public partial class StageBase
{
    /// <summary>So long a lecture has time to say a line of its own about a mistake.</summary>
    private const float SecondsToAnswer = 0.25f;

    /// <summary>Encouragement comes when nobody has spoken or touched anything for so long.</summary>
    private const float SecondsOfCalm = 0.8f;

    private readonly WrongAnswer _wrongAnswer = new();
    private string _reason = "";

    /// <summary>Counts a right answer.</summary>
    public void Hit()
    {
        // What was said since a mistake was about it.
        if (StageResult is { consecutiveWrongCount.Value: > 0 })
            SoundLoader.ForgetLine();
        Interact?.Take();
        StageResult?.AddCorrectCount();
    }

    /// <summary>
    /// Counts a wrong answer. Unless the lecture has a line of its own, the child hears what it has chosen, and after every third one it is
    /// encouraged. True when it needs stronger help, whatever it got right between its mistakes.
    /// </summary>
    public bool Miss()
    {
        StageResult?.AddWrongCount();
        if (shareData?.MindSet is { } mindSet)
            mindSet.FailCnt++;
        var misses = shareData?.MindSet?.FailCnt ?? StageResult?.wrongCount.Value ?? 0;
        Explain(misses).Forget();
        return MindSet.NeedsHelp(misses);
    }

    /// <summary>Counts a wrong answer, and lets the hand do what is right for a child who needs stronger help.</summary>
    public void MissAndHelp()
    {
        if (Miss())
            ShowNextMove(Visit).Forget();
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

    /// <summary>Says why the last answer was wrong, and then encourages, as long as the child hasn't answered again.</summary>
    private async Task Explain(int misses)
    {
        var tries = StageResult?.tryCount.Value;
        // Whoever errs again hears about that one.
        if (_reason.Length > 0 && SoundManager.Instance.Line?.Name == _reason)
            SoundLoader.StopNarration();
        var task = SoundLoader.TextOf(_task);
        var reason = _reason = Interact?.Take() is { } choice ? _wrongAnswer.Explain(choice, task) : "";
        if (reason.Length > 0)
            await SoundLoader.Learn([(reason, reason)]);
        else
            (_reason, reason) = (task, _task);
        await Pause(SecondsToAnswer);
        if (reason.Length > 0 && IsLast() && !SoundManager.Instance.IsPlayingNar)
            SoundLoader.PlayFromKey(reason);
        for (var calm = 0f; calm < SecondsOfCalm && IsLast(); calm = IsCalm() ? calm + Game.Clock.Step : 0)
            await Wait.NextFrame(Visit);
        if (IsLast())
            shareData?.MindSet?.PlayFailSound(misses);

        bool IsLast() => StageResult?.tryCount.Value == tries && !IsCompleted;

        // While the turn is closed the lecture still has something to show or to say.
        bool IsCalm() => !SoundManager.Instance.IsPlayingNar && Interact is { CanInteractAndNotInteracting: true } && !Game.Input.IsDown();
    }
}
