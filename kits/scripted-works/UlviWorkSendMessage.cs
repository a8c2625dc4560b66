namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Calls a method of a thing by its name.</summary>
public sealed class UlviWorkSendMessage(Node target, string message) : UlviWork
{
    public override Task WorkContents(UlviWorker worker, CancellationToken token)
    {
        target.Call(message);
        return Task.CompletedTask;
    }
}
