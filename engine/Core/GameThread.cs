using System.Collections.Concurrent;

namespace Tovana.Engine;

/// <summary>
/// Brings whatever continues after an await, and whatever other threads hand over, back to the game's thread.
/// The frame loop empties the queue after each phase.
/// </summary>
public sealed class GameThread(Log log) : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Callback, object? State)> _queue = new();

    public override void Post(SendOrPostCallback d, object? state) => _queue.Enqueue((d, state));

    public override void Send(SendOrPostCallback d, object? state) => d(state);

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Runs this on the game's thread, in the phase that runs now or in the next one.</summary>
    public void Post(Action action) => Post(static state => ((Action)state!)(), action);

    /// <summary>Runs what was posted, also what is posted meanwhile. An error is logged and the rest goes on.</summary>
    internal void Drain()
    {
        while (_queue.TryDequeue(out var next))
        {
            try
            {
                next.Callback(next.State);
            }
            catch (Exception error)
            {
                log.Exception(error);
            }
        }
    }
}
