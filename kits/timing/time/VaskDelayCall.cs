namespace Tovana.VaskLab;

/// <summary>Calls things later, unless it is disposed before.</summary>
public sealed class VaskDelayCall : IDisposable
{
    private readonly VaskDisposer _disposer = new();

    public void Add(float delaySec, Action action)
    {
        var call = new SingleAssignmentDisposable();
        call.Disposable = DelayCallUtils.DelayCall(delaySec, () =>
        {
            _disposer.Remove(call);
            action();
        });
        _disposer.Add(call);
    }

    /// <summary>Forgets all that was still to come; new calls can follow.</summary>
    public void Dispose() => _disposer.Dispose();
}
