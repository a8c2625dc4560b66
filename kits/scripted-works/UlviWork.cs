namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>One of the small works of a <see cref="UlviWorker"/>.</summary>
public abstract class UlviWork
{
    /// <summary>Whether the next one waits for its end.</summary>
    public bool IsSequential { get; init; } = true;

    /// <summary>Does it once. What it has set moving goes on, even when the worker stops.</summary>
    public abstract Task WorkContents(UlviWorker worker, CancellationToken token);

    /// <summary>Waits for its end without holding it up when the worker stops.</summary>
    protected static Task EndOf(Tween tween, CancellationToken token) => tween.Finished().WaitAsync(token);
}
