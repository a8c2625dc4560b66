namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Waits.</summary>
public sealed class UlviWorkDelay(float duration) : UlviWork
{
    public override Task WorkContents(UlviWorker worker, CancellationToken token) => worker.DelaySeconds(duration, token);
}
