using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>The child's turn, and its task, which whoever waits hears again.</content>
public partial class StageBase
{
    /// <summary>Stands behind the key of what whoever waits hears when a part of the task is done: "Three are missing" isn't true any more then.</summary>
    private const string RestOfTask = "_Rest";

    /// <summary>Stands behind the key of what whoever still waits after the first reminder hears: the task alone, without the story around it.</summary>
    private const string Short = "_Short";

    private string _task = "";

    /// <summary>Whether somebody still tells what leads to the task: what was said last is none then.</summary>
    private bool _isTelling;

    /// <summary>What the hand was to show meanwhile: it comes with the words that it explains.</summary>
    private Action? _show;

    /// <summary>The key of the last task of which whoever rested after a part has heard that there is more to do. Whoever rests again knows that.</summary>
    private string _halfDone = "";

    /// <summary>The key of the task that was told once more as a whole: once is enough, also for whoever has touched something in vain since.</summary>
    private string _toldAgain = "";

    /// <summary>How many right answers there were before this task.</summary>
    private int _hitsBefore;

    /// <summary>When the task has been said to its end; never, where an answer has cut it off.</summary>
    private double _toldAt;

    /// <summary>The key of what is said about the tick while the child may say itself that it is done; else nothing.</summary>
    internal string EndReminder { get; set; } = "";

    /// <summary>Whether the hand shows a child who waits how to end: it isn't asked for more then.</summary>
    private bool ShowsEnd => EndReminder.Length > 0 && NoReactionGuide is { Hints: > 1 } && NextMoves.FirstOrDefault() is Move.Confirm;

    /// <summary>Whether this line asks for what the child has to do now.</summary>
    internal bool IsTask(string line) => SoundLoader.IsSaidWith(_task, line);

    /// <summary>Whether a part of the task is done.</summary>
    protected virtual bool IsBegun => StageResult?.correctCount.Value > _hitsBefore;

    /// <summary>Whether somebody says just what is left to whoever has done a part. Nobody wants to hear the whole task again so soon.</summary>
    protected virtual bool TellsRest => RestOf(_task) is not null;

    /// <summary>
    /// Says the task, and the child may act with its first word: whoever knows what to do needn't hear it out. An answer ends the line, and whoever errs
    /// before its end hears the reason, and then the task.
    /// </summary>
    /// <param name="task">The key of the line that asks for something.</param>
    /// <param name="things">What it is about: that swells meanwhile, one after the other.</param>
    public void GiveTask(string task, params IReadOnlyList<Node> things)
    {
        BeginTask(task, things);
        OpenTurn(task);
    }

    /// <summary>
    /// Says the task while what it asks for still comes. <see cref="OpenTurn()"/> lets the child act as soon as that is there, and all else is as with <see cref="GiveTask"/>.
    /// </summary>
    protected void BeginTask(string task, params IReadOnlyList<Node> things)
    {
        // Like every pause, a task ends its caller when the stage is left.
        Ending.ThrowIfCancellationRequested();
        var seconds = SaidAs(Purpose.Task, SoundLoader.PlayFromKey(task));
        _toldAt = Game.Clock.Time + seconds;
        PointAt(things, seconds).Forget();
    }

    /// <summary>Somebody tells what leads to the task, and then the task is said. The child may act with its first word, and not before: nobody knows yet what is asked.</summary>
    /// <param name="story">What is seen and heard before the task.</param>
    /// <inheritdoc cref="GiveTask"/>
    public void TellAndAsk(Func<Task> story, string task, params IReadOnlyList<Node> things) => TellAndAsk(Task.CompletedTask, story, task, things);

    /// <param name="coming">What still comes, or is shown, while the story is told.</param>
    /// <inheritdoc cref="TellAndAsk(Func{Task}, string, IReadOnlyList{Node})"/>
    protected void TellAndAsk(Task coming, Func<Task> story, string task, params IReadOnlyList<Node> things)
    {
        if (Interact is { CanInteract: true })
            CloseTurn();
        (_task, _hitsBefore, _toldAt, _isTelling, _show) = (task, StageResult?.correctCount.Value ?? 0, double.PositiveInfinity, true, null);
        Tell().Forget();

        async Task Tell()
        {
            try
            {
                await Task.WhenAll(coming, story());
                // Something that the child has touched may still answer.
                await SoundLoader.Quiet(Ending);
            }
            finally
            {
                _isTelling = false;
            }
            GiveTask(task, things);
            _show?.Invoke();
        }
    }

    /// <param name="story">The key of what is told before the task, if anything.</param>
    /// <inheritdoc cref="TellAndAsk(Func{Task}, string, IReadOnlyList{Node})"/>
    public void TellAndAsk(string story, string task, params IReadOnlyList<Node> things)
    {
        if (story.Length > 0)
            TellAndAsk(() => Say(story), task, things);
        else
            GiveTask(task, things);
    }

    /// <summary>The same where somebody tells it already, and all that the task asks for has come meanwhile. If nobody speaks any more, the task is said at once.</summary>
    protected void AskWhenTold(string task)
    {
        if (!SoundManager.Instance.IsPlayingNar)
        {
            GiveTask(task);
            return;
        }
        // What is still being said may ask for the same in other words.
        if (double.IsFinite(_toldAt) && Game.Clock.Time < _toldAt)
            OpenTurn(task);
        else
            TellAndAsk(static () => Task.CompletedTask, task);
    }

    /// <summary>
    /// The child's turn begins: touches count from now on, and whoever waits is helped. What was said last is the task, which is said again then.
    /// After an answer that isn't the last, <see cref="ReopenTurn"/> goes on with it.
    /// </summary>
    // After a mistake the last line was only the reply to it.
    public void OpenTurn() => OpenTurn(Mistakes == 0 && SoundLoader.LastLine is { Length: > 0 } said && !said.EndsWith(RestOfTask, StringComparison.Ordinal) && said != _task + Short && !_isTelling ? said : _task);

    /// <summary>The child's turn begins, and the task isn't what was said last; or it is still being said, while something was shown.</summary>
    /// <param name="task">The key of the line that asks for something.</param>
    public virtual void OpenTurn(string task)
    {
        if (SoundLoader.IsSaying(task) && SoundManager.Instance is { Line: { } line } sound)
            _toldAt = Game.Clock.Time + line.Length - sound.Heard;
        if (task != _task)
            (_task, _hitsBefore) = (task, StageResult?.correctCount.Value ?? 0);
        Open();
    }

    /// <summary>The child has been answered, and goes on with the same task, whatever was said meanwhile.</summary>
    public void ReopenTurn() => Open();

    private void Open()
    {
        // Many go on with the turn at once: it begins with the task.
        if (_isTelling)
            return;
        Interact!.CanInteract = true;
        NoReactionGuide?.StartDelayGuide();
    }

    /// <summary>The child has answered: no more touches until its next turn, and nobody has to be helped.</summary>
    public virtual void CloseTurn()
    {
        CutTask();
        Interact!.CanInteract = false;
        NoReactionGuide?.StopDelayGuide();
    }

    /// <summary>The child has touched what can't help it yet: it hears the task once more, until it goes on.</summary>
    public void AskAgain() => NoReactionGuide?.ShowNow(RepeatTask);

    /// <summary>The same unless somebody speaks: whoever has just heard something needn't hear the task, too.</summary>
    protected internal void AskAgainIfQuiet()
    {
        if (!SoundManager.Instance.IsPlayingNar)
            AskAgain();
    }

    /// <summary>Asks again without the story around the task, which the child has just heard.</summary>
    public void AskShortly() =>
        NoReactionGuide?.ShowNow(token => Remind(!IsBegun && SoundLoader.ContainsKey(_task + Short) ? _task + Short : _task, token));

    /// <summary>
    /// Says the task again as soon as nobody speaks, and ends with it. A stage that shows its own way to whoever waits calls this first; one that
    /// has more to say overrides it.
    /// </summary>
    protected virtual Task RepeatTask(CancellationToken token) => Remind(ShowsEnd ? EndReminder : _task, token);

    /// <summary>Says the task again, and then lets the things swell that it is about.</summary>
    protected async Task RepeatTask(CancellationToken token, IEnumerable<Node> things, float swelling)
    {
        await RepeatTask(token);
        await new ScaleGuide(things, swelling).Start(token);
    }

    /// <summary>Says a line to a child who waits, as soon as nobody speaks, and ends with it. Without a line it only encourages.</summary>
    protected async Task Remind(string soundKey, CancellationToken token)
    {
        // Who still doesn't know is asked in another way.
        if (askedSum.Length > 0 && NoReactionGuide is { Hints: HintsBeforeAnswer })
        {
            await Formula.Learn([askedSum]);
            soundKey = askedSum;
        }
        if (RestOf(soundKey) is { } rest)
            (soundKey, _halfDone) = (rest, _task);
        else if ((_toldAgain == soundKey || _slips > 0 || NoReactionGuide is { Hints: > 1 } or { IsForTheBusy: true }) && SoundLoader.ContainsKey(soundKey + Short))
            soundKey += Short;
        else
            _toldAgain = soundKey;
        await SoundLoader.Quiet(token);
        await Wait.Seconds(soundKey.Length > 0 ? SaidAs(Purpose.Reminder, SoundLoader.SayInFull(soundKey)) : shareData?.MindSet?.WhatAreYouDoingNow() ?? 0, token);
        _toldAt = 0;
    }

    /// <summary>The key of what is still to be done when a part of this task is, where somebody says that.</summary>
    private string? RestOf(string task) => RestOf(task, IsBegun);

    /// <inheritdoc cref="RestOf(string)"/>
    public static string? RestOf(string task, bool isBegun) => isBegun && SoundLoader.ContainsKey(task + RestOfTask) ? task + RestOfTask : null;

    private async Task PointAt(IReadOnlyList<Node> things, float seconds)
    {
        foreach (var thing in things)
        {
            // Whoever has begun needs no pointing.
            if (!(_isTelling || (Game.Clock.Time < _toldAt && double.IsFinite(_toldAt))) || Interact is { IsInteracting: true })
                return;
            thing.Pulse(Swelling);
            await Pause(seconds / things.Count);
        }
    }

    /// <summary>The child has answered before the task was said to its end.</summary>
    private void CutTask()
    {
        if (Game.Clock.Time >= _toldAt)
            return;
        _toldAt = double.PositiveInfinity;
        SoundLoader.StopSaying(_task);
    }

    /// <summary>Some lectures only open the gate. The first task is what was said before it, then, too.</summary>
    private void RememberTask(bool isOpen)
    {
        if (isOpen && _task.Length == 0)
            _task = SoundLoader.LastLine;
    }
}
