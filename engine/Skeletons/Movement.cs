namespace Tovana.Engine;

/// <summary>
/// An animation of a skeleton: how its bones move, what its slots show, and what happens at which times.
/// It is worked out when it is first seen: most figures play only a few of theirs.
/// </summary>
public sealed class Movement
{
    private readonly SkeletonData _data;
    private Action<MovementBuilder> _move;
    private MovementTracks? _tracks;

    internal Movement(SkeletonData data, string name, float length, Action<MovementBuilder> move)
    {
        if (length <= 0)
            throw new ArgumentOutOfRangeException(nameof(length), $"\"{name}\" takes no time.");
        (_data, Name, Length, _move) = (data, name, length, move);
    }

    public string Name { get; }

    /// <summary>The length of a pass in seconds.</summary>
    public float Length { get; }

    /// <summary>How far the figure has to go in a pass so that its feet or wheels don't slide; 0 when it stays.</summary>
    public float Way => Tracks.Way;

    /// <summary>The bone that lifts the figure off the ground, or -1.</summary>
    internal int Lift => Tracks.Lift;

    /// <summary>Whether each figure does it again and again in its own time.</summary>
    internal bool IsInOwnTime => Tracks.IsInOwnTime;

    internal (float Time, string Name)[] Events => Tracks.Events;

    /// <summary>Two games may ask for it at the same time; both come to the same result.</summary>
    private MovementTracks Tracks => _tracks ??= MovementBuilder.Run(_data, Length, _move);

    /// <summary>Lets more happen in it, before anybody has seen it.</summary>
    public void Also(Action<MovementBuilder> move) => _move += move;

    /// <summary>Keeps what lingers of the one before, unless this one has something of its own to show there.</summary>
    internal void Keep(Movement before, float time, Skeleton skeleton)
    {
        foreach (var track in before.Tracks.Slots)
            if (track.Manner == SlotManner.Lingering && !Array.Exists(Tracks.Slots, own => own.Slot == track.Slot && own.Manner != SlotManner.NowAndThen))
                skeleton.Animate(track.Slot, track.At(time));
    }

    internal bool Moves(int bone)
    {
        foreach (var track in Tracks.Bones)
            if (track.Bone == bone)
                return true;
        return false;
    }

    /// <summary>Lays the bones of this moment over a pose: in its place, or added to it.</summary>
    /// <param name="from">Only this bone and what it carries; -1 for all.</param>
    internal void Write(Span<BonePose> pose, float time, float alpha, bool isAdded, int from)
    {
        foreach (var track in Tracks.Bones)
            if (from < 0 || _data.Carries(from, track.Bone))
                track.Write(ref pose[track.Bone], _data.Bones[track.Bone].Rest, time, alpha, isAdded);
    }

    /// <summary>Shows what the slots carry at this moment.</summary>
    /// <param name="isDue">Whether what happens only now and then does so in this pass.</param>
    internal void Dress(Skeleton skeleton, float time, bool isDue)
    {
        foreach (var track in Tracks.Slots)
            skeleton.Animate(track.Slot, track.At(isDue || track.Manner != SlotManner.NowAndThen ? time : 0));
        foreach (var (slot, keys) in Tracks.Fades)
            skeleton.Slots[slot].Animate(MotionKey.Evaluate(keys, time));
    }
}
