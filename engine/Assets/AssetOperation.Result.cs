namespace Tovana.Engine;

/// <summary>An operation with a result.</summary>
public sealed class AssetOperation<T> : AssetOperation
{
    private readonly TaskCompletionSource<T> _ended = new();
    private readonly Action<T>? _giveBack;

    /// <param name="work">Runs at once up to its first wait.</param>
    /// <param name="giveBack">Lets go of the result when the operation is released.</param>
    public AssetOperation(Func<AssetOperation<T>, CancellationToken, Task<T>> work, Action<T>? giveBack = null)
    {
        _giveBack = giveBack;
        Run(work).Forget();
    }

    /// <summary>What came of it; empty until it has succeeded.</summary>
    public T? Result { get; private set; }

    /// <summary>Ends with the operation.</summary>
    public Task<T> Task => _ended.Task;

    protected override void GiveBack()
    {
        if (Status == AssetStatus.Succeeded)
            _giveBack?.Invoke(Result!);
    }

    private async Task Run(Func<AssetOperation<T>, CancellationToken, Task<T>> work)
    {
        try
        {
            Result = await work(this, Token);
            // Released while it ran, it had no result to give back; whoever hears of its end may release it only now.
            var isUnwanted = !IsValid;
            End(null);
            if (isUnwanted)
                GiveBack();
            _ended.SetResult(Result);
        }
        catch (OperationCanceledException error)
        {
            End(error);
            _ended.SetCanceled();
        }
        catch (Exception error)
        {
            End(error);
            _ended.SetException(error);
        }
    }
}
