namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>Draws attention to things: they swell and shrink twice, and are as before afterwards, also when they had another size while this was made.</summary>
public class ScaleGuide(IEnumerable<Node> items, float destScale) : IDisposable
{
    private const float SecondsOfASwelling = 1;
    private const int Swellings = 2;

    private readonly Node[] _items = [.. items];
    private Tween[] _running = [];

    /// <summary>Begins, or begins anew.</summary>
    public void Start()
    {
        Stop();
        _running = [.. _items.Where(static item => item.IsAlive).Select(item => item.Pulse(destScale, SecondsOfASwelling, Swellings))];
    }

    /// <summary>Begins; ends with the last swelling. Cancelling the token ends it at once, and all is as before.</summary>
    public Task Start(CancellationToken token)
    {
        Start();
        return Task.WhenAll(_running.Select(swelling => swelling.Finished(token)));
    }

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
