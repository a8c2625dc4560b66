/*
 * Turns conditions into tasks: Add files an entry under its phase, and each Run of that phase
 * tests the open ones and completes those that are due. A condition that throws fails only its own
 * task. A cancelled token ends the task without waiting for a Run; its entry is cleared out at the
 * end of the next one.
 */
namespace Tovana.Engine;

/// <summary>Everything that waits for a frame, a time or a condition, in the order in which it began.</summary>
internal sealed class WaitQueue(Game game)
{
    /// <summary>Sums of frame times round; a wait of a second must still end after sixty sixtieths.</summary>
    public const double Tolerance = 1e-4;

    private readonly Dictionary<Phase, List<Entry>> _entries = new()
    {
        [Phase.Fixed] = [],
        [Phase.Waits] = [],
        [Phase.End] = [],
    };

    public Task Add(Phase phase, Func<bool> isDue, CancellationToken token)
    {
        if (token.IsCancellationRequested)
            return Task.FromCanceled(token);
        var entry = new Entry(isDue, game.Clock.Frame);
        if (token.CanBeCanceled)
            entry.Registration = token.Register(() => entry.Source.TrySetCanceled(token));
        _entries[phase].Add(entry);
        return entry.Source.Task;
    }

    public void Run(Phase phase)
    {
        var entries = _entries[phase];
        // Entries that a condition adds meanwhile lie beyond this count and are left for the next
        // run.
        var count = entries.Count;
        for (var i = 0; i < count; i++)
        {
            var entry = entries[i];
            // Wait.Seconds(0) asked in frame 7 would be due at once, but is skipped until frame 8.
            if (entry.Source.Task.IsCompleted || (phase == Phase.Waits && entry.Frame == game.Clock.Frame))
                continue;
            try
            {
                if (entry.IsDue())
                    entry.Source.TrySetResult();
            }
            catch (Exception error)
            {
                entry.Source.TrySetException(error);
            }
        }
        entries.RemoveAll(static entry => entry.IsOver());
    }

    private sealed class Entry(Func<bool> isDue, long frame)
    {
        public Func<bool> IsDue { get; } = isDue;
        public long Frame { get; } = frame;
        public TaskCompletionSource Source { get; } = new();
        public CancellationTokenRegistration Registration { get; set; }

        public bool IsOver()
        {
            if (!Source.Task.IsCompleted)
                return false;
            // The token may outlive the wait and would otherwise hold on to the entry.
            Registration.Dispose();
            return true;
        }
    }
}
