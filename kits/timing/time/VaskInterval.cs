namespace Tovana.VaskLab;

/// <summary>Does something again and again. The next pause begins when it is done.</summary>
public sealed class VaskInterval(float intervalMs, Action action) : IDisposable
{
    private IDisposable? _next;
    private int _runCnt;
    private bool _isRunning;

    public void StartAfterInterval() => Start(Run);

    public void StartNow() => Start(DoIt);

    public VaskInterval Stop()
    {
        (_isRunning, _runCnt) = (false, 0);
        _next?.Dispose();
        return this;
    }

    /// <summary>How many times it has done it since the last start.</summary>
    public int Count() => _runCnt;

    public void Dispose() => Stop();

    private void Start(Action begin)
    {
        if (_isRunning)
            return;
        (_isRunning, _runCnt) = (true, 0);
        begin();
    }

    private void Run() => _next = VaskUtil.DelayCall(intervalMs, DoIt);

    private void DoIt()
    {
        _runCnt++;
        action();
        if (_isRunning)
            Run();
    }
}
