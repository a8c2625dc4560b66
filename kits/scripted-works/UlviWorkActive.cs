namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Shows a thing, or hides it.</summary>
public sealed class UlviWorkActive(Node target, bool active) : UlviWork
{
    public override Task WorkContents(UlviWorker worker, CancellationToken token)
    {
        target.IsSwitchedOn = active;
        return Task.CompletedTask;
    }
}
