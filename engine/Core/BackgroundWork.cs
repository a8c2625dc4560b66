namespace Tovana.Engine;

/// <summary>
/// Work for other threads whose result comes back to the game's; it can't ask the game for anything. A simulated run does it on its own
/// thread, so that hundreds of them never wait for each other's, and it always takes exactly one frame, so that every run is the same.
/// </summary>
public sealed class BackgroundWork(Game game)
{
    private readonly List<(Task Work, Action Finish)> _awaited = [];

    /// <summary>Runs this on another thread.</summary>
    public Task<T> Run<T>(Func<T> work) => Start(() => Task.FromResult(work()));

    /// <summary>Runs this on another thread.</summary>
    public Task Run(Action work) => Start(() =>
    {
        work();
        return Task.FromResult(true);
    });

    /// <summary>Runs this, which itself waits for a file, a process or the network, away from the game's thread.</summary>
    public Task<T> Start<T>(Func<Task<T>> work)
    {
#pragma warning disable RS0030 // The one place that may.
        var running = game.Options.Simulated ? StartHere(work) : Task.Run(work);
#pragma warning restore RS0030
        var result = new TaskCompletionSource<T>();
        void Finish() => result.SetFromTask(running);
        if (game.Options.Simulated)
            _awaited.Add((running, Finish));
        else
            running.ContinueWith(_ => game.Thread.Post(Finish), TaskScheduler.Default);
        return result.Task;
    }

    internal void Deliver()
    {
        if (_awaited.Count == 0)
            return;
        var due = _awaited.ToArray();
        _awaited.Clear();
        foreach (var (work, finish) in due)
        {
            // Unlike a wait handle, this lets the thread pool know that it may need another thread.
            Task.WaitAny(work);
            finish();
        }
    }

    /// <summary>
    /// It finds no game, as on another thread. What it waits for must not come back to the game's, which will itself wait for it.
    /// </summary>
    private static async Task<T> StartHere<T>(Func<Task<T>> work)
    {
        Task<T> running;
        using (Game.Leave())
            running = work();
        return await running.ConfigureAwait(false);
    }
}
