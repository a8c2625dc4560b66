namespace Tovana.Engine;

/// <summary>An animation of a skeleton: how its bones move, what its slots show, and what happens at which times.</summary>
public sealed class Movement(string name, float length)
{
    internal readonly record struct BoneTrack(int Bone, BoneChannel Channel, MotionKey[] Keys);

    internal readonly record struct SlotTrack(int Slot, (float Time, string? Attachment)[] Keys);

    internal readonly record struct FadeTrack(int Slot, MotionKey[] Keys);

    public string Name { get; } = name;

    /// <summary>The length of a pass in seconds.</summary>
    public float Length { get; } = length > 0 ? length : throw new ArgumentOutOfRangeException(nameof(length), $"\"{name}\" takes no time.");

    internal List<BoneTrack> Bones { get; } = [];
    internal List<SlotTrack> Slots { get; } = [];
    internal List<FadeTrack> Fades { get; } = [];
    internal List<(float Time, string Name)> Events { get; } = [];

    internal bool Moves(int bone)
    {
        foreach (var track in Bones)
            if (track.Bone == bone)
                return true;
        return false;
    }

    /// <summary>Lays the bones of this moment over a pose: in its place, or added to it.</summary>
    internal void Write(SkeletonData data, Span<BonePose> pose, float time, float alpha = 1, bool isAdded = false)
    {
        foreach (var (bone, channel, keys) in Bones)
        {
            var value = MotionKey.Evaluate(keys, time);
            var rest = data.Bones[bone].Rest;
            ref var part = ref pose[bone];
            switch (channel)
            {
                case BoneChannel.X:
                    part.X = isAdded ? part.X + (value * alpha) : float.Lerp(part.X, rest.X + value, alpha);
                    break;
                case BoneChannel.Y:
                    part.Y = isAdded ? part.Y + (value * alpha) : float.Lerp(part.Y, rest.Y + value, alpha);
                    break;
                case BoneChannel.Turn:
                    part.Turn = isAdded ? part.Turn + (value * alpha) : float.Lerp(part.Turn, rest.Turn + value, alpha);
                    break;
                case BoneChannel.ScaleX:
                    part.ScaleX = isAdded ? part.ScaleX * float.Lerp(1, value, alpha) : float.Lerp(part.ScaleX, rest.ScaleX * value, alpha);
                    break;
                default:
                    part.ScaleY = isAdded ? part.ScaleY * float.Lerp(1, value, alpha) : float.Lerp(part.ScaleY, rest.ScaleY * value, alpha);
                    break;
            }
        }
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
}
