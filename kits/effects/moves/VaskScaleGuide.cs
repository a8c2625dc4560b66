namespace Tovana.VaskLab;

/// <summary>Lets the things that can be touched swell when a child hesitates, again and again until it is stopped.</summary>
/// <param name="lectureCodeForDebug">Stands before an error.</param>
public sealed class VaskScaleGuide(string lectureCodeForDebug = "") : IDisposable
{
    private readonly VaskDelayCall _delayCall = new();
    private List<Node> _items = [];
    private ScaleGuide? _swelling;
    private MindSet? _mindSet;
    private float _delaySec, _scale;
    private bool _autoRepeat, _isRun, _isInit;

    public event Action? OnGuideStart, OnGuideEnd;

    /// <summary>Says once which things swell to which share of their size, and whether they do so again after each pause.</summary>
    public VaskScaleGuide Init(IEnumerable<Node> items, float scale, bool autoRepeat)
    {
        if (_isInit)
            throw new InvalidOperationException("Init is called once.");
        (_isInit, _items, _scale, _autoRepeat) = (true, [.. items], scale, autoRepeat);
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
            _swelling?.Stop();
            _swelling = new ScaleGuide(_items, _scale);
            _swelling.Start(RepeatIfAuto);
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"[ScaleGuide={lectureCodeForDebug}]", error);
        }
    }

    /// <summary>Everything is as large as before at once.</summary>
    public void Stop()
    {
        _isRun = false;
        _delayCall.Dispose();
        _swelling?.Stop();
    }

    /// <summary>Leaves a thing out from now on; without any it stops.</summary>
    public void Remove(Node item)
    {
        if (!_items.Remove(item))
            return;
        _swelling?.Stop(item);
        if (_items.Count == 0)
            Stop();
    }

    public void Dispose()
    {
        Stop();
        _items = [];
        (OnGuideStart, OnGuideEnd) = (null, null);
    }

    private void RepeatIfAuto()
    {
        OnGuideEnd?.Invoke();
        if (_isRun && _autoRepeat)
            Repeat();
    }
}
