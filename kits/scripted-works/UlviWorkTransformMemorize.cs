namespace Tovana.Modules.Ulvi.Common.Work;

/// <summary>Remembers the first time where a thing is, how it is turned and how large; each later time that is restored.</summary>
public sealed class UlviWorkTransformMemorize(Node target) : UlviWork
{
    private (Vector3 Position, Quaternion Rotation, Vector3 Scale)? _known;

    public override Task WorkContents(UlviWorker worker, CancellationToken token)
    {
        if (_known is { } known)
            (target.Position, target.Rotation, target.LocalScale) = known;
        else
            _known = (target.Position, target.Rotation, target.LocalScale);
        return Task.CompletedTask;
    }
}
