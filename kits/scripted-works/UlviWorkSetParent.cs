namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Puts a thing below another one; it keeps its place in the world, or the one that it had below the last.</summary>
public sealed class UlviWorkSetParent(Node target, Node? to, bool worldPosStay = false) : UlviWork
{
    public override Task WorkContents(UlviWorker worker, CancellationToken token)
    {
        target.SetParent(to, worldPosStay);
        return Task.CompletedTask;
    }
}
