namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Whoever waits hears the task again.</content>
public partial class StageBase
{
    private string _task = "";

    /// <summary>The child's turn begins, and the task isn't what was said last.</summary>
    /// <param name="task">The key of the line that asks for something.</param>
    public void OpenTurn(string task)
    {
        OpenTurn();
        _task = task;
    }

    /// <summary>
    /// Says the task again as soon as nobody speaks, and ends with it. A stage that shows its own way to whoever waits calls this first; one that
    /// has more to say overrides it.
    /// </summary>
    protected virtual Task RepeatTask(CancellationToken token) => Remind(_task, token);

    /// <summary>Says the task again, and then lets the things swell that it is about.</summary>
    protected async Task RepeatTask(CancellationToken token, IEnumerable<Node> things, float swelling)
    {
        await RepeatTask(token);
        await new ScaleGuide(things, swelling).Start(token);
    }

    /// <summary>Says a line to a child who waits, as soon as nobody speaks, and ends with it. Without a line it only encourages.</summary>
    protected async Task Remind(string soundKey, CancellationToken token)
    {
        await Wait.While(static () => SoundManager.Instance.IsPlayingNar, token);
        await Wait.Seconds(soundKey.Length > 0 ? SoundLoader.PlayFromKey(soundKey) : shareData?.MindSet?.WhatAreYouDoingNow() ?? 0, token);
    }

    /// <summary>Whenever the child may act, what was said last is its task. After a mistake that was only the reply to it.</summary>
    private void RememberTask(bool isOpen)
    {
        if (isOpen && StageResult is not { consecutiveWrongCount.Value: > 0 } && SoundLoader.LastLine is { Length: > 0 } said)
            _task = said;
    }
}
