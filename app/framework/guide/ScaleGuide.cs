namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>Draws attention to things: they swell and shrink twice, and are as before afterwards, also when they had another size while this was made.</summary>
public class ScaleGuide(IEnumerable<Node> items, float destScale) : IDisposable
{
    private const float SecondsOfASwelling = 1;
    private const int Swellings = 2;

    private readonly Node[] _items = [.. items];
    private Tween[] _running = [];

    /// <summary>Begins, or begins anew.</summary>
    /// <param name="onEnd">Called after the last swelling, unless it is stopped before.</param>
    public void Start(Action? onEnd = null)
    {
        Stop();
        _running = [.. _items.Where(static item => item.IsAlive).Select(item => item.Pulse(destScale, SecondsOfASwelling, Swellings))];
        foreach (var swelling in _running)
            swelling.OnComplete(() =>
            {
                if (!Array.Exists(_running, static own => own.IsActive))
                    onEnd?.Invoke();
            });
    }

    /// <summary>Begins; ends with the last swelling. Cancelling the token ends it at once, and all is as before.</summary>
    public Task Start(CancellationToken token)
    {
        Start();
        return Task.WhenAll(_running.Select(swelling => swelling.Finished(token)));
    }

    /// <summary>Lets one thing rest, as large as before.</summary>
    public void Stop(Node item) => Array.Find(_running, swelling => swelling.Target == item)?.Kill();

    public void Stop()
    {
        foreach (var swelling in _running)
            swelling.Kill();
    }

    public virtual void Dispose()
    {
        Stop();
        GC.SuppressFinalize(this);
    }
}
