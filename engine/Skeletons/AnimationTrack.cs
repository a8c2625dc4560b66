namespace Tovana.Engine;

/// <summary>One track: the animation that plays, those that wait behind it, and the pose from which it takes over.</summary>
internal sealed class AnimationTrack(Skeleton skeleton, AnimationState state)
{
    private const float Hair = 1e-4f;

    private readonly BonePose[] _from = new BonePose[skeleton.Data.Bones.Count];
    private TrackEntry? _replaced;
    private float _mixTime;

    public TrackEntry? Current { get; private set; }
    public List<TrackEntry> Queue { get; } = [];

    private bool IsMixing => _replaced is not null && Current is { } current && _mixTime < current.MixDuration;

    public void Set(TrackEntry? entry)
    {
        Queue.Clear();
        Begin(entry);
    }

    /// <summary>How long after the start of the last entry a new one begins.</summary>
    public float DelayOf(float delay)
    {
        var last = Queue.Count > 0 ? Queue[^1] : Current!;
        if (delay > 0)
            return delay;
        // The end of the pass that runs now; those that wait are still before their first.
        var passes = last == Current && last.Loop && last.Duration > 0 ? MathF.Floor((last.TrackTime / last.Duration) + Hair) + 1 : 1;
        return MathF.Max(0, (last.Duration * passes) + delay);
    }

    public void Advance(float seconds)
    {
        if (Current is not { } entry)
            return;
        if (_replaced is { } replaced)
        {
            _mixTime += seconds;
            if (!IsMixing)
            {
                _replaced = null;
                replaced.TellEnd();
            }
        }
        var before = entry.TrackTime;
        entry.TrackTime += seconds * entry.TimeScale;
        Tell(entry, before);
        if (Current != entry || Queue is not [var next, ..] || entry.TrackTime < next.Delay - Hair)
            return;
        var over = MathF.Max(0, entry.TrackTime - next.Delay);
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
        var alpha = entry.Alpha;
        if (isLowest && IsMixing)
        {
            Write(entry, pose, alpha);
            var share = _mixTime / entry.MixDuration;
            share = share * share * (3 - (2 * share));
            for (var i = 0; i < pose.Length; i++)
                pose[i] = BonePose.Lerp(_from[i], pose[i], share);
            return;
        }
        if (IsMixing)
            alpha *= _mixTime / entry.MixDuration;
        Write(entry, pose, alpha);
    }

    private void Begin(TrackEntry? entry)
    {
        if (_replaced is { } earlier)
            earlier.TellEnd();
        (_replaced, _mixTime) = (Current, 0);
        skeleton.Pose.CopyTo(_from);
        Current = entry;
        entry?.TellStart();
        if (entry is not null)
            state.TellStart(entry);
    }

    private static void Tell(TrackEntry entry, float before)
    {
        if (entry.Animation is not { } animation || entry.TrackTime <= before)
            return;
        var length = animation.Length;
        for (var pass = entry.Loop ? (int)MathF.Floor((before / length) + Hair) : 0; pass * length < entry.TrackTime; pass++)
        {
            var start = pass * length;
            foreach (var (time, name) in animation.Events)
                if (start + time > before - (before == 0 ? Hair : 0) && start + time <= entry.TrackTime)
                    entry.TellEvent(name);
            if (start + length > before + Hair && start + length <= entry.TrackTime + Hair)
                entry.TellComplete();
            if (!entry.Loop)
                break;
        }
    }

    private void Write(TrackEntry entry, Span<BonePose> pose, float alpha)
    {
        if (entry.Animation is not { } animation)
            return;
        var time = entry.AnimationTime;
        foreach (var (bone, channel, keys) in animation.Bones)
        {
            var value = MotionKey.Evaluate(keys, time);
            ref var part = ref pose[bone];
            var rest = skeleton.Data.Bones[bone].Rest;
            switch (channel)
            {
                case BoneChannel.X:
                    part.X = float.Lerp(part.X, rest.X + value, alpha);
                    break;
                case BoneChannel.Y:
                    part.Y = float.Lerp(part.Y, rest.Y + value, alpha);
                    break;
                case BoneChannel.Turn:
                    part.Turn = float.Lerp(part.Turn, rest.Turn + value, alpha);
                    break;
                case BoneChannel.ScaleX:
                    part.ScaleX = float.Lerp(part.ScaleX, rest.ScaleX * value, alpha);
                    break;
                default:
                    part.ScaleY = float.Lerp(part.ScaleY, rest.ScaleY * value, alpha);
                    break;
            }
        }
        foreach (var (index, keys) in animation.Slots)
            skeleton.Slots[index].Attachment = skeleton.Find(skeleton.Slots[index].Data.Name, At(keys, time));
        foreach (var (index, keys) in animation.Fades)
            skeleton.Slots[index].Color = skeleton.Slots[index].Color.WithAlpha(MotionKey.Evaluate(keys, time));
    }

    private static string? At((float Time, string? Attachment)[] keys, float time)
    {
        var shown = keys[0].Attachment;
        foreach (var key in keys)
            if (key.Time <= time)
                shown = key.Attachment;
        return shown;
    }
}
