namespace Tovana.Engine;

/// <summary>
/// Something that takes a while and can be watched meanwhile. Whoever began it releases it when its result is no longer needed;
/// released before its end, it is given up.
/// </summary>
public abstract class AssetOperation : IDisposable
{
    private readonly CancellationTokenSource _end = new();

    private Action<AssetOperation>? _completed;

    /// <summary>Told once at the end, before anyone who awaits it; at once when that has come already.</summary>
    public event Action<AssetOperation> Completed
    {
        add
        {
            if (IsDone)
                value(this);
            else
                _completed += value;
        }
        remove => _completed -= value;
    }

    public AssetStatus Status { get; private set; }

    public bool IsDone => Status != AssetStatus.Running;

    /// <summary>Why it failed.</summary>
    public Exception? Error { get; private set; }

    /// <summary>False once it was released.</summary>
    public bool IsValid { get; private set; } = true;

    /// <summary>The bytes that have arrived, of those that were missing.</summary>
    public long Bytes => Transfers.Sum(static transfer => transfer.Received);

    /// <summary>The bytes that were missing.</summary>
    public long AllBytes => Transfers.Sum(static transfer => transfer.Expected);

    /// <summary>The part of the missing bytes that has arrived, from 0 to 1.</summary>
    public float ByteProgress => AllBytes is > 0 and var all ? (float)((double)Bytes / all) : IsDone ? 1 : 0;

    /// <summary>How much of the whole is done, from 0 to 1.</summary>
    public float Progress => IsDone ? 1 : ByteProgress;

    internal IReadOnlyList<Transfer> Transfers { get; set; } = [];

    /// <summary>Cancelled when it is given up.</summary>
    protected CancellationToken Token => _end.Token;

    public void Release()
    {
        if (!IsValid)
            return;
        IsValid = false;
        if (!IsDone)
            _end.Cancel();
        GiveBack();
        _end.Dispose();
    }

    public void Dispose()
    {
        Release();
        GC.SuppressFinalize(this);
    }

    /// <summary>Lets go of the result.</summary>
    protected virtual void GiveBack() { }

    private protected void End(Exception? error)
    {
        Error = error;
        Status = error is null ? AssetStatus.Succeeded : AssetStatus.Failed;
        var completed = _completed;
        _completed = null;
        Guarded.Tell(completed, this, static (listener, ended) => listener(ended));
    }
}
