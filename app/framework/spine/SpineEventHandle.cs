namespace Tovana.Common.Script.BaseFramework.Spine;

/// <summary>One happening that waits for its time in an animation that plays.</summary>
internal sealed class SpineEventHandle
{
    private readonly TrackEntry _trackEntry;
    private readonly SpineEventData _eventData;
    private readonly float _loopInterval;
    private float _eventTime;

    public SpineEventHandle(TrackEntry trackEntry, SpineEventData eventData)
    {
        (_trackEntry, _eventData, _eventTime) = (trackEntry, eventData, eventData.eventTime);
        _loopInterval = MathF.Max(eventData.eventTime, trackEntry.Duration);
        trackEntry.End += _ => IsDone = true;
    }

    public bool IsDone { get; private set; }

    /// <summary>Lets it happen when its time has come. Answers whether it is over.</summary>
    public bool Tick()
    {
        if (IsDone || _trackEntry.TrackTime < _eventTime)
            return IsDone;
        _eventTime += _loopInterval;
        // What holds its last moment has no further rounds.
        IsDone = !_eventData.loop || !_trackEntry.Loop;
        _eventData.callback?.Invoke();
        return IsDone;
    }
}
