namespace Tovana.VaskLab;

/// <summary>Runs steps strictly one after the other. Each says itself when it is done.</summary>
public sealed class VaskTaskQueue : IDisposable
{
    private readonly Queue<Action<Action>> _list = [];
    private bool _disposed;
    private bool _isTaskRunning;

    public VaskTaskQueue() { }

    /// <summary>Ends with all else that is kept there.</summary>
    public VaskTaskQueue(VaskDisposer disposer) => disposer.Add(this);

    /// <summary>Adds a step, which calls what it is given when it is done.</summary>
    public VaskTaskQueue Then(Action<Action> task)
    {
        ThrowIfDisposed();
        _list.Enqueue(task);
        StartTask();
        return this;
    }

    /// <summary>Adds a step that is done at once.</summary>
    public VaskTaskQueue ThenSync(Action action) => Then(done =>
    {
        action();
        done();
    });

    public VaskTaskQueue Delay(float delaySec) => Then(done => VaskUtil.DelayCall(delaySec * 1000, done));

    /// <summary>No further step begins; the one that runs goes on.</summary>
    public void Dispose()
    {
        ThrowIfDisposed();
        _disposed = true;
        _list.Clear();
    }

    private void StartTask()
    {
        if (_disposed || _isTaskRunning || !_list.TryDequeue(out var task))
            return;
        _isTaskRunning = true;
        var isDone = false;
        try
        {
            task(End);
        }
        catch
        {
            // A step that fails must not hold up those after it.
            DelayCallUtils.DelayCall(0, End);
            throw;
        }

        void End()
        {
            if (isDone)
                return;
            (isDone, _isTaskRunning) = (true, false);
            StartTask();
        }
    }

    private void ThrowIfDisposed()
    {
        if (_disposed)
            throw new InvalidOperationException("Do not access after Disposed");
    }
}
