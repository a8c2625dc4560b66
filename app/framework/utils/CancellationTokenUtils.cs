namespace Tovana.Common.Utils;

/// <summary>Ends what still waits.</summary>
public static class CancellationTokenUtils
{
    /// <summary>Cancels, disposes and forgets a source; one that a listener puts in its place meanwhile stays.</summary>
    public static void ClearTokenSource(ref CancellationTokenSource? tokenSource)
    {
        if (tokenSource is not { } source)
            return;
        tokenSource = null;
        if (!source.IsCancellationRequested)
            source.Cancel();
        source.Dispose();
    }
}
