namespace Tovana.Common.Script.BaseFramework.Spine;

/// <summary>Lets things happen at given times of a figure's animations.</summary>
public sealed class SpineEventHandler : Component
{
    /// <summary>What happens from the start on.</summary>
    public List<SpineEventData> eventDataList = [];

    private readonly Dictionary<string, List<SpineEventData>> _events = [];
    private readonly List<SpineEventHandle> _handles = [];
    private AnimationState? _animationState;

    public static SpineEventHandler Create(Node node, AnimationState animationState)
    {
        var handler = node.Add<SpineEventHandler>();
        handler.Initialize(animationState);
        return handler;
    }

    public void Initialize(AnimationState? animationState)
    {
        if (animationState is null || _animationState is not null)
            return;
        _animationState = animationState;
        animationState.Start += OnAnimationStart;
    }

    /// <summary>Counts from the animation's next start on.</summary>
    public void AddEventData(SpineEventData eventData)
    {
        if (!_events.TryGetValue(eventData.animationName, out var events))
            _events[eventData.animationName] = events = [];
        events.Add(eventData);
    }

    public void RemoveEventData(SpineEventData eventData)
    {
        if (_events.TryGetValue(eventData.animationName, out var events))
            events.Remove(eventData);
    }

    protected override void OnStart()
    {
        if (_animationState is not null)
            return;
        if (Node.Get<ISkeletonView>() is not { } view)
        {
            FWDebug.LogError($"{Node.Name} has no figure whose animations could be followed.");
            Destroy();
            return;
        }
        Initialize(view.State);
        eventDataList.ForEach(AddEventData);
    }

    protected override void OnUpdate() => _handles.RemoveAll(static handle => handle.Tick());

    protected override void OnDestroy()
    {
        if (_animationState is not null)
            _animationState.Start -= OnAnimationStart;
    }

    private void OnAnimationStart(TrackEntry entry)
    {
        foreach (var (name, events) in _events)
            if (entry.Is(name))
                _handles.AddRange(events.Select(data => new SpineEventHandle(entry, data)));
    }
}
