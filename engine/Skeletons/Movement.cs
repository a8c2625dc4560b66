namespace Tovana.Engine;

/// <summary>An animation of a skeleton: how its bones move, what its slots show, and what happens at which times.</summary>
public sealed class Movement(string name, float length)
{
    private readonly List<BoneTrack> _said = [];
    private readonly List<Func<BoneTrack[], BoneTrack>> _trails = [];
    private BoneTrack[]? _bones;

    internal readonly record struct SlotTrack(int Slot, (float Time, string? Attachment)[] Keys);

    internal readonly record struct FadeTrack(int Slot, MotionKey[] Keys);

    public string Name { get; } = name;

    /// <summary>The length of a pass in seconds.</summary>
    public float Length { get; } = length > 0 ? length : throw new ArgumentOutOfRangeException(nameof(length), $"\"{name}\" takes no time.");

    /// <summary>How far the figure has to go in a pass so that its feet or wheels don't slide; 0 when it stays.</summary>
    public float Way { get; internal set; }

    internal List<SlotTrack> Slots { get; } = [];
    internal List<FadeTrack> Fades { get; } = [];
    internal List<(float Time, string Name)> Events { get; } = [];

    /// <summary>Loose parts are worked out when the animation is first seen: most figures play only a few of theirs.</summary>
    private BoneTrack[] Bones => _bones ?? Settle();

    internal void Add(BoneTrack track) => _said.Add(track);

    /// <summary>Adds a track that follows from those before it.</summary>
    internal void AddTrail(Func<BoneTrack[], BoneTrack> trail) => _trails.Add(trail);

    internal bool Moves(int bone)
    {
        foreach (var track in Bones)
            if (track.Bone == bone)
                return true;
        return false;
    }

    /// <summary>Lays the bones of this moment over a pose: in its place, or added to it.</summary>
    internal void Write(SkeletonData data, Span<BonePose> pose, float time, float alpha, bool isAdded)
    {
        foreach (var track in Bones)
            track.Write(ref pose[track.Bone], data.Bones[track.Bone].Rest, time, alpha, isAdded);
    }

    /// <summary>Shows what the slots carry at this moment.</summary>
    internal void Dress(Skeleton skeleton, float time)
    {
        foreach (var (slot, keys) in Slots)
        {
            var shown = keys[0].Attachment;
            foreach (var key in keys)
                if (key.Time <= time)
                    shown = key.Attachment;
            skeleton.Animate(slot, shown);
        }
        foreach (var (slot, keys) in Fades)
            skeleton.Slots[slot].Animate(MotionKey.Evaluate(keys, time));
    }

    /// <summary>Two games may do this at the same time; both come to the same result.</summary>
    private BoneTrack[] Settle()
    {
        BoneTrack[] bones = [.. _said];
        foreach (var trail in _trails)
            bones = [.. bones, trail(bones)];
        return _bones = bones;
    }
}
