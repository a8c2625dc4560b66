namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Lets the scene hear of fingers, or not.</summary>
public sealed class UlviWorkEventSystemEnable(bool enable) : UlviWork
{
    public override Task WorkContents(UlviWorker worker, CancellationToken token)
    {
        if (worker.Node.Scene.Roots.Select(static root => root.Find<EventSystem>()).FirstOrDefault(static events => events is not null) is { } events)
            events.Enabled = enable;
        return Task.CompletedTask;
    }
}
