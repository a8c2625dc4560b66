namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Goes back to an earlier work.</summary>
/// <param name="workIndex">Its number.</param>
/// <param name="retryCount">How often the works in between are done in all; below 0 without an end.</param>
public sealed class UlviWorkRetry(int workIndex, int retryCount = -1) : UlviWork
{
    private int _tryCount;

    public override async Task WorkContents(UlviWorker worker, CancellationToken token)
    {
        if (retryCount >= 0 && ++_tryCount >= retryCount)
            return;
        worker.SetWorkIndex(workIndex);
        // Works that take no time would else go round for ever within one frame.
        await Wait.NextFrame(token);
    }
}
