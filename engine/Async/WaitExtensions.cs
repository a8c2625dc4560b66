namespace Tovana.Engine;

/// <summary>What else a wait can do when it is cancelled.</summary>
public static class WaitExtensions
{
    /// <summary>Throws a cancellation error when the wait was cancelled.</summary>
    public static async Task OrThrow(this Task<bool> wait)
    {
        if (await wait)
            throw new OperationCanceledException();
    }
}
