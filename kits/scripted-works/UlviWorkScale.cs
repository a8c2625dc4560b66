namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Lets a thing grow or shrink.</summary>
public sealed class UlviWorkScale(Node target, Vector3 to, float duration = 0) : UlviWork
{
    public override Task WorkContents(UlviWorker worker, CancellationToken token)
    {
        if (duration > 0)
            return EndOf(target.ScaleTo(to, duration), token);
        target.LocalScale = to;
        return Task.CompletedTask;
    }
}
