namespace Tovana.VaskLab;

/// <summary>Lets the things that can be touched swell when a child hesitates, again and again until it is stopped.</summary>
/// <param name="lectureCodeForDebug">Stands before an error.</param>
public sealed class VaskScaleGuide(string lectureCodeForDebug = "") : IDisposable
{
    private const float LegSeconds = 0.5f;
    private const int Legs = 4;

    private readonly VaskDelayCall _delayCall = new();
    private List<VaskTransformMemorizer> _items = [];
    private Sequence? _pulse;
    private MindSet? _mindSet;
    private float _delaySec, _scale;
    private bool _autoRepeat, _isRun, _isInit;

    public event Action? OnGuideStart, OnGuideEnd;

    /// <summary>Says once which things swell to which share of their size, and whether they do so again after each pause.</summary>
    public VaskScaleGuide Init(IEnumerable<Node> items, float scale, bool autoRepeat)
    {
        if (_isInit)
            throw new InvalidOperationException("init은 1회만 허용");
        (_isInit, _items, _scale, _autoRepeat) = (true, [.. items.Select(static item => new VaskTransformMemorizer(item))], scale, autoRepeat);
        return this;
    }

    public VaskScaleGuide Init(IEnumerable<VaskTransformMemorizer> items, float scale, bool autoRepeat) => Init(items.Select(static item => item.Node), scale, autoRepeat);

    /// <summary>Lets the child be spoken to each time.</summary>
    public VaskScaleGuide AttachMindSet(MindSet ms)
    {
        _mindSet = ms;
        return this;
    }

    /// <summary>Begins after so many seconds, which count anew with each call.</summary>
    public void Start(float delaySec)
    {
        (_isRun, _delaySec) = (true, delaySec);
        _delayCall.Dispose();
        _delayCall.Add(delaySec, StartTween);
    }

    /// <summary>Begins anew after the same time.</summary>
    public void Repeat() => Start(_delaySec);

    /// <summary>Shows it now.</summary>
    public void StartTween()
    {
        try
        {
            _mindSet?.WhatAreYouDoingNow();
            OnGuideStart?.Invoke();
            Pulse();
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"[ScaleGuide={lectureCodeForDebug}]", error);
        }
    }

    /// <summary>Everything is as large as before at once.</summary>
    public void Stop()
    {
        End();
        foreach (var item in _items)
            item.scale.Reset();
    }

    /// <summary>Leaves a thing out from now on; without any it stops.</summary>
    public void Remove(Node item)
    {
        if (_items.Find(other => other.Node == item) is not { } found)
            return;
        _items.Remove(found);
        found.scale.Reset();
        if (_items.Count == 0)
            Stop();
    }

    public void Dispose()
    {
        End();
        _items = [];
        (OnGuideStart, OnGuideEnd) = (null, null);
    }

    private void Pulse()
    {
        _pulse?.Kill();
        var living = _items.Where(static item => item.Node.IsAlive).ToArray();
        if (living.Length == 0)
            return;
        _pulse = new Sequence();
        foreach (var item in living)
        {
            // From its own size, also when it was just about to swell.
            item.scale.Reset();
            _pulse.With(item.Node.ScaleTo(item.scale.Value * _scale, LegSeconds).BackAndForth(Legs));
        }
        _pulse.OnComplete(RepeatIfAuto);
    }

    private void RepeatIfAuto()
    {
        OnGuideEnd?.Invoke();
        if (_isRun && _autoRepeat)
            Repeat();
    }

    private void End()
    {
        _isRun = false;
        _delayCall.Dispose();
        _pulse?.Kill();
    }
}
