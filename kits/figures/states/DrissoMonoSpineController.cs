namespace Tovana.Modules.Common.Wendo;

/// <summary>
/// A figure that is always in some state, like "Idle" or "Walk": it goes back there after everything else that it plays.
/// A state that the scene doesn't describe is the animation of its name, for ever.
/// </summary>
public class DrissoMonoSpineController : MonoSpineController
{
    private const int Track = 0;
    private const float Mix = 0.25f;

    private DrissoSpineState? _state;
    private StateClock? _clock;
    private int _index;
    private float _left, _mix = Mix, _speed = 1;
    private bool _hasOwnLength;

    /// <summary>The figure begins with the first one.</summary>
    public List<DrissoSpineState> states = [];

    /// <summary>What is played when an animation of this name is asked for.</summary>
    public Dictionary<string, string> overrideAnimationNames = [];

    public List<DrissoAnimationEvent> animationEvents = [];

    /// <summary>Whether it begins with a state by itself.</summary>
    public bool isInitState = true;

    /// <summary>The state that it is in, or goes back to.</summary>
    public string? LastStateName { get; private set; }

    /// <summary>The animation that was asked for last.</summary>
    public string? CurrentAnimationName { get; private set; }

    /// <summary>The seconds that the present animation takes.</summary>
    public float GetCurrentAnimationTime => GetAnimationTime(CurrentAnimationName);

    /// <summary>The seconds that are left of the present animation.</summary>
    public float GetCurrentAnimationRemainTime => GetCurrentAnimationTime - ((AnimationState.Current(Track)?.TrackTime ?? 0) / _speed);

    /// <summary>In seconds, as fast as the figure moves now.</summary>
    public float GetAnimationTime(string? animationName) =>
        string.IsNullOrEmpty(animationName) ? 0 : (Skeleton.Data.FindNearestAnimation(animationName)?.Length ?? 0) / _speed;

    /// <param name="stateName">Without a name it is the first one.</param>
    /// <param name="index">The animation with which it begins.</param>
    /// <param name="mixDuration">The seconds in which its animations take over.</param>
    public void SetState(string? stateName = null, int index = 0, float mixDuration = Mix)
    {
        if (string.IsNullOrEmpty(stateName) && states.Count == 0)
            return;
        var state = string.IsNullOrEmpty(stateName) ? states[0] : states.Find(state => state.name == stateName) ?? new(stateName, stateName);
        Enter(state, index, mixDuration);
        _clock = new StateClock(state.stateEvent);
        state.startEvent?.Invoke();
    }

    /// <summary>Plays an animation once, or for ever, and tells how many seconds it takes.</summary>
    /// <param name="aniStateName">Without a name the figure comes to rest.</param>
    /// <param name="loop">Whether it goes on for ever.</param>
    /// <param name="mixDuration">The seconds in which it takes over.</param>
    /// <param name="endAction">Called at its end; without one the figure goes back to its last state.</param>
    public float SetAnimation(string aniStateName, bool loop = false, float mixDuration = Mix, Action? endAction = null)
    {
        (_state, _clock) = (null, null);
        var entry = Play(overrideAnimationNames.GetValueOrDefault(aniStateName) is { Length: > 0 } other ? other : aniStateName, loop, mixDuration);
        if (!loop)
            entry.Complete += _ => (endAction ?? GoBack)();
        return GetCurrentAnimationTime;

        void GoBack()
        {
            if (LastStateName is not null)
                SetState(LastStateName, mixDuration: mixDuration);
        }
    }

    public void SetPauseAnimation(bool pause) => AnimationState.TimeScale = pause ? 0 : _speed;

    public void SetAnimationTimeScale(float timeScale) => AnimationState.TimeScale = _speed = timeScale;

    public void SetAttachment(string slotName, string? attachmentName) => Skeleton.SetAttachment(slotName, attachmentName);

    /// <summary>Until what plays now is over.</summary>
    public Task NowAnimationEndCheck() => TrovikSpineUtility.WaitForSpineComplete(ISkeletonAnimation, Track);

    protected override void OnCreate()
    {
        if (animationEvents.Count == 0)
            return;
        var handler = SpineEventHandler.Create(Node, AnimationState);
        foreach (var one in animationEvents)
            if (Skeleton.Data.FindNearestAnimation(one.animationName) is { } animation)
                handler.AddEventData(new(one.animationName, animation.Length * one.invokeMoment / 100, loop: true, one.call));
    }

    protected override void OnStart()
    {
        // Nothing is told of it yet: its sounds would come before the lecture has begun.
        if (isInitState && CurrentAnimationName is null && states is [var first, ..])
            Enter(first, 0, Mix);
    }

    protected override void OnUpdate()
    {
        if (_state is not { } state || AnimationState.TimeScale <= 0)
            return;
        var seconds = Game.Clock.Step;
        _clock?.Advance(seconds);
        // Only an animation's own length follows the figure's speed, not the seconds that a state names.
        if (state != _state || state.animations.Length < 2 || (_left -= _hasOwnLength ? seconds * AnimationState.TimeScale : seconds) > 0)
            return;
        PlayStep(state.isRandom ? Another(state) : (_index + 1) % state.animations.Length);
    }

    private int Another(DrissoSpineState state) => (_index + Game.Random.Range(1, state.animations.Length)) % state.animations.Length;

    private void Enter(DrissoSpineState state, int index, float mixDuration)
    {
        (_state, _clock, _mix, LastStateName) = (state, null, mixDuration, state.name);
        PlayStep(index);
    }

    private void PlayStep(int index)
    {
        _index = index;
        var (name, duration) = _state!.animations[index];
        var entry = Play(name, loop: true, _mix);
        _hasOwnLength = duration <= 0;
        _left = _hasOwnLength ? entry.Duration : duration;
    }

    private TrackEntry Play(string name, bool loop, float mixDuration)
    {
        CurrentAnimationName = name;
        AnimationState.TimeScale = _speed;
        if (name.Length == 0)
            return AnimationState.SetEmpty(Track, mixDuration);
        var entry = AnimationState.Set(Track, name, loop);
        entry.MixDuration = mixDuration;
        return entry;
    }
}
