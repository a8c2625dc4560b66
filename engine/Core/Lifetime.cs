namespace Tovana.Engine;

/// <summary>What ends together with an object or a component: its token, and everything that was tied to it.</summary>
public sealed class Lifetime
{
    private readonly List<IDisposable> _tied = [];
    private CancellationTokenSource? _source;

    public bool HasEnded { get; private set; }

    /// <summary>Cancelled when this ends.</summary>
    public CancellationToken Token
    {
        get
        {
            if (HasEnded)
                return new CancellationToken(true);
            _source ??= new CancellationTokenSource();
            return _source.Token;
        }
    }

    /// <summary>Disposes this at the end; at once when that has come already.</summary>
    public void Tie(IDisposable thing)
    {
        if (HasEnded)
            thing.Dispose();
        else
            _tied.Add(thing);
    }

    public void End(Log log)
    {
        if (HasEnded)
            return;
        HasEnded = true;
        Guarded.Run(log, () => _source?.Cancel());
        _source?.Dispose();
        foreach (var thing in _tied)
            Guarded.Run(log, thing.Dispose);
        _tied.Clear();
    }
}
