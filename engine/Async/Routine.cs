using System.Collections;

namespace Tovana.Engine;

/// <summary>
/// Steps that run over several frames, from an iterator. It may yield null for the next frame, a task, a tween,
/// another routine or iterator, or one of <see cref="Yield"/>'s waits.
/// </summary>
public sealed class Routine
{
    private readonly Lifetime _stop = new();
    private readonly Log _log = Game.Current.Log;
    private readonly TaskCompletionSource _ended = new();

    internal Routine(Component owner, IEnumerator steps, string name) => (Owner, Steps, Name) = (owner, steps, name);

    /// <summary>The name of the method that made it.</summary>
    public string Name { get; }

    public bool IsRunning { get; private set; } = true;

    internal Component Owner { get; }
    private IEnumerator Steps { get; }

    /// <summary>Ends it where it is.</summary>
    public void Stop()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        _stop.End(_log);
        _ended.TrySetResult();
    }

    internal async Task Run()
    {
        try
        {
            await Run(Steps);
        }
        finally
        {
            IsRunning = false;
            _ended.TrySetResult();
        }
    }

    private async Task Run(IEnumerator steps)
    {
        // Its "finally" runs also when what it waited for has failed.
        using var end = steps as IDisposable;
        while (IsRunning && steps.MoveNext())
            await Await(steps.Current);
    }

    private Task Await(object? step) => step switch
    {
        null => Wait.NextFrame(_stop.Token),
        Func<CancellationToken, Task> wait => wait(_stop.Token),
        Tween tween => Join(tween.Finished()),
        Routine routine => Join(routine._ended.Task),
        Task task => Join(task),
        IEnumerator steps => Run(steps),
        _ => throw new ArgumentException($"A routine cannot wait for {step.GetType().Name}."),
    };

    private async Task Join(Task task)
    {
        var stopped = new TaskCompletionSource();
        using var registration = _stop.Token.Register(stopped.SetResult);
        await await Task.WhenAny(task, stopped.Task);
    }
}
