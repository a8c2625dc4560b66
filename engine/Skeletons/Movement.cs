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
}
