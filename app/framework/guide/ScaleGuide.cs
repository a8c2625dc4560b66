using Tovana.Common.Script.BaseFramework.Memorizer;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>Draws attention to things: they swell and shrink a few times, and are as before afterwards.</summary>
public class ScaleGuide(IEnumerable<Node> items, float destScale) : IDisposable
{
    private const float LegSeconds = 0.5f;
    private const int Legs = 4;

    private readonly TargetMemorizer<Node, Vector3>[] _items = [.. items.Select(MemorizerFactory.ScaleMemorizer)];
    private Sequence? _sequence;

    /// <summary>Begins, or begins anew; null when there is nothing to show.</summary>
    public Sequence? Start()
    {
        if (_sequence is { IsActive: true } running)
        {
            running.Restart();
            return running;
        }
        var living = _items.Where(static item => item.Target.IsAlive).ToArray();
        if (living.Length == 0)
            return null;
        _sequence = new Sequence(living[0].Target);
        foreach (var item in living)
            _sequence.With(item.Target.ScaleTo(item.MemorizedValue * destScale, LegSeconds).BackAndForth(Legs));
        return _sequence;
    }

    /// <summary>Begins; ends with the last swelling. Cancelling the token ends it at once, and all is as before.</summary>
    public async Task Start(CancellationToken token)
    {
        if (Start() is { } sequence && await sequence.Finished(token) && sequence == _sequence)
            Stop();
    }

    public void Stop()
    {
        _sequence?.Kill();
        _sequence = null;
        foreach (var item in _items)
            item.Reset();
    }

    public virtual void Dispose()
    {
        Stop();
        GC.SuppressFinalize(this);
    }
}
