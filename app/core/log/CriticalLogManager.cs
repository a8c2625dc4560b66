namespace Tovana.Common.Script.Global;

/// <summary>
/// Keeps a failure that repeats itself from flooding the logging service: ten reports from one place in a row, then silence
/// until the next reset. Each quiet second makes room for one more.
/// </summary>
public sealed class CriticalLogManager
{
    private const int MaxLogCount = 10, MaxLogLength = 2000;
    private const double LogRemovalIntervalSec = 1;

    private readonly Dictionary<string, LogInfo> _container = [];

    private static double Now => Game.Current.Clock.RealTime;

    /// <summary>Whether a failure with this trace may be reported now.</summary>
    public bool CheckSendLog(string stackTrace)
    {
        var key = stackTrace.Length > MaxLogLength ? stackTrace[..MaxLogLength] : stackTrace;
        var info = _container.GetValueOrDefault(key);
        if (info.IsSilenced)
            return false;
        var recovered = (int)((Now - info.Last) / LogRemovalIntervalSec);
        var count = Math.Max(0, info.Count - recovered) + 1;
        _container[key] = new LogInfo(count, Now, count >= MaxLogCount);
        return true;
    }

    public void Reset() => _container.Clear();

    private readonly record struct LogInfo(int Count, double Last, bool IsSilenced);
}
