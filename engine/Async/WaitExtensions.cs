namespace Tovana.Engine;

/// <summary>What else a wait can do when it is cancelled, and how long anything may take.</summary>
public static class WaitExtensions
{
    /// <summary>Throws a cancellation error when the wait was cancelled.</summary>
    public static async Task OrThrow(this Task<bool> wait)
    {
        if (await wait)
            throw new OperationCanceledException();
    }

    /// <summary>Waits for something, but no longer than so many seconds of real time. Tells whether it has ended; how is for its own awaiters.</summary>
    public static async Task<bool> Within(this Task task, float seconds, CancellationToken token = default) =>
        await Task.WhenAny(task, Wait.RealSeconds(seconds, token)) == task;
}
