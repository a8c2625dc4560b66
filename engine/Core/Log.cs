namespace Tovana.Engine;

/// <summary>Where everything reports: the hooks of components, routines, forgotten tasks, streams, tweens and the app itself.</summary>
public sealed class Log
{
    private const int KeptLines = 200;

    private readonly Queue<LogLine> _early = new();
    private readonly Lock _lock = new();
    private Action<LogLine>? _handlers;
    private readonly int _homeThread = Environment.CurrentManagedThreadId;
    private bool _delivering;

    /// <summary>Where lines from other threads wait for the game's own.</summary>
    internal GameThread? Thread { get; set; }

    /// <summary>Told of every line. Lines from before the first handler are kept for it; a handler that logs is not called again.</summary>
    public event Action<LogLine> Received
    {
        add
        {
            _handlers += value;
            foreach (var line in TakeEarly())
                Deliver(line);
        }
        remove => _handlers -= value;
    }

    public void Info(string text) => Write(LogKind.Info, text);
    public void Warning(string text) => Write(LogKind.Warning, text);
    public void Error(string text) => Write(LogKind.Error, text);

    /// <summary>Reports an error that was caught, with the trace of where it happened.</summary>
    public void Exception(Exception error, string? where = null) =>
        Write(LogKind.Exception, where is null ? Describe(error) : $"{where}: {Describe(error)}", error.StackTrace);

    /// <summary>Reports a condition that should have held.</summary>
    public void Assert(bool condition, string text)
    {
        if (!condition)
            Write(LogKind.Assert, text);
    }

    private static string Describe(Exception error) => $"{error.GetType().Name}: {error.Message}";

    private void Write(LogKind kind, string text, string? trace = null)
    {
        // Only failures need a trace, and taking one is dear.
        trace ??= kind is LogKind.Info or LogKind.Warning ? "" : new System.Diagnostics.StackTrace(2, true).ToString();
        var line = new LogLine(kind, text, trace);
        if (_handlers is null)
            Keep(line);
        else if (Thread is { } thread && Environment.CurrentManagedThreadId != _homeThread && SynchronizationContext.Current != thread)
            thread.Post(() => Deliver(line));
        else
            Deliver(line);
    }

    private void Keep(LogLine line)
    {
        lock (_lock)
        {
            _early.Enqueue(line);
            if (_early.Count > KeptLines)
                _early.Dequeue();
        }
    }

    private LogLine[] TakeEarly()
    {
        lock (_lock)
        {
            LogLine[] lines = [.. _early];
            _early.Clear();
            return lines;
        }
    }

    private void Deliver(LogLine line)
    {
        if (_delivering)
            return;
        _delivering = true;
        try
        {
            _handlers?.Invoke(line);
        }
        catch (Exception error)
        {
            // There is nowhere left to report to, and the game must go on.
            System.Diagnostics.Trace.WriteLine(error);
        }
        finally
        {
            _delivering = false;
        }
    }
}
