namespace Tovana.Engine;

/// <summary>One track: the animation that plays, those that wait behind it, and the pose from which it takes over.</summary>
internal sealed class AnimationTrack(Skeleton skeleton)
{
    private const float Hair = 1e-4f;

    /// <summary>The seconds for which a smile stays when the cheer is over.</summary>
    private const float Lingering = 1;

    private readonly BonePose[] _from = new BonePose[skeleton.Data.Bones.Count];

    /// <summary>The one before, until the current one has taken over; and the same if it was played once, for what lingers of it.</summary>
    private TrackEntry? _replaced, _felt;

    private bool _isEndDue;
    private float _mixTime;

    public TrackEntry? Current { get; private set; }
    public List<TrackEntry> Queue { get; } = [];

    /// <summary>How far the current animation has taken over from the one before.</summary>
    private float Share => _replaced is not null && Current is { MixDuration: > 0 } current ? MathF.Min(1, _mixTime / current.MixDuration) : 1;

    public void Set(TrackEntry? entry)
    {
        Queue.Clear();
        Begin(entry);
        if (entry is null)
            TellEndOfReplaced();
    }

    /// <summary>How long after the start of the last entry a new one begins.</summary>
    public float DelayOf(float delay)
    {
        var last = Queue.Count > 0 ? Queue[^1] : Current!;
        if (delay > 0)
            return delay;
        // The end of the pass that runs now; those that wait are still before their first.
        var passes = last == Current && last.Loop && last.Duration > 0 ? MathF.Floor((last.TrackTime / last.Duration) + Hair) + 1 : last.LastPass + 1;
        return MathF.Max(0, (last.Duration * passes) + delay);
    }

    public void Advance(float seconds)
    {
        if (Current is not { } entry)
            return;
        _mixTime += MathF.Abs(seconds);
        if (Share >= 1)
        {
            TellEndOfReplaced();
            _replaced = null;
        }
        // Whoever heard of that may have set another one, which begins with the next step.
        if (Current != entry)
            return;
        // One that ended long ago and now runs backwards begins at its end.
        var before = entry.IsReversed && !entry.Loop ? MathF.Min(entry.TrackTime, entry.Duration) : entry.TrackTime;
        entry.TrackTime = before + (seconds * entry.TimeScale);
        Tell(entry, before);
        if (Current != entry || Queue is not [var next, ..])
            return;
        // Whoever waits behind an animation that runs backwards comes when it is back at its beginning.
        var over = entry.IsReversed ? -entry.TrackTime : entry.TrackTime - next.Delay;
        if (over < (entry.IsReversed ? 0 : -Hair))
            return;
        // It may have been over long before anything came to wait behind it.
        over = Math.Clamp(over, 0, MathF.Abs(entry.TrackTime - before));
        Queue.RemoveAt(0);
        Begin(next);
        // What the frame went beyond the change belongs to the new one.
        if (Current == next && over > 0)
            next.TrackTime += over * next.TimeScale;
    }

    public void Apply(Span<BonePose> pose, bool isLowest)
    {
        if (Current is not { } entry)
            return;
        entry.Animation?.Write(pose, entry.SeenTime, entry.Alpha, entry.IsAdded, entry.From is { } bone ? skeleton.Data.FindBone(bone) : -1);
        if (entry is { Loop: false, Carried: > 0, Animation: { Lift: >= 0 } leap })
            pose[leap.Lift].Y = float.Lerp(pose[leap.Lift].Y, skeleton.Data.Bones[leap.Lift].Rest.Y, entry.Carried);
        entry.Animation?.Dress(skeleton, entry.SeenTime, entry.IsDue && !skeleton.Rests);
        if (_mixTime < Lingering && _felt?.Animation is { } felt && entry is { Loop: true, Animation: { IsInOwnTime: true } now })
            now.Keep(felt, _felt.AnimationTime + _mixTime, skeleton);
        var share = Share;
        if (share >= 1)
            return;
        share = share * share * (3 - (2 * share));
        for (var i = 0; i < pose.Length; i++)
            if (isLowest || entry.Animation?.Moves(i) == true || _replaced!.Animation?.Moves(i) == true)
                pose[i] = BonePose.Lerp(_from[i], pose[i], share);
    }

    private void Begin(TrackEntry? entry)
    {
        TellEndOfReplaced();
        (_replaced, _felt, _isEndDue, _mixTime) = (Current, Current is { Loop: false } ? Current : null, Current is not null, 0);
        skeleton.Pose.CopyTo(_from);
        Current = entry;
        entry?.TellStart();
    }

    private void TellEndOfReplaced()
    {
        if (!_isEndDue)
            return;
        _isEndDue = false;
        _replaced!.TellEnd();
    }

    /// <summary>Tells what lies between two times of a track: the events of each pass, then its end.</summary>
    private void Tell(TrackEntry entry, float before)
    {
        var (now, length) = (entry.TrackTime, entry.Duration);
        if (now == before)
            return;
        if (length <= 0)
        {
            if (before == 0)
                Complete(entry);
            return;
        }
        if (now < before)
        {
            TellBackwards(entry, before);
            return;
        }
        for (var pass = entry.Loop ? MathF.Floor(before / length) : entry.LastPass; pass * length <= now; pass++)
        {
            var start = pass * length;
            foreach (var (time, name) in entry.Animation!.Events)
            {
                var at = start + time - entry.AnimationStart;
                if (at >= start && at <= start + length && at <= now && (at > before || (at == 0 && before == 0)))
                    entry.TellEvent(name);
                if (Current != entry)
                    return;
            }
            if (start + length > before + Hair && start + length <= now + Hair)
                Complete(entry);
            if (!entry.Loop || Current != entry)
                return;
        }
    }

    /// <summary>A pass that runs backwards ends at its beginning.</summary>
    private void TellBackwards(TrackEntry entry, float before)
    {
        var (now, length) = (entry.TrackTime, entry.Duration);
        for (var pass = entry.Loop ? MathF.Ceiling(before / length) - 1 : 0; (pass + 1) * length > now; pass--)
        {
            var start = pass * length;
            for (var i = entry.Animation!.Events.Length - 1; i >= 0; i--)
            {
                var (time, name) = entry.Animation.Events[i];
                var at = start + time - entry.AnimationStart;
                if (at >= start && at <= start + length && at >= now && at < before)
                    entry.TellEvent(name);
                if (Current != entry)
                    return;
            }
            if (entry.Loop ? start >= now && start < before : before >= 0 && now < 0)
                Complete(entry);
            if (!entry.Loop || Current != entry)
                return;
        }
    }

    private void Complete(TrackEntry entry)
    {
        TellEndOfReplaced();
        entry.TellComplete();
    }
}
