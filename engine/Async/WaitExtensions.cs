namespace Tovana.Engine;

/// <summary>What else a wait can do when it is cancelled, and how long anything may take.</summary>
public static class WaitExtensions
{
    /// <summary>Waits without being ended by a cancellation, and tells whether there was one.</summary>
    public static async Task<bool> Quietly(this Task wait)
    {
        await wait.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
        if (wait.IsFaulted)
            await wait;
        return wait.IsCanceled;
    }

    /// <summary>Waits for something, but no longer than so many seconds of real time. Tells whether it has ended; how is for its own awaiters.</summary>
    public static async Task<bool> Within(this Task task, float seconds, CancellationToken token = default) =>
        await Task.WhenAny(task, Wait.RealSeconds(seconds, token)) == task;
}
