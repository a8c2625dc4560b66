namespace Tovana.VaskLab;

/// <summary>
/// Plays tracks on a figure: animations one after another, repeated, by chance, and with actions between them. Derived classes name
/// their tracks, and say in <see cref="PlayDefault"/> what the figure does when there is nothing else.
/// </summary>
public abstract class VaskSpineAnimationBase : IDisposable
{
    private const float FirstMoment = 0.001f;

    private INext? _currentTrack;
    private TrackEntry? _prevEntry;

    protected VaskSpineAnimationBase(Node go)
    {
        View = GetSpine(go);
        Alpha = new VaskSpineAlpha(View);
    }

    /// <summary>Told of each animation that begins.</summary>
    public event Action<AniTrackProps>? OnAnimationStart;

    public VaskSpineAlpha Alpha { get; }

    public Node GetGO => View.Node;

    protected ISkeletonView View { get; }

    /// <summary>The figure on a node or below it, rather one in the world than one on a canvas.</summary>
    public static ISkeletonView GetSpine(Node go) =>
        (ISkeletonView?)go.Find<SkeletonRenderer>(Among.Active) ?? go.Find<SkeletonGraphic>(Among.Active) ?? throw new ArgumentException($"{go.Name} has no figure.", nameof(go));

    /// <summary>Starts an animation; null when it has no name. At a time scale of 0 it shows its first moment and stays.</summary>
    public static TrackEntry? SetUpAnimationState(AnimationState state, AniTrackProps props)
    {
        if (string.IsNullOrEmpty(props.Name))
            return null;
        var entry = state.Set(0, props.Name);
        entry.TimeScale = props.TimeScale;
        if (props.MixDuration >= 0)
            entry.MixDuration = props.MixDuration;
        if (props.TimeScale == 0)
        {
            entry.MixDuration = 0;
            state.Advance(FirstMoment);
        }
        return entry;
    }

    public void SetTrack(string aniName, int repeatCnt = 1, float timeScale = 1, float mixDuration = -1) =>
        SetTrack(Repeater.Create(aniName, repeatCnt, timeScale, mixDuration));

    public void SetTrack(INext track, int repeatCnt) => SetTrack(Repeater.Create(track, repeatCnt));

    /// <summary>Plays a track from its beginning, instead of the one before.</summary>
    public void SetTrack(INext track)
    {
        RemoveEntryEvent();
        _currentTrack = track;
        track.Reset();
        PlayNext();
    }

    /// <summary>The time scale at which the animation takes so many seconds.</summary>
    public float GetTimeScale(string aniName, float playDuration) => GetAnimation(aniName)!.Length / playDuration;

    public Movement? GetAnimation(string name) => View.Skeleton.Data.FindAnimation(name);

    /// <summary>Writes the names of all animations to the log, for whoever makes a lecture.</summary>
    public void PrintAnimationNamesWithArray() =>
        Game.Current.Log.Info(string.Join(",", View.Skeleton.Data.Animations.Select(static movement => $"\"{movement.Name}\"")));

    public abstract void PlayDefault();

    public virtual void Dispose()
    {
        RemoveEntryEvent();
        OnAnimationStart = null;
        GC.SuppressFinalize(this);
    }

    /// <summary>Plays one animation, and ends after it.</summary>
    protected Task CallAfterMotion(string motionName, Action? onComplete, CancellationToken token)
    {
        var isOver = false;
        SetTrack(new Sequential().Add(motionName).Add(() =>
        {
            onComplete?.Invoke();
            isOver = true;
        }));
        return Wait.Until(() => isOver, token);
    }

    private void PlayNext()
    {
        var track = _currentTrack;
        var props = track?.Next();
        // An action on the way may have set another track, which plays already.
        if (_currentTrack != track)
            return;
        if (props is null)
            PlayDefault();
        else
            PlayAni(props);
    }

    private void PlayAni(AniTrackProps props)
    {
        RemoveEntryEvent();
        if (SetUpAnimationState(View.State, props) is not { } entry)
            return;
        _prevEntry = entry;
        entry.Complete += OnAnimationComplete;
        OnAnimationStart?.Invoke(props);
    }

    private void OnAnimationComplete(TrackEntry entry) => PlayNext();

    private void RemoveEntryEvent()
    {
        if (_prevEntry is not null)
            _prevEntry.Complete -= OnAnimationComplete;
        _prevEntry = null;
    }
}
