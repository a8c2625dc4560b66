using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Right and wrong answers.</content>
public partial class StageBase
{
    /// <summary>So long a lecture has time to say a line of its own about a mistake.</summary>
    private const float SecondsToAnswer = 0.25f;

    /// <summary>Encouragement comes when nobody has spoken or touched anything for so long.</summary>
    private const float SecondsOfCalm = 0.8f;

    /// <summary>So long a wrong thing shakes, or glides home.</summary>
    private const float SecondsOfShaking = 0.6f;

    private const int TimesUntilTask = 3;

    private int _earlyMisses;
    private readonly WrongAnswer _wrongAnswer = new();

    /// <summary>Ends with what the child does next. Only what belongs to a <see cref="PlayUntil"/> sees it: whatever else goes on in the stage outlives it.</summary>
    private readonly AsyncLocal<CancellationToken> _ending = new();
    private string _reason = "";

    /// <summary>What the lecture itself has said of the last mistake, or what has encouraged the child then: after a right answer it isn't true any more.</summary>
    private string _comment = "";

    /// <summary>What was being said about the last answer when the child gave the next one.</summary>
    private SoundClip? _cutOff;

    /// <summary>What was being said when the child touched something, or took it in hand. If that is wrong, it hears why, and no more of this.</summary>
    private SoundClip? _before;
    private (string Line, int Times) _told = ("", 0);

    private CancellationToken Ending => _ending.Value is { CanBeCanceled: true } ending ? ending : Visit;

    /// <summary>Plays something that can be cut off: with this token each <see cref="Say"/> and <see cref="Pause"/> in it ends, and nothing comes after it.</summary>
    public async Task PlayUntil(Func<Task> play, CancellationToken token)
    {
        _ending.Value = token;
        await play();
    }

    /// <summary>
    /// Answers a mistake, and opens the turn again as soon as the wrong thing lies still: the child needn't listen to the end. Its next answer cuts the
    /// reply off, with all that was to follow here.
    /// </summary>
    /// <param name="reply">What is seen and said.</param>
    protected Task Reply(Func<Task> reply) => Answer(reply, Pause(SecondsOfShaking));

    /// <summary>
    /// Answers something right after which more is missing. The child can take the next thing at once, and that cuts off what is said, with all that was to
    /// follow here: whatever has to happen in any case waits with <see cref="Visit"/>.
    /// </summary>
    /// <param name="praise">What is seen and said.</param>
    /// <param name="secondsClosed">How long it takes until the next thing can be taken.</param>
    public Task GoOn(Func<Task> praise, float secondsClosed = 0) => Answer(praise, secondsClosed > 0 ? Pause(secondsClosed) : Task.CompletedTask);

    /// <param name="closed">The child can act when this has ended.</param>
    private async Task Answer(Func<Task> answer, Task closed)
    {
        var untilAnswer = CancellationTokenSource.CreateLinkedTokenSource(Ending);
        var told = PlayUntil(answer, untilAnswer.Token);
        await closed;
        ReopenTurn();
        Interact!.OnCanInteractChange += CutOff;
        // Not every answer closes the turn.
        using var answered = StageResult?.tryCount.Skip(1).Subscribe(_ => End());
        try
        {
            await told;
        }
        finally
        {
            Interact.OnCanInteractChange -= CutOff;
        }

        void CutOff(bool isOpen)
        {
            if (!isOpen)
                End();
        }

        void End() => EndRemark(untilAnswer);
    }

    /// <summary>
    /// Says something of a right answer while the child goes on. Whoever is right again hears it, too; a mistake cuts it off, with all that was to follow here,
    /// since from then on one hears why that was wrong. So does a piece for which there is no room: one hears just that.
    /// </summary>
    protected async Task TellUntilMistake(Func<Task> remark)
    {
        var untilMistake = CancellationTokenSource.CreateLinkedTokenSource(Ending);
        using var erred = StageResult?.wrongCount.Skip(1).Subscribe(_ => EndRemark(untilMistake));
        Interact!.Slipped += CutOff;
        try
        {
            await PlayUntil(remark, untilMistake.Token);
        }
        finally
        {
            Interact.Slipped -= CutOff;
        }

        void CutOff(LoosePiece? piece, DropPlace? taken)
        {
            if (taken is not null)
                EndRemark(untilMistake);
        }
    }

    private void EndRemark(CancellationTokenSource told)
    {
        // What begins in this moment is about the new answer.
        if (!told.IsCancellationRequested && !SoundManager.Instance.HasJustBegun)
            _cutOff = SoundManager.Instance.Line;
        told.Cancel();
    }

    /// <summary>Counts a mistake, and tells its reason as soon as nobody speaks. Who needs stronger help then sees what is right.</summary>
    /// <param name="line">The key of the reason; empty where the child only hears what it has chosen.</param>
    protected Task MissAndReply(string line) => MissAndReply(() => SayReason(line));

    /// <param name="reason">What is seen and said, as for <see cref="Reply"/>.</param>
    protected Task MissAndReply(Func<Task> reason)
    {
        CloseTurn();
        return Explain(reason, Miss());
    }

    /// <summary>Tells the reason of a mistake that has counted already.</summary>
    internal Task Explain(string line, bool needsHelp) => Explain(() => SayReason(line), needsHelp);

    /// <summary>
    /// What was said twice, and hasn't helped, doesn't help the third time: the child hears the task again. Without a line of its own the lecture leaves
    /// it to <see cref="WrongAnswer"/>, which finds another reason for each answer.
    /// </summary>
    private Task SayReason(string line)
    {
        if (line.Length == 0)
            return Say(line);
        _told = (line, line == _told.Line ? _told.Times + 1 : 1);
        // Where the hand shows it next, that needn't wait for a long task.
        return Say(_told.Times % TimesUntilTask == 0 && _task.Length > 0 && !NeedsHelp ? RestOf(_task) ?? _task : line);
    }

    private async Task Explain(Func<Task> reason, bool needsHelp)
    {
        await Reply(async () =>
        {
            await SoundLoader.Quiet(Ending);
            await reason();
        });
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    /// <summary>Counts a right answer.</summary>
    public void Hit()
    {
        // What was said since a mistake was about it.
        if (Mistakes > 0)
            SoundLoader.ForgetLine();
        CutTask();
        (_slips, _strays, _toldAt, _isUnasked, _earlyMisses) = (0, 0, 0, false, 0);
        _early.Clear();
        _wrongAnswer.Remember(Interact?.Take(), SoundLoader.TextOf(_task));
        SoundLoader.Miss(null);
        StageResult?.AddCorrectCount();
        Hush();
        // The same words may be true of what comes next.
        (_reason, _comment) = ("", "");
    }

    /// <summary>Something bursts before all else: here the child was right, or something is full.</summary>
    protected void Burst(Node at, int order = OverAnswers) => Node.Effect(Particles.Burst, order: order).PlayOnce(at.Position);

    /// <summary>The sum that the child solves, such as "5 + ? = 8": a wrong answer is told with it, and whoever waits for long is asked for it.</summary>
    public string askedSum = "";

    /// <summary>The same as it stands now. The key of the task may be one.</summary>
    protected virtual string AskedSum => askedSum.Length > 0 ? askedSum : _task;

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
        var misses = CountMiss() ? Misses : 0;
        Hush(_before);
        Explain(misses).Forget();
        // Whoever hurries on and on before it is asked needs help, too.
        return NeedsHelp = MindSet.NeedsHelp(misses > 0 ? misses : _earlyMisses);
    }

    /// <summary>Whoever has answered needs the task no more, nor what was said about the answer before, and the reason finds silence.</summary>
    /// <param name="before">What else was said before the answer, and isn't true of it.</param>
    private void Hush(SoundClip? before = null)
    {
        var sound = SoundManager.Instance;
        if (sound.Line is { Name.Length: > 0 } line && (line == _cutOff || line.Name == _reminder || line.Name == _reason || ((line == before || line.Name == _comment) && !sound.HasJustBegun) || IsTask(line.Name)))
            SoundLoader.StopNarration();
        _cutOff = null;
    }

    /// <summary>What asks for something is true of a mistake, too, also where the child's turn goes on with another task meanwhile.</summary>
    private void RememberLine() =>
        _before = SoundManager.Instance is { IsPlayingNar: true, HasJustBegun: false } sound && !SoundLoader.IsSaying(_begun) ? sound.Line : null;

    /// <summary>
    /// Only counts a wrong answer: the lecture says and shows all that there is to say about it. False as long as the child hasn't heard what is asked: then it
    /// is no mistake.
    /// </summary>
    protected bool CountMiss()
    {
        (_slips, _strays) = (0, 0);
        _early.Clear();
        if (_isUnasked)
        {
            _earlyMisses++;
            StageResult?.AddEarlyCount();
            return false;
        }
        SoundLoader.Miss(_task);
        StageResult?.AddWrongCount();
        if (shareData?.MindSet is { } mindSet)
            mindSet.FailCnt++;
        return true;
    }

    /// <summary>Counts a wrong answer, and lets the hand do what is right for a child who needs stronger help.</summary>
    public void MissAndHelp()
    {
        if (Miss() || Misses == firstHelp)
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

    /// <summary>True when there is a line for this many wrong answers.</summary>
    private bool Encourage(int misses)
    {
        if (shareData?.MindSet is not { } mindSet || mindSet.PlayFailSound(misses) <= 0)
            return false;
        _comment = SoundManager.Instance.Line?.Name ?? "";
        return true;
    }

    /// <summary>Says why the last answer was wrong, and then encourages, as long as the child hasn't answered again.</summary>
    private async Task Explain(int misses)
    {
        var tries = StageResult?.tryCount.Value;
        var (task, choice) = (SoundLoader.TextOf(_task), Interact?.Take());
        var reason = _reason = choice is null ? "" : _wrongAnswer.Explain(choice, task, AskedSum);
        if (reason.Length > 0)
            await SoundLoader.Learn([(reason, reason)]);
        // Whoever hasn't heard the task out needs all of it, and once is enough.
        else if (choice is { IsBeside: true } && double.IsFinite(_toldAt))
            _reason = SoundLoader.TextOf(reason = RestOf(_task) ?? await SoundLoader.EndOf(_task));
        else
            _reason = SoundLoader.TextOf(reason = RestOf(_task) ?? _task);
        // As long as the turn is closed, the lecture may tell a reason of its own. Naming what was chosen is none.
        var isTold = false;
        do
        {
            await Wait.NextFrame(Visit);
            if (SoundManager.Instance is { IsPlayingNar: true, Line: { } told } && !IsNamed())
                (isTold, _comment) = (true, IsLast() ? told.Name : _comment);
            HearTask();
        }
        while (IsLast() && Interact is { CanInteract: false });
        await Pause(SecondsToAnswer);
        while (IsWaiting() && (Game.Input.IsDown() || (SoundManager.Instance.IsPlayingNar && IsNamed())))
            await Wait.NextFrame(Visit);
        if (reason.Length > 0 && IsWaiting() && !isTold && !SoundManager.Instance.IsPlayingNar)
            SoundLoader.SayInFull(reason);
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
                (_toldAt, _isUnasked) = (double.IsPositiveInfinity(_toldAt) ? 0 : _toldAt, false);
        }

        bool IsNamed() => SoundManager.Instance.Line is { } line && choice?.IsNamed(line.Name) == true;

        bool IsLast() => StageResult?.tryCount.Value == tries && !IsCompleted;

        // Many lectures count a right answer only after all that follows it. They close the turn at once.
        bool IsWaiting() => IsLast() && Interact is not { CanInteract: false };

        bool IsCalm() => !SoundManager.Instance.IsPlayingNar && Interact is not { IsInteracting: true } && !Game.Input.IsDown();
    }
}
