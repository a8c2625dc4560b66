namespace Tovana.Engine;

/// <summary>What a figure plays: numbered tracks, each with an animation and those that wait behind it. Higher tracks lie over lower ones.</summary>
public sealed class AnimationState(Skeleton skeleton)
{
    private readonly List<AnimationTrack> _tracks = [];

    public Skeleton Skeleton { get; } = skeleton;

    /// <summary>How fast all tracks run; 0 holds them.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Told of each animation that begins.</summary>
    public event Action<TrackEntry>? Start;

    /// <summary>Told at the end of every pass of every animation.</summary>
    public event Action<TrackEntry>? Complete;

    /// <summary>Told of each animation whose place another one has fully taken.</summary>
    public event Action<TrackEntry>? End;

    /// <summary>Told the name of each event in what plays.</summary>
    public event Action<TrackEntry, string>? Event;

    /// <summary>Whether the figure has an animation of just this name.</summary>
    public bool HasAnimation(string name) => Skeleton.Data.FindAnimation(name) is not null;

    /// <summary>Plays an animation now, in place of whatever the track plays; those that wait are forgotten.</summary>
    public TrackEntry Set(int track, string name, bool loop = false)
    {
        var entry = Make(name, loop);
        TrackAt(track).Set(entry);
        return entry;
    }

    /// <summary>Plays an animation on the first track now, once, and then another one for as long as nothing else comes.</summary>
    public TrackEntry PlayOnce(string name, string then = "idle")
    {
        var entry = Set(0, name);
        Add(0, then, loop: true);
        return entry;
    }

    /// <summary>
    /// Plays an animation behind the last one of the track. A delay above 0 counts from the beginning of that one; 0 waits for the end of
    /// its pass; one below 0 comes that long before the end. On an empty track it begins at once.
    /// </summary>
    public TrackEntry Add(int track, string name, bool loop = false, float delay = 0)
    {
        var target = TrackAt(track);
        if (target.Current is null)
            return Set(track, name, loop);
        var entry = Make(name, loop);
        entry.Delay = target.DelayOf(delay);
        target.Queue.Add(entry);
        return entry;
    }

    /// <summary>Brings the figure back to rest over some seconds.</summary>
    public TrackEntry SetEmpty(int track, float mix = SkeletonData.StandardMix)
    {
        var entry = new TrackEntry(this, "", null, false, mix);
        TrackAt(track).Set(entry);
        return entry;
    }

    /// <summary>Empties a track; the figure stays as it is until something else moves it.</summary>
    public void Clear(int track) => TrackAt(track).Set(null);

    public TrackEntry? Current(int track = 0) => track < _tracks.Count ? _tracks[track].Current : null;

    /// <summary>The animation that comes next on a track, or null.</summary>
    public TrackEntry? Next(int track = 0) => track < _tracks.Count && _tracks[track].Queue is [var next, ..] ? next : null;

    /// <summary>Moves all tracks on and tells what happened on the way.</summary>
    public void Advance(float seconds)
    {
        Skeleton.BeginFrame();
        for (var i = 0; i < _tracks.Count; i++)
            _tracks[i].Advance(seconds * TimeScale);
        Apply();
    }

    /// <summary>Brings the skeleton into the pose of this moment.</summary>
    public void Apply()
    {
        Skeleton.IsPoseDue = false;
        if (!_tracks.Exists(static track => track.Current is not null))
            return;
        var pose = Skeleton.Pose;
        for (var i = 0; i < pose.Length; i++)
            pose[i] = Skeleton.Data.Bones[i].Rest;
        Skeleton.ForgetAnimations();
        for (var i = 0; i < _tracks.Count; i++)
            _tracks[i].Apply(pose, isLowest: i == 0);
    }

    internal void TellStart(TrackEntry entry) => Tell(Start, entry);
    internal void TellComplete(TrackEntry entry) => Tell(Complete, entry);
    internal void TellEnd(TrackEntry entry) => Tell(End, entry);
    internal void TellEvent(TrackEntry entry, string name) => Tell(Event, entry, name);

    internal static void Tell(Action<TrackEntry>? listeners, TrackEntry entry) =>
        Guarded.Tell(listeners, entry, static (listener, entry) => listener(entry));

    internal static void Tell(Action<TrackEntry, string>? listeners, TrackEntry entry, string name) =>
        Guarded.Tell(listeners, (entry, name), static (listener, news) => listener(news.entry, news.name));

    private AnimationTrack TrackAt(int index)
    {
        Skeleton.IsPoseDue = true;
        while (_tracks.Count <= index)
            _tracks.Add(new AnimationTrack(Skeleton));
        return _tracks[index];
    }

    private TrackEntry Make(string name, bool loop)
    {
        var data = Skeleton.Data;
        var animation = data.FindNearestAnimation(name);
        if (animation is null)
        {
            // Whoever waits for its end still gets one.
            animation = data.Resolve is null ? null : data.Animations.FirstOrDefault();
            Game.Current.Log.Warning($"\"{data.Name}\" has no animation \"{name}\"; it plays \"{animation?.Name ?? "nothing"}\".");
        }
        return new TrackEntry(this, name, animation, loop, data.Mix);
    }
}
