namespace Tovana.Engine;

/// <summary>
/// A value that tells of its changes: the present one at once, then each new one. A value set while subscribers still hear
/// of the last one waits until all have, so that everybody ends on the newest.
/// </summary>
public sealed class ObservableValue<T>(T value) : ReactiveProperty<T>(value)
{
    private readonly Queue<T> _waiting = new();
    private bool _isTelling;

    public ObservableValue()
        : this(default!) { }

    protected override void OnNextCore(T value)
    {
        _waiting.Enqueue(value);
        if (_isTelling)
            return;
        _isTelling = true;
        try
        {
            while (_waiting.TryDequeue(out var next))
                base.OnNextCore(next);
        }
        finally
        {
            _waiting.Clear();
            _isTelling = false;
        }
    }
}
